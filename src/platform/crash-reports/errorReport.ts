import { Platform } from 'react-native';

import { appVersion } from '../device/appVersion';

export interface Breadcrumb {
  timestamp: string;
  name: string;
  type: 'manual';
  metaData: Record<string, unknown>;
}

interface Occasion {
  error: unknown;
  unhandled: boolean;
  breadcrumbs: Breadcrumb[];
  lines: string[];
  user: string;
}

/** Lines such as "at render (https://…/entry.js:1:205)" or "render@https://…/entry.js:1:205". */
const stackLine = /^\s*(?:at )?(.*?)[ @(]*((?:\w+:\/\/|\/|address at ).*?):(\d+):(\d+)\)?$/;

function stacktrace(stack = '') {
  return stack.split('\n').flatMap((line) => {
    const [, method, file, lineNumber, columnNumber] = stackLine.exec(line) ?? [];
    if (!file) return [];
    return [{ method, file, lineNumber: Number(lineNumber), columnNumber: Number(columnNumber) }];
  });
}

/** One error in the form that the reporting service reads. */
export function errorReport({ error, unhandled, breadcrumbs, lines, user }: Occasion) {
  const known = error instanceof Error ? error : new Error(String(error));
  return {
    payloadVersion: '5',
    notifier: { name: 'Velora', version: appVersion, url: 'https://velora.example' },
    events: [
      {
        exceptions: [
          {
            errorClass: known.name,
            message: known.message,
            stacktrace: stacktrace(known.stack),
            type: Platform.OS === 'web' ? 'browserjs' : 'reactnativejs',
          },
        ],
        breadcrumbs,
        unhandled,
        severity: unhandled ? 'error' : 'warning',
        severityReason: { type: unhandled ? 'unhandledException' : 'handledException' },
        user: { id: user },
        app: { version: appVersion, releaseStage: 'production' },
        device: { osName: Platform.OS, osVersion: String(Platform.Version ?? '') },
        metaData: { log: { lines } },
      },
    ],
  };
}
