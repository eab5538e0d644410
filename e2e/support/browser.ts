import {
  chromium,
  type Browser,
  type BrowserContextOptions,
  type Locator,
  type Page,
} from '@playwright/test';

import { findBrowser } from './findBrowser';
import { timeZone } from './timeZone';

const args = [
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  '--no-first-run',
  // Replaces the camera with a test picture, and grants the permission for it.
  '--use-fake-device-for-media-stream',
  '--use-fake-ui-for-media-stream',
];

// The tests and their servers use the same time zone as the pages.
process.env.TZ = timeZone;

let browser: Promise<Browser> | undefined;

/** Switches off V8's optimising compilers, which cost more time than they save on such short-lived pages. */
export function leaveCodeSlow() {
  args.push('--js-flags=--no-maglev --no-turbofan', '--v8-cache-options=none');
}

/** One browser for all pages of a process; launched again after a crash. */
async function openBrowser(): Promise<Browser> {
  if (browser && !(await browser).isConnected()) browser = undefined;
  browser ??= findBrowser().then((found) => chromium.launch({ ...found, args }));
  return browser;
}

/** A date as the app shows it in English, such as "March 1, 2026". */
export const longDate = (date = new Date()) =>
  date.toLocaleDateString('en-US', { dateStyle: 'long', timeZone });

const phone: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  locale: 'en-US',
  timezoneId: timeZone,
  colorScheme: 'light',
  // Without animations, the journeys needn't wait for their end.
  reducedMotion: 'reduce',
};

/** Milliseconds between two clicks. The app ignores a quicker second one as a double tap. */
const pauseOfAHand = 300;
let isHand = false;

/** Patches Playwright's clicks to wait as long between two clicks as a hand does. */
function pressLikeAHand(page: Page) {
  if (isHand) return;
  isHand = true;
  const locators = Object.getPrototypeOf(page.locator('html')) as Pick<Locator, 'click' | 'dblclick'>;
  let lastPress = 0;
  for (const kind of ['click', 'dblclick'] as const) {
    const press = locators[kind];
    locators[kind] = async function (this: Locator, options) {
      await new Promise((resolve) => setTimeout(resolve, lastPress + pauseOfAHand - Date.now()));
      await press.call(this, options);
      lastPress = Date.now();
    };
  }
}

/**
 * A headless browser denies notifications whatever the permission is, and doesn't fire the connection's `change`
 * event when it goes offline or online.
 */
const behaveAsWithWindows = `
  for (const event of ['online', 'offline'])
    addEventListener(event, () => navigator.connection?.dispatchEvent(new Event('change')));
  if (typeof Notification !== 'undefined') {
    let permission = 'denied';
    Notification.requestPermission = async () => {
      const { state } = await navigator.permissions.query({ name: 'notifications' });
      return (permission = state === 'granted' ? state : 'denied');
    };
    Object.defineProperty(Notification, 'permission', { get: () => permission });
    Notification.requestPermission().catch(() => undefined);
  }`;

/** A phone-sized page with a storage of its own. */
export async function newPhone(options: BrowserContextOptions): Promise<Page> {
  const context = await (await openBrowser()).newContext({ ...phone, ...options });
  await context.addInitScript({ content: behaveAsWithWindows });
  const page = await context.newPage();
  pressLikeAHand(page);
  return page;
}

export async function closeBrowser(): Promise<void> {
  const open = browser;
  // Cleared before closing, so that a call in the meantime launches a new browser.
  browser = undefined;
  await (await open)?.close();
}
