import { crashReports } from '@/platform/crash-reports/crashReports';

/** Adds a line to the log that travels with every error report. */
export function crashLog(message: string): void {
  try {
    crashReports.log(message);
  } catch (error) {
    console.error(error);
  }
}

/** Reports an error that the user got over. */
export function recordErrorLog(error: unknown): void {
  try {
    crashReports.recordError(error);
  } catch (failure) {
    console.error(failure);
  }
}

/** Shows whether crashes are reported at all. */
export function crashTheApp(): void {
  console.log('CRASHING');
  try {
    crashReports.crash();
  } catch (error) {
    console.error(error);
  }
}
