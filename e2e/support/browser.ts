import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

import { chromium, type Browser, type BrowserContextOptions, type Page } from 'playwright-core';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'chrome'];

/** CHROMIUM names the browser; without it, the first one on the PATH is taken. */
function findChromium(): string {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of names) {
      try {
        accessSync(join(folder, name), constants.X_OK);
        return join(folder, name);
      } catch {
        // Not here.
      }
    }
  }
  throw new Error('There is no Chromium on the PATH. Set CHROMIUM to the path of one.');
}

let browser: Promise<Browser> | undefined;

/** One browser for all phones of a file. */
function openBrowser(): Promise<Browser> {
  browser ??= chromium.launch({
    executablePath: findChromium(),
    args: [
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-sync',
      '--no-first-run',
      // A grey picture that moves, in place of a camera.
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
    ],
  });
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
