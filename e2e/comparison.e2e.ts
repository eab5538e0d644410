import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { loseAnswer } from './support/loseAnswer';
import { signIn } from './support/signIn';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).first();
const columns = (page: Page) => page.getByRole('button', { name: /^Remove: / });
const list = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) });
const untilWritten = (page: Page) =>
  page.waitForResponse(
    (answer) =>
      answer.url().includes('/compare-products/') && answer.request().method() === 'PUT' && answer.ok(),
  );

journey('a comparison is saved, loses a product, and is what it was left as', async ({ page, server }) => {
  await signIn(page, { address: '/ProductListsStack/List?listName=summer%20trip' });
  await button(page, 'Compare').click();
  await columns(page).first().waitFor();
  const count = await columns(page).count();
  await checkAccessibility(page);
  await page.waitForURL(/compared=/);
  await page.reload();
  await columns(page)
    .nth(count - 1)
    .waitFor();

  await loseAnswer(page, '**/api/compare-products');
  for (const [attempt, told] of ['Something went wrong', 'Done'].entries()) {
    await button(page, 'Save').click();
    if (attempt === 0) await page.getByRole('textbox', { name: 'Name' }).fill('Which one?');
    await page.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
    await page.getByText(told).waitFor();
  }
  await server.refuse({ path: '/api/compare-products', method: 'PUT', status: 500, times: 1 });
  await columns(page).first().click();
  await page.goBack();
  await button(page, 'Try again').waitFor();
  const written = untilWritten(page);
  await page.reload();
  await written;

  await server.restart();
  await page.goto('/ProductListsStack/Compared');
  await list(page, 'Which one').click();
  await columns(page).first().waitFor();
  await page.reload();
  await page.getByRole('heading', { name: 'Which one' }).waitFor();
  await columns(page).first().waitFor();
  assert.equal(await columns(page).count(), count - 1);

  // This time the removal is saved before the page is reloaded.
  const isWritten = untilWritten(page);
  await columns(page).first().click();
  await isWritten;
  await page.reload();
  await columns(page).first().waitFor();
  assert.equal(await columns(page).count(), count - 2);
});

journey('what a visitor changes in a shared comparison is their own', async ({ page, server }) => {
  const shared = '/ExploreStack/Compare?slug=vitamin-c-showdown-2';
  await signIn(page);
  await page.goto(shared);
  await page.getByRole('heading', { name: 'Vitamin C showdown' }).waitFor();
  await columns(page).first().click();
  await page.getByRole('heading', { name: 'Compare products' }).waitFor();

  // A product that is removed while the new list is being saved is missing from that list, too.
  await server.refuse({ path: '/api/compare-products', method: 'POST', hold: true });
  await button(page, 'Save').click();
  await page.getByRole('textbox', { name: 'Name' }).fill('My choice');
  await page.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
  await columns(page).first().click();
  const written = untilWritten(page);
  await server.letGo();
  await button(page, 'Go back').click();
  await written;

  await page.goto('/ProductListsStack/Compared');
  await list(page, 'My choice').click();
  await columns(page).first().waitFor();
  assert.equal(await columns(page).count(), 1);
  await page.goto(shared);
  await columns(page).nth(2).waitFor();

  // A shared list is saved under the name that it already has.
  await button(page, 'Save').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
  await page.getByText('Done').waitFor();
  await page.goto('/ProductListsStack/Compared');
  await list(page, 'Vitamin C showdown').waitFor();

  await page.goto('/ExploreStack/Compare?slug=deleted');
  await page.getByText('This comparison is gone').waitFor();
  await button(page, 'Add product').click();
  await page.getByRole('dialog', { name: 'Add product' }).waitFor();
});

journey(
  'a routine is evaluated, and an advice leads to products that follow it',
  async ({ page, server }) => {
    await signIn(page, { address: '/RoutinesStack/RoutineBuilderStack' });
    await server.refuse({ path: '/api/routine-evaluator-datas/getIngredients', status: 500 });
    await button(page, 'Complete & Evaluate').click();
    await button(page, 'Try again').waitFor();
    await server.allowAll();
    await button(page, 'Try again').click();
    await page.getByText('How well are you doing with your routine goals?').waitFor();
    await checkAccessibility(page);
    // A reload still evaluates the routine: the shelf, which is the default, has no schedules.
    await page.reload();
    await page.getByText('with overlapping schedules').waitFor();
    await button(page, 'Navigate to details: Skin Match Summary').click();
    await page.getByRole('heading', { name: 'Compare products' }).waitFor();
    await page.reload();
    await page.getByText('with overlapping schedules').waitFor();

    await button(page, 'Navigate to details: Routine Goals').click();
    await button(page, /Oil Control/).click();
    await page.getByText(/This setup/).waitFor();
    await page.keyboard.press('Escape');
    await button(page, 'Close').click();
    await button(page, 'Navigate to details: Improvement Advice').click();
    await button(page, /in order to/).click();
    await page.getByRole('textbox', { name: /Search/ }).waitFor();
    await page
      .getByRole('button', { name: /Serum|Ampoule|Concentrate/ })
      .first()
      .waitFor();
  },
);
