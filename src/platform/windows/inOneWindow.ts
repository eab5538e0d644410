/**
 * A lock across the browser's windows, which share one storage: they run the same task one after another. Without
 * https there are no Web Locks, and each window runs it.
 */
export async function inOneWindow<Result>(queue: string, run: () => Promise<Result>): Promise<Result> {
  if (!globalThis.navigator?.locks) return run();
  const turn: Promise<unknown> = navigator.locks.request(`velora ${queue}`, run);
  return turn as Promise<Result>;
}
