import { afterSplash } from '../splash/afterSplash';

/**
 * Runs a task once the first screen stands and the interface has nothing better to do; browsers that can't tell get a
 * short wait.
 */
export function whenIdle(task: () => void): void {
  afterSplash(() => {
    if (typeof requestIdleCallback === 'function') requestIdleCallback(task, { timeout: 5000 });
    else setTimeout(task, 200);
  });
}
