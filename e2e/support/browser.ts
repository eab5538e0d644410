import { chromium, type Browser, type BrowserContextOptions, type Page } from 'playwright-core';

import { findBrowser } from './findBrowser';

const args = [
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  '--no-first-run',
  // A grey picture that moves, in place of a camera.
  '--use-fake-device-for-media-stream',
  '--use-fake-ui-for-media-stream',
];

let browser: Promise<Browser> | undefined;

/** One browser for all phones of a file. */
function openBrowser(): Promise<Browser> {
  browser ??= findBrowser().then((found) => chromium.launch({ ...found, args }));
  return browser;
}

const phone: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  locale: 'en-US',
  timezoneId: 'Europe/Madrid',
  colorScheme: 'light',
  // Journeys look at what is there after a movement.
  reducedMotion: 'reduce',
};

/** A phone-sized page with a storage of its own. */
export async function newPhone(options: BrowserContextOptions): Promise<Page> {
  const context = await (await openBrowser()).newContext({ ...phone, ...options });
  return context.newPage();
}

export async function closeBrowser(): Promise<void> {
  await (await browser)?.close();
  browser = undefined;
}
