import { execFileSync } from 'node:child_process';
import { existsSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { chromium, type Browser } from 'playwright-core';

import { openLocalServer } from '../../local-server/localServer';

const webDir = process.env.WEB_DIR ?? 'dist/web';

/** Milliseconds from the request of the page until the splash has given way to a screen that answers. */
async function firstScreen(browser: Browser, address: string, slowdown: number): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.goto(address, { waitUntil: 'commit' });
  await page.waitForFunction(() => {
    const splash = document.getElementById('splash');
    return document.getElementById('root')?.firstChild && (!splash || splash.style.opacity === '0');
  });
  const taken = await page.evaluate(
    () => new Promise<number>((resolve) => requestAnimationFrame(() => resolve(performance.now()))),
  );
  await context.close();
  return taken;
}

export async function bench() {
  if (!existsSync(join(webDir, 'index.html'))) {
    console.log(`- first screen: not measured, there is no built app in ${webDir}`);
    return [];
  }
  const dataDir = mkdtempSync(join(tmpdir(), 'velora-bench-'));
  const server = await openLocalServer({ port: 0, dataDir, webDir, log: () => undefined });
  const executablePath = execFileSync('which', ['chromium'], { encoding: 'utf8' }).trim();
  const browser = await chromium.launch({
    executablePath,
    args: [
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-sync',
      '--no-first-run',
    ],
  });
  try {
    const address = `http://127.0.0.1:${server.port}`;
    const times: number[] = [];
    for (let run = 0; run < 3; run++) times.push(await firstScreen(browser, address, 4));
    const milliseconds = times.sort((one, other) => one - other)[1] ?? Infinity;
    return [{ what: 'first screen with the processor slowed four times', milliseconds, atMost: 2000 }];
  } finally {
    await browser.close();
    await server.close();
    rmSync(dataDir, { recursive: true, force: true });
  }
}
