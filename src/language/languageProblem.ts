let tell: (message: string) => void = console.warn;

/** Dependency injection: the alert itself needs texts, so importing it here would be a cycle. */
export function showLanguageProblemsWith(alert: (message: string) => void): void {
  tell = alert;
}

export const showLanguageProblem = (message: string): void => tell(message);
