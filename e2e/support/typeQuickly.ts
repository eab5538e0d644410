import type { Locator } from '@playwright/test';

/** Types by the page's clock. By that of a busy machine, two letters may lie further apart than a pause in typing. */
export async function typeQuickly(field: Locator, text: string) {
  const { clock } = field.page();
  await clock.install();
  await clock.pauseAt(Date.now() + 1000);
  for (const letter of text) {
    await field.press(letter);
    await clock.runFor(60);
  }
  await clock.resume();
}
