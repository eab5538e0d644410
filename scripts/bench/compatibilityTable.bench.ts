import type { Page } from '@playwright/test';

import { benchOnSlowPhone } from './slowPhone';

/** Points that the table moves from one frame to the next when it is flung. */
const speed = 50;

/** Flings the table down to its last row, then along it to its last cell. */
async function fling(page: Page): Promise<number> {
  const longest = await page.getByRole('table').evaluate(async (table, points) => {
    const frame = table.parentElement!.parentElement!;
    const moveTo = [
      ['scrollTop', frame.scrollHeight - frame.clientHeight],
      ['scrollLeft', frame.scrollWidth - frame.clientWidth],
    ] as const;
    let wait = 0;
    let last = await new Promise<number>(requestAnimationFrame);
    for (const [side, end] of moveTo) {
      for (let offset = 0; offset < end; offset += points) {
        frame[side] = offset + points;
        const now = await new Promise<number>(requestAnimationFrame);
        wait = Math.max(wait, now - last);
        last = now;
      }
    }
    return wait;
  }, speed);
  await page.getByRole('button', { name: / 49 × .* 50: / }).waitFor();
  return longest;
}

export const bench = () =>
  benchOnSlowPhone('a table of 50 × 50 products is flung to its last cell', '50 × 50 products', fling);
