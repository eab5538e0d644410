/** Reports must not throw: callers use them without try/catch, even in error handlers. */
export function quietly(report: () => void, ...whatFailed: string[]): void {
  try {
    report();
  } catch (error) {
    console.error(...whatFailed, error);
  }
}
