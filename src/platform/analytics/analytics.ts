import { onAppStateChange } from '../app-state/appState';
import { installationId } from '../device/installationId';
import { settings } from '../settings/settings';

type Parameters = Record<string, string | number | boolean>;

/** The analytics service's limit of events in one request. */
const mostInOneRequest = 25;
const sendAfter = 5000;

const { url, measurementId, secret } = settings.analytics;

let waiting: { name: string; params?: Parameters }[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;
let userId: string | undefined;
let userProperties: Record<string, { value: string }> = {};

function send(): void {
  clearTimeout(timer);
  timer = undefined;
  const events = waiting;
  waiting = [];
  if (events.length === 0) return;
  const address = `${url}?measurement_id=${measurementId}&api_secret=${encodeURIComponent(secret)}`;
  const body = JSON.stringify({
    client_id: installationId(),
    user_id: userId,
    user_properties: userProperties,
    events,
  });
  // Usage figures are not worth a second try, nor a word to the user.
  fetch(address, { method: 'POST', body, keepalive: true }).catch(() => undefined);
}

/** Usage events, collected and sent in bundles. A build that names no analytics service reports nothing. */
export const analytics = {
  logEvent(name: string, params?: Parameters): void {
    if (!measurementId) return;
    waiting.push({ name, params });
    if (waiting.length >= mostInOneRequest) send();
    else timer ??= setTimeout(send, sendAfter);
  },
  setUserId(id: string): void {
    userId = id;
  },
  /** Events until now are still sent with the user's id, later ones without it. */
  forgetUser(): void {
    send();
    userId = undefined;
    userProperties = {};
  },
  setUserProperties(properties: Record<string, string>): void {
    for (const [name, value] of Object.entries(properties)) userProperties[name] = { value };
  },
};

if (measurementId) onAppStateChange((state) => state !== 'active' && send());
