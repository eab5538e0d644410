import type { Page } from '@playwright/test';

/**
 * Replaces the browser's `Notification`, so that a journey can press the latest one: Playwright can't reach real
 * notifications.
 */
export async function standInForNotifications(page: Page) {
  const content = `
    window.Notification = class extends EventTarget {
      static permission = 'granted';
      static requestPermission = async () => 'granted';
      constructor() {
        super();
        window.pressNotification = () => this.dispatchEvent(new Event('click'));
      }
      close() {}
    }`;
  await page.addInitScript({ content });
  return { press: () => page.evaluate('pressNotification()') };
}
