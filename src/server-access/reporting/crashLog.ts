import { crashReports } from '@/platform/crash-reports/crashReports';

import { quietly } from './quietly';

/** Adds a line to the log that travels with every error report. */
export function crashLog(message: string): void {
  quietly(() => crashReports.log(message));
}

/** Reports an error that the user got over. */
export function recordErrorLog(error: unknown): void {
  quietly(() => crashReports.recordError(error));
}

/** Shows whether crashes are reported at all. */
export function crashTheApp(): void {
  console.log('CRASHING');
  quietly(() => crashReports.crash());
}
