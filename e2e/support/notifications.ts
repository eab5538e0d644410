import type { Page } from 'playwright-core';

/** Lets the app notify, and a journey press what came last: nobody can press the browser's own notifications here. */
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
