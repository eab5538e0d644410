import type { Locator } from '@playwright/test';

/** Types with the page's clock stopped, or on a busy machine each letter might come late enough to be searched for. */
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
