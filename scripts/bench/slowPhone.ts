import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import type { CDPSession, Page } from '@playwright/test';

import { closeBrowser, newPhone } from '../../e2e/support/browser';
import { openLocalServer } from '../../local-server/localServer';
import { shortestOf, threeFrames } from './measure';

/** Does something on a page of the gallery; answers the longest wait for a frame. */
type Movement = (page: Page, devTools: CDPSession) => Promise<number>;

async function measureOnce(baseURL: string, subject: string, move: Movement): Promise<number> {
  const page = await newPhone({ baseURL });
  await page.goto(`/gallery?page=${encodeURIComponent(subject)}`);
  await page.getByRole('heading', { name: subject }).waitFor();
  await page.waitForLoadState('networkidle');
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const longest = await move(page, devTools);
  await page.context().close();
  return longest;
}

/** How smoothly something moves in the gallery with the processor slowed four times. */
export async function benchOnSlowPhone(what: string, subject: string, move: Movement) {
  execFileSync(process.execPath, ['scripts/build/gallery.mjs'], { stdio: 'inherit' });
  const dataDir = mkdtempSync(join(tmpdir(), 'velora-bench-'));
  const server = await openLocalServer({ port: 0, dataDir, webDir: 'dist/gallery', log: () => undefined });
  try {
    const baseURL = `http://127.0.0.1:${server.port}`;
    const milliseconds = await shortestOf(8, () => measureOnce(baseURL, subject, move), threeFrames);
    return [
      {
        what: `longest frame while ${what}, with the processor slowed four times`,
        milliseconds,
        atMost: threeFrames,
      },
    ];
  } finally {
    await closeBrowser();
    await server.close();
    rmSync(dataDir, { recursive: true, force: true });
  }
}
