/**
 * The last step that a fill of the ring (0 to 100) has finished. The closing step is never finished: it stays open
 * until the work itself is done.
 */
export const stepReached = (fill: number, steps: number): number =>
  Math.max(0, Math.min(Math.floor((fill * steps) / 100), steps - 2));
