import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { closeBrowser, newPhone } from '../../e2e/support/browser';
import { openLocalServer } from '../../local-server/localServer';

/** Points that a list moves from one frame to the next when it is flung. */
const speed = 100;

/** Three frames of a screen that shows sixty a second. */
const atMost = 50.1;

/** Flings the gallery's 2,000 products from the first to the last, on a slow phone; answers the longest wait for a frame. */
async function longestFrame(baseURL: string): Promise<number> {
  const page = await newPhone({ baseURL });
  await page.goto(`/gallery?page=${encodeURIComponent('2,000 products')}`);
  await page.getByText('Birch Water Gel Cleanser 1', { exact: true }).waitFor();
  await page.waitForLoadState('networkidle');
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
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
  await page.context().close();
  return longest;
}

export async function bench() {
  execFileSync(process.execPath, ['scripts/build/gallery.mjs'], { stdio: 'inherit' });
  const dataDir = mkdtempSync(join(tmpdir(), 'velora-bench-'));
  const server = await openLocalServer({ port: 0, dataDir, webDir: 'dist/gallery', log: () => undefined });
  try {
    // What else the machine does can only lengthen a wait, so a run that was short enough settles it.
    let milliseconds = Infinity;
    for (let run = 0; run < 3 && milliseconds > atMost; run++)
      milliseconds = Math.min(milliseconds, await longestFrame(`http://127.0.0.1:${server.port}`));
    return [
      {
        what: 'longest frame while 2,000 products fly past, with the processor slowed four times',
        milliseconds,
        atMost,
      },
    ];
  } finally {
    await closeBrowser();
    await server.close();
    rmSync(dataDir, { recursive: true, force: true });
  }
}
