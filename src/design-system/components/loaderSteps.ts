/**
 * The step that a fill of the ring (0 to 100) has reached. The last one is never reached: it stays open until the
 * work itself is done.
 */
export const stepReached = (fill: number, steps: number): number =>
  Math.min(Math.floor((fill * steps) / 100), steps - 2);

/** Adds a step that was reached; the same list when it was known. */
export const withStep = (done: readonly number[], step: number): readonly number[] =>
  step < 0 || done.includes(step) ? done : [...done, step];
