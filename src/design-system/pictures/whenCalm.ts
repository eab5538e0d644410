const waiting = new Set<() => void>();
let isUnderWay = false;

/** Milliseconds after which a job runs anyway: animations such as confetti leave no idle time. */
const timeout = 100;

// Safari has no `requestIdleCallback`.
const later = (run: () => void) =>
  typeof requestIdleCallback === 'function' ? requestIdleCallback(run, { timeout }) : setTimeout(run, 16);

/** Scroll speed, in points a millisecond, above which pictures aren't loaded. */
const flight = 3;
/** Milliseconds after a fast scroll in which the next one may follow. */
const landing = 100;
let place = 0;
let movedAt = 0;
let flewAt = -Infinity;
let watchesScrolling = false;

function watchScrolling() {
  watchesScrolling = true;
  const watch = ({ target }: Event) => {
    const { scrollTop } = target === document ? document.documentElement : (target as Element);
    const now = performance.now();
    if (Math.abs(scrollTop - place) > flight * (now - movedAt)) flewAt = now;
    place = scrollTop;
    movedAt = now;
  };
  document.addEventListener('scroll', watch, { capture: true, passive: true });
}

function runNext() {
  const rest = flewAt + landing - performance.now();
  if (rest > 0) {
    setTimeout(runNext, rest);
    return;
  }
  const [next] = waiting;
  isUnderWay = next !== undefined;
  if (!next) return;
  waiting.delete(next);
  next();
  later(runNext);
}

/**
 * Runs small jobs one at a time when the browser is idle, and none while a list scrolls fast. Returns a function that
 * cancels the job.
 */
export function whenCalm(job: () => void): () => void {
  if (!watchesScrolling) watchScrolling();
  waiting.add(job);
  if (!isUnderWay) {
    isUnderWay = true;
    later(runNext);
  }
  return () => void waiting.delete(job);
}
