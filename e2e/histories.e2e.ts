import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { signIn } from './support/signIn';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first();

/** The text of the topmost row. The list recycles its rows, so the first one in the DOM may be another. */
async function firstVisit(page: Page): Promise<string> {
  const rows = page.getByRole('button', { name: /Last visit/ }).filter({ visible: true });
  await rows.first().waitFor();
  const places = await rows.evaluateAll((all) => all.map((row) => row.getBoundingClientRect().top));
  return rows.nth(places.indexOf(Math.min(...places))).innerText();
}

journey(
  'a product looked at weeks ago is found again in two presses and then stands first',
  async ({ page, server, openPhone }) => {
    await signIn(page, { address: '/HomeStack/HomeScreen/ProfileTab' });
    await button(page, 'Product History').click();
    await page.getByText('You have visited 11 products.').waitFor();
    await checkAccessibility(page);
    const shampoo = /\(shampoo\)/;
    assert.doesNotMatch(await firstVisit(page), shampoo);
    const isNoted = page.waitForResponse(/log-product-searches/);
    await button(page, shampoo).click();
    await button(page, 'Actions').waitFor();
    await isNoted;
    await page.goBack();
    await page.getByText('You have visited 12 products.').waitFor();
    assert.match(await firstVisit(page), shampoo);

    await server.restart();
    const other = await openPhone();
    await signIn(other, { address: '/ProductListsStack/ProductSearchHistory' });
    assert.match(await firstVisit(other), shampoo);
  },
);

journey('what was compared in a shop can be compared again', async ({ page }) => {
  await signIn(page, { address: '/ProductListsStack/StoreModeSavedLogs' });
  await checkAccessibility(page);
  await button(page, /Pharmacy on Saturday.*2 🧴/s).click();
  await page.getByText('Willow Bark Drops').filter({ visible: true }).first().waitFor();
});
