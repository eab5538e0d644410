import type { Page } from '@playwright/test';

/**
 * Scrolls the longest list by so many points a frame, from its first row to its last; gives the longest wait for a
 * frame.
 */
export const fling = (page: Page, points = 100): Promise<number> =>
  page.evaluate(async (points) => {
    const lists = Array.from(document.querySelectorAll('div')).filter(
      ({ clientHeight }) => clientHeight > 300,
    );
    const list = lists.reduce((longest, other) =>
      other.scrollHeight > longest.scrollHeight ? other : longest,
    );
    list.scrollTop = 0;
    // Waits until the list has rendered its first rows again.
    await new Promise((resolve) => setTimeout(resolve, 500));
    let wait = 0;
    let last = await new Promise<number>(requestAnimationFrame);
    while (list.scrollTop + list.clientHeight < list.scrollHeight - 1) {
      list.scrollTop += points;
      const now = await new Promise<number>(requestAnimationFrame);
      wait = Math.max(wait, now - last);
      last = now;
    }
    return wait;
  }, points);
