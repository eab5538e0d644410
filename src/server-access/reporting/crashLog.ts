import { crashReports } from '@/platform/crash-reports/crashReports';

import { quietly } from './quietly';

/** Adds a line to the log that travels with every error report. */
export function crashLog(message: string): void {
  quietly(() => crashReports.log(message));
}

/** Reports a non-fatal error. */
export function recordErrorLog(error: unknown): void {
  quietly(() => crashReports.recordError(error));
}

/** Crashes on purpose, to test whether crashes are reported. */
export function crashTheApp(): void {
  console.log('CRASHING');
  quietly(() => crashReports.crash());
}
