/**
 * For work that nobody waits for: `inBackground(sendLog(log), 'The log was not sent')`. Its failure is written
 * down instead of passing as an unhandled one.
 */
export function inBackground(work: Promise<unknown>, failure: string): void {
  work.catch((error: unknown) => console.warn(`${failure}:`, error));
}
