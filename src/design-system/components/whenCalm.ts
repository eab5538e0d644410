const waiting = new Set<() => void>();
let isUnderWay = false;

/** Milliseconds after which a job no longer waits: confetti and a camera leave no idle time at all. */
const timeout = 100;

// Safari has no idle time to give.
const later = (run: () => void) =>
  typeof requestIdleCallback === 'function' ? requestIdleCallback(run, { timeout }) : setTimeout(run, 16);

function runNext() {
  const [next] = waiting;
  isUnderWay = next !== undefined;
  if (!next) return;
  waiting.delete(next);
  next();
  later(runNext);
}

/**
 * Small jobs that no frame should wait for: one at a time, whenever the browser has caught up. Answers the
 * function that calls the job off.
 */
export function whenCalm(job: () => void): () => void {
  waiting.add(job);
  if (!isUnderWay) {
    isUnderWay = true;
    later(runNext);
  }
  return () => void waiting.delete(job);
}
