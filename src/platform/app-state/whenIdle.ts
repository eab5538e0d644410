import { afterSplash } from '../splash/afterSplash';

/**
 * Runs a task when the browser is idle after the first screen (`requestIdleCallback`), or after a short wait where
 * that is missing.
 */
export function whenIdle(task: () => void): void {
  afterSplash(() => {
    if (typeof requestIdleCallback === 'function') requestIdleCallback(task, { timeout: 5000 });
    else setTimeout(task, 200);
  });
}
