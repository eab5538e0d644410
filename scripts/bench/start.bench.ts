import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createInterface } from 'node:readline';

import type { Page } from '@playwright/test';

import { closeBrowser, newPhone } from '../../e2e/support/browser';
import { signIn } from '../../e2e/support/signIn';
import { openLocalServer } from '../../local-server/localServer';
import { wait } from '../../src/platform/clock/durations';
import { addThreeYears } from './addThreeYears';
import { middleOf, shortestOf } from './measure';

const webDir = process.env.WEB_DIR ?? 'dist/web';

/** Records when the splash has gone and an element with this role is there, which shows that the screen is ready. */
const noteWhenItStands = (sign: string) => `{
  const look = () => {
    const splash = document.getElementById('splash');
    const stands = (!splash || splash.style.opacity === '0') && document.querySelector('[role=${sign}]');
    requestAnimationFrame(stands ? () => (globalThis.stoodAt = performance.now()) : look);
  };
  requestAnimationFrame(look);
}`;

/**
 * Milliseconds from the request of the page until its screen is ready. Playwright's own waiting isn't used: its script
 * would take 50 ms of a slowed processor.
 */
async function timeToScreen(page: Page, sign: 'button' | 'heading', slowdown = 4): Promise<number> {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await devTools.send('Page.enable');
  // Added through DevTools and not Playwright, so that the script is removed with this session.
  await devTools.send('Page.addScriptToEvaluateOnNewDocument', { source: noteWhenItStands(sign) });
  await page.goto('/', { waitUntil: 'commit' });
  let taken: unknown;
  while (typeof taken !== 'number') {
    await wait(100);
    const { result } = await devTools.send('Runtime.evaluate', { expression: 'globalThis.stoodAt' });
    taken = result.value;
  }
  await devTools.detach();
  return taken;
}

/** Milliseconds that the browser is busy when the system turns dark, painting included. */
async function repaint(page: Page): Promise<number> {
  await page.goto('/');
  await page.locator('#splash').waitFor({ state: 'detached' });
  // A handle, so that this waits until the listener is there, but not for the change of colours.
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
  await page.emulateMedia({ colorScheme: 'light' });
  return milliseconds;
}

/** Milliseconds from `npm start` to the first screen, and those of them in which the server was ready. */
async function npmStart(dataDir: string): Promise<{ whole: number; ready: number }> {
  const start = performance.now();
  const env = { ...process.env, PORT: '0', DATA_DIR: dataDir };
  const child = spawn(process.execPath, ['scripts/start.mjs'], { env, stdio: ['ignore', 'pipe', 'inherit'] });
  const ended = once(child, 'exit');
  try {
    for await (const line of createInterface(child.stdout)) {
      const [address] = /http:\/\/localhost:\d+/.exec(line) ?? [];
      if (!address) continue;
      const readyAt = performance.now();
      const page = await newPhone({ baseURL: address });
      await timeToScreen(page, 'button', 1);
      const end = performance.now();
      await page.context().close();
      return { whole: end - start, ready: end - readyAt };
    }
    throw new Error('npm start ended without an address');
  } finally {
    child.kill();
    await ended;
  }
}

export async function bench() {
  const dataDir = mkdtempSync(join(tmpdir(), 'velora-bench-'));
  const server = await openLocalServer({ port: 0, dataDir, webDir, log: () => undefined });
  const baseURL = `http://127.0.0.1:${server.port}`;
  const firstVisit = async () => {
    const page = await newPhone({ baseURL });
    const taken = await timeToScreen(page, 'button');
    await page.context().close();
    return taken;
  };
  try {
    const phone = await newPhone({ baseURL });
    const first = await middleOf(3, firstVisit);
    const colors = await middleOf(3, () => repaint(phone));
    const again = await middleOf(3, () => timeToScreen(phone, 'button'));
    await signIn(phone);
    // Ten visits, because the browser caches all compiled code only after some.
    const timeToHome = () => shortestOf(10, () => timeToScreen(phone, 'heading'));
    const home = await timeToHome();
    await addThreeYears(phone);
    const oldHome = await timeToHome();
    const ownData = join(dataDir, 'npm-start');
    await npmStart(ownData);
    const starts: Awaited<ReturnType<typeof npmStart>>[] = [];
    while (starts.length < 5) starts.push(await npmStart(ownData));
    const started = Math.min(...starts.map(({ whole }) => whole));
    const opened = Math.min(...starts.map(({ ready }) => ready));
    return [
      { what: 'first screen, processor slowed four times', milliseconds: first, atMost: 2000 },
      { what: 'the same at the second visit', milliseconds: again, atMost: 2000 },
      { what: 'home of somebody who stayed signed in, slowed as well', milliseconds: home, atMost: 700 },
      { what: 'the same with three years of diary', milliseconds: oldHome, atMost: 700 },
      { what: 'a change of colour mode', milliseconds: colors, atMost: 17 },
      { what: 'a second npm start, until the first screen', milliseconds: started, atMost: 2000 },
      // Even a busy machine keeps this limit, unless the server does other work before it answers.
      { what: 'that screen alone, once the server is ready', milliseconds: opened, atMost: 1000 },
    ];
  } finally {
    await closeBrowser();
    await server.close();
    rmSync(dataDir, { recursive: true, force: true });
  }
}
