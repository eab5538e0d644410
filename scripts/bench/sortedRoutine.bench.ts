import type { CDPSession, Page } from '@playwright/test';

import { benchOnSlowPhone } from './slowPhone';

/** How long a finger rests on a product before it can be dragged. */
const hold = 400;

/** Drags the eighth product of the routine to its top. */
async function drag(page: Page, devTools: CDPSession): Promise<number> {
  const arrows = page.getByRole('button', { name: /^Move up/ });
  const [first, eighth] = [await arrows.first().boundingBox(), await arrows.nth(7).boundingBox()];
  const x = eighth!.x / 2;
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    devTools.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x, y }] });

  await touch('touchStart', eighth!.y);
  await page.waitForTimeout(hold);
  const frames = page.evaluate(async () => {
    const finger = { isDown: true };
    addEventListener('touchend', () => (finger.isDown = false), { capture: true });
    let wait = 0;
    let last = await new Promise<number>(requestAnimationFrame);
    while (finger.isDown) {
      const now = await new Promise<number>(requestAnimationFrame);
      wait = Math.max(wait, now - last);
      last = now;
    }
    return wait;
  });
  for (let y = eighth!.y; y > first!.y - 10; y -= 8) await touch('touchMove', y);
  await touch('touchEnd');
  const longest = await frames;
  await page.getByRole('button', { name: /^Move up.* 8$/, disabled: true }).waitFor();
  return longest;
}

export const bench = () =>
  benchOnSlowPhone('a product is dragged through a routine of 30', 'A routine of 30 products', drag);
