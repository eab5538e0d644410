import type { Page } from '@playwright/test';

import { shortestOf } from './measure';
import { onDemoPhone } from './onDemoPhone';
import { pressUntil } from './pressUntil';

async function answerFirst(page: Page, address: string) {
  await page.goto(address);
  await page.getByRole('radio').first().waitFor();
  await page.waitForLoadState('networkidle');
  return pressUntil(page.getByRole('radio').first(), `document.querySelector('[aria-checked=true]')`);
}

async function openExplore(page: Page) {
  await page.goto('/');
  const tab = page.getByRole('tab', { name: 'Search' });
  await tab.waitFor();
  await page.waitForLoadState('networkidle');
  const isOpen = `[...document.querySelectorAll('h1')].some((one) => one.textContent === 'Explore' && one.checkVisibility())`;
  return pressUntil(tab, isOpen);
}

export const bench = () =>
  onDemoPhone('/', async (page) => {
    const explore = await shortestOf(5, () => openExplore(page));
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    // Deletes the answers so far, or the quiz and the review would open at the question where they were left.
    await page.addInitScript(
      `for (const begun of ['skinQuiz', 'reviewDraft/102']) localStorage.removeItem('velora\\\\' + begun)`,
    );
    const answer = await shortestOf(5, () => answerFirst(page, '/ProfileStack/RetakeTest'));
    const review = await shortestOf(5, () => answerFirst(page, '/ProductListsStack/ReviewProduct?item=102'));
    return [
      { what: 'explore after a press on its tab', milliseconds: explore, atMost: 300 },
      {
        what: 'an answer in the quiz, with the processor slowed four times',
        milliseconds: answer,
        atMost: 100,
      },
      {
        what: 'an answer in a review, with the processor slowed four times',
        milliseconds: review,
        atMost: 100,
      },
    ];
  });
