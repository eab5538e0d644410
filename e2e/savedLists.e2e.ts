import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { signIn } from './support/signIn';

const openProduct = (page: Page, id: number) => page.goto(`/ExploreStack/ProductDetails?item=${id}`);
const heart = (page: Page, name: 'Save' | 'Saved') => page.getByRole('button', { name, exact: true });
const choice = (page: Page) => page.getByRole('dialog', { name: 'Edit product lists' });
const list = (page: Page, name: RegExp) => choice(page).getByRole('checkbox', { name });

async function putOn(page: Page, name: RegExp) {
  await list(page, name).click();
  await choice(page).getByRole('button', { name: 'Save' }).click();
  await choice(page).waitFor({ state: 'detached' });
}

journey('a product saved on a new list is there after a restart', async ({ page, server }) => {
  await signIn(page);
  await openProduct(page, 36);
  await heart(page, 'Save').click();
  await choice(page).getByRole('button', { name: 'New list' }).click();
  const form = page.getByRole('dialog', { name: 'Add a new list' });
  await form.getByPlaceholder('New list name').fill(' Rainy days');
  await checkAccessibility(page);
  await form.getByRole('button', { name: 'Save' }).click();
  await form.waitFor({ state: 'detached' });
  await checkAccessibility(page);
  await putOn(page, /^rainy days \(0\)$/);
  await heart(page, 'Saved').waitFor();

  await server.restart();
  await page.reload();
  await heart(page, 'Saved').click();
  assert.ok(await list(page, /^rainy days \(1\)$/).isChecked());
  assert.ok(await list(page, /^reviewed/).isDisabled());

  // The only list can't be taken away here: the product would be lost with everything noted on it.
  await list(page, /^rainy days/).click();
  await choice(page).getByText('at least one list').waitFor();
  assert.ok(await list(page, /^rainy days/).isChecked());
});

journey('lists chosen on one phone stay when another chooses more', async ({ page, openPhone }) => {
  const other = await openPhone();
  for (const phone of [page, other]) {
    await signIn(phone);
    await openProduct(phone, 32);
  }
  await heart(page, 'Save').click();
  await putOn(page, /^summer trip/);
  await heart(page, 'Saved').waitFor();
  await other.reload();
  await heart(other, 'Saved').click();
  await putOn(other, /^bookmarked/);

  // This phone knows nothing of the bookmark yet.
  await heart(page, 'Saved').click();
  await putOn(page, /^shelf/);
  await page.reload();
  await heart(page, 'Saved').click();
  for (const name of [/^summer trip/, /^bookmarked/, /^shelf/]) assert.ok(await list(page, name).isChecked());
});

journey('a refused save takes the heart back and says so', async ({ page, server }) => {
  await signIn(page);
  await openProduct(page, 31);
  await heart(page, 'Save').click();
  await server.refuse({ path: '/api/user-saved-products', status: 500, delayMilliseconds: 700, times: 1 });
  await putOn(page, /^summer trip/);
  await heart(page, 'Saved').waitFor();
  await page.getByText('Something went wrong').click();
  await heart(page, 'Save').click();
  await putOn(page, /^summer trip/);
  await heart(page, 'Saved').waitFor();
  await page.reload();
  await heart(page, 'Saved').waitFor();
});
