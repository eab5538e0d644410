import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { signInAsNewcomer, takeAccountTo } from './support/signIn';
import { whenSent } from './support/whenSent';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });
/** Finds one of the answers to the question with this number. */
const answer = (page: Page, number: number, name: string) =>
  page
    .getByRole('radiogroup')
    .nth(number - 1)
    .getByRole('radio', { name });

/** Answers a question of a quiz with right and wrong, and goes on. */
async function giveAnswer(page: Page, number: number, name: string) {
  await answer(page, number, name).click();
  await page
    .getByRole('button', { name: 'Next' })
    .nth(number - 1)
    .click();
}

journey('a quiz left half-way goes on as it was on another phone', async ({ page, server, openPhone }) => {
  await signInAsNewcomer(page, '/HomeStack/HomeScreen/ExploreTab?initialIndex=1');
  await button(page, /Quizzes$/).click();
  const sunscreen = button(page, /^Sunscreen: true or false/);
  await sunscreen.waitFor();
  await page.getByText('New', { exact: true }).first().waitFor();
  await checkAccessibility(page);
  await sunscreen.click();
  await button(page, 'Take the quiz').click();
  await answer(page, 1, 'False').click();
  await page.getByText('Up to four fifths').waitFor();
  await checkAccessibility(page);
  await button(page, 'Next').click();
  // An answer that the server refuses stays on the device, and the quiz goes on.
  await server.refuse({ path: '/api/log-quizzes', status: 503 });
  await answer(page, 2, 'True').click();
  await button(page, 'Go back').click();
  await button(page, 'Try again').waitFor();
  await server.allowAll();
  const isSaved = whenSent(page, 'indexAnswers');
  await page.reload();
  await isSaved;

  const other = await openPhone();
  await takeAccountTo(other, page);
  await other.goto('/ContentStack/ContentQuiz?quizid=quizid-1');
  await answer(other, 1, 'False').waitFor();
  assert.equal(await answer(other, 1, 'False').getAttribute('aria-checked'), 'true');
  assert.equal(await answer(other, 2, 'True').getAttribute('aria-checked'), 'true');
  await giveAnswer(other, 1, 'False');
  await giveAnswer(other, 2, 'False');
  await giveAnswer(other, 3, 'True');
  await giveAnswer(other, 4, 'False');
  const isFinished = whenSent(other, '"completed":true');
  await giveAnswer(other, 5, 'False');
  await other.getByText('80%').waitFor();
  await other.getByText('Great job! 👏').waitFor();
  await checkAccessibility(other);
  await isFinished;
  await button(other, 'Go back').last().click();
  await button(other, /^Sunscreen: true or false.*Done/).waitFor();
  await page.reload();
  await button(page, /^Sunscreen: true or false.*Done/).waitFor();
});

journey('a quiz without right and wrong ends in one of its outcomes', async ({ page }) => {
  await signInAsNewcomer(page, '/ContentStack/QuizList');
  await button(page, /^What kind of bathroom person/).click();
  await heading(page, 'Results').waitFor();
  await checkAccessibility(page);
  await button(page, 'Take the quiz').click();
  const questions = page.getByRole('radiogroup');
  await questions.first().waitFor();
  for (let place = 0, total = await questions.count(); place < total; place++)
    await questions.nth(place).getByRole('radio').first().click();
  await heading(page, 'Other answers').waitFor();
  await page.getByText('of others answered like you').waitFor();
  await checkAccessibility(page);
  await button(page, 'Go back').last().click();
  await button(page, /^What kind of bathroom person.*Done/).click();
  await page.getByText('✅').waitFor();
});

journey('a lesson that is played moves the course on', async ({ page, server }) => {
  await signInAsNewcomer(page, '/HomeStack/HomeScreen/ExploreTab?initialIndex=1');
  await button(page, /Skincare from the start/).click();
  await page.getByText('0%', { exact: true }).waitFor();
  await checkAccessibility(page);
  const lesson = (number: number) => button(page, new RegExp(`^Lesson ${number}\\b`));
  await lesson(1).click();
  const play = () =>
    page
      .frameLocator('iframe')
      .locator('video')
      .evaluate((video: HTMLVideoElement) => video.play());
  await play();
  await page.getByText('6%', { exact: true }).waitFor();
  await lesson(2).click();
  assert.equal(await page.locator('iframe').count(), 1);
  await play();
  await page.getByText('13%', { exact: true }).waitFor();
  await server.restart();
  await page.reload();
  await page.getByText('13%', { exact: true }).waitFor();
});
