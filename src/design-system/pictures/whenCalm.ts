const waiting = new Set<() => void>();
let isUnderWay = false;

/** Milliseconds after which a job no longer waits: confetti and a camera leave no idle time at all. */
const timeout = 100;

// Safari has no idle time to give.
const later = (run: () => void) =>
  typeof requestIdleCallback === 'function' ? requestIdleCallback(run, { timeout }) : setTimeout(run, 16);

/** Points a millisecond: nobody sees a picture that passes quicker. */
const flight = 3;
/** For so many milliseconds after such a movement, the next may come. */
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
 * Small jobs that no frame should wait for: one at a time, whenever the browser has caught up, and none while rows fly
 * past. Answers the function that calls the job off.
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
