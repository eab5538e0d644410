let tell: (message: string) => void = console.warn;

/** Start-up puts the app's alert here, which stands on texts itself. */
export function showLanguageProblemsWith(alert: (message: string) => void): void {
  tell = alert;
}

export const showLanguageProblem = (message: string): void => tell(message);
