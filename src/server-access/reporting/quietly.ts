/** Callers never guard a report, also not in their own error handlers, so none of them may throw. */
export function quietly(report: () => void, ...whatFailed: string[]): void {
  try {
    report();
  } catch (error) {
    console.error(...whatFailed, error);
  }
}
