/**
 * Windows of one browser share what the device keeps. Of those that would run the same thing one does, and the
 * others wait until it has ended, or until it was closed. Without https there are no Web Locks, and each window runs it.
 */
export async function inOneWindow<Result>(thing: string, run: () => Promise<Result>): Promise<Result> {
  if (!globalThis.navigator?.locks) return run();
  const turn: Promise<unknown> = navigator.locks.request(`velora ${thing}`, run);
  return turn as Promise<Result>;
}
