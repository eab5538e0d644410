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

/** Milliseconds that the browser is busy when the system turns dark, painting included. */
async function repaint(browser: Browser, address: string): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, colorScheme: 'light' });
  const page = await context.newPage();
  await page.goto(address);
  await page.locator('#splash').waitFor({ state: 'detached' });
  // The handle waits for the listener, not for the change.
  const taken = await page.evaluateHandle(() => {
    const painted = new MessageChannel();
    const change = new Promise<number>((resolve) => {
      matchMedia('(prefers-color-scheme: dark)').addEventListener('change', () => {
        const start = Number(document.timeline.currentTime);
        painted.port1.addEventListener('message', () => resolve(performance.now() - start));
        painted.port1.start();
        requestAnimationFrame(() => painted.port2.postMessage(undefined));
      });
    });
    return { change };
  });
  await page.emulateMedia({ colorScheme: 'dark' });
  const milliseconds = await taken.evaluate(({ change }) => change);
  await context.close();
  return milliseconds;
}

async function middleOfThree(measure: () => Promise<number>): Promise<number> {
  const times = [await measure(), await measure(), await measure()];
  return times.sort((one, other) => one - other)[1] ?? Infinity;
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
    return [
      {
        what: 'first screen with the processor slowed four times',
        milliseconds: await middleOfThree(() => firstScreen(browser, address, 4)),
        atMost: 2000,
      },
      {
        what: 'a change of colour mode',
        milliseconds: await middleOfThree(() => repaint(browser, address)),
        atMost: 17,
      },
    ];
  } finally {
    await browser.close();
    await server.close();
    rmSync(dataDir, { recursive: true, force: true });
  }
}
