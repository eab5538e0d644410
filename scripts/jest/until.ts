/** In milliseconds. A busy machine is slow, not wrong; the limit of a whole test doesn't say what was missing. */
const patience = 25_000;

export const pause = (milliseconds = 10) => new Promise<void>((done) => setTimeout(done, milliseconds));

/** Tests that show a screen bring a pause in which React draws it. */
export async function until(isSo: () => boolean | Promise<boolean>, rest = pause): Promise<void> {
  for (const end = performance.now() + patience; !(await isSo()) && performance.now() < end;) await rest();
  expect(await isSo()).toBe(true);
}
