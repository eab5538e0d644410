/**
 * In milliseconds: long enough for a busy machine, but shorter than a test's timeout, which wouldn't say what was
 * missing.
 */
const patience = 25_000;

export const pause = (milliseconds = 10) => new Promise<void>((done) => setTimeout(done, milliseconds));

/** Waits until something is so. Tests that show a screen pass a `rest` in which React draws it. */
export async function until(isSo: () => boolean | Promise<boolean>, rest = pause): Promise<void> {
  for (const end = performance.now() + patience; !(await isSo()) && performance.now() < end;) await rest();
  expect(await isSo()).toBe(true);
}
