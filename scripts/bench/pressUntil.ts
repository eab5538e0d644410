import type { Locator } from '@playwright/test';

/** Milliseconds from the press on a control until its result is drawn. */
export async function pressUntil(control: Locator, isAnswered: string): Promise<number> {
  const page = control.page();
  await page.evaluate(`addEventListener('click', ({ timeStamp }) => {
    window.answered = new Promise((done) => {
      const look = () =>
        ${isAnswered} ? setTimeout(() => done(performance.now() - timeStamp)) : requestAnimationFrame(look);
      requestAnimationFrame(look);
    });
  }, { capture: true, once: true })`);
  await control.click();
  return page.evaluate<number>('answered');
}
