import type { Page } from 'playwright-core';

import { benchOnSlowPhone } from './slowPhone';

/** Points that a list moves from one frame to the next when it is flung. */
const speed = 100;

/** Flings the list from its first product to its last. */
async function fling(page: Page): Promise<number> {
  const longest = await page.evaluate(async (points) => {
    const list = Array.from(document.querySelectorAll('div')).findLast(
      ({ scrollHeight, clientHeight }) => scrollHeight > 50 * clientHeight && clientHeight > 0,
    )!;
    let wait = 0;
    let last = await new Promise<number>(requestAnimationFrame);
    while (list.scrollTop + list.clientHeight < list.scrollHeight - 1) {
      list.scrollTop += points;
      const now = await new Promise<number>(requestAnimationFrame);
      wait = Math.max(wait, now - last);
      last = now;
    }
    return wait;
  }, speed);
  await page.getByText(/ 2000$/).waitFor();
  return longest;
}

export const bench = () => benchOnSlowPhone('2,000 products fly past', '2,000 products', fling);
