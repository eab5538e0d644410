import { installationId } from '../device/installationId';
import { isDevelopmentBuild, settings } from '../settings/settings';
import { catchUnhandledErrors } from './catchUnhandledErrors';
import { errorReport, type Breadcrumb } from './errorReport';

const mostLines = 200;
const mostBreadcrumbs = 50;

const lines: string[] = [];
const breadcrumbs: Breadcrumb[] = [];
let userId: string | undefined;

function keep<Item>(list: Item[], item: Item, most: number): void {
  list.push(item);
  if (list.length > most) list.shift();
}

function report(error: unknown, unhandled: boolean): void {
  const { url, key } = settings.crashReports;
  if (isDevelopmentBuild || !key) return;
  const body = errorReport({ error, unhandled, breadcrumbs, lines, user: userId ?? installationId() });
  const headers = {
    'Content-Type': 'application/json',
    'Bugsnag-Api-Key': key,
    'Bugsnag-Payload-Version': '5',
    'Bugsnag-Sent-At': new Date().toISOString(),
  };
  fetch(url, { method: 'POST', headers, body: JSON.stringify(body), keepalive: true }).catch(() => undefined);
}

/** Breadcrumbs and errors. Only production builds with a reporting service send them; others log to the console. */
export const crashReports = {
  start(): void {
    catchUnhandledErrors((error) => report(error, true));
  },
  log(line: string): void {
    keep(lines, `${new Date().toISOString()} ${line}`, mostLines);
  },
  leaveBreadcrumb(name: string, metaData: Record<string, unknown> = {}): void {
    keep(
      breadcrumbs,
      { timestamp: new Date().toISOString(), name, type: 'manual', metaData },
      mostBreadcrumbs,
    );
  },
  recordError(error: unknown): void {
    console.error(error);
    report(error, false);
  },
  setUserId(id: string): void {
    userId = id;
  },
  /** The breadcrumbs must not be reported with the next user's errors. */
  forgetUser(): void {
    userId = undefined;
    lines.length = 0;
    breadcrumbs.length = 0;
  },
  /** Throws outside the call stack, so that no caller can catch it. */
  crash(): void {
    setTimeout(() => {
      throw new Error('Test crash');
    });
  },
};
