import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { checkAccessibility } from './support/checkAccessibility';
import { eventually } from './support/eventually';
import { journey } from './support/journey';
import type { ServerProcess } from './support/serverProcess';
import { signIn } from './support/signIn';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const addressOf = (id: number) => `/ExploreStack/ProductDetails?item=${id}`;

/** The records that the app has sent to a collection of the server. */
const sent = async (server: ServerProcess, collection: string) =>
  (await server.requests(`/api/${collection}`)).map(({ body }) => JSON.parse(body).data);

journey(
  'a product goes into the routine once, and one that was refused can be added again',
  async ({ page, server }) => {
    await signIn(page, { address: addressOf(31) });
    await button(page, 'Actions').click();
    await checkAccessibility(page);
    await server.refuse({ path: '/api/user-routines-products', method: 'POST', status: 500, times: 1 });
    await button(page, 'Add to your current routine').click();
    await page.getByText('Something went wrong').waitFor();

    await button(page, 'Actions').click();
    await button(page, 'Add to your current routine').click();
    await page.getByText('Product added to your routine').waitFor();
    await server.restart();
    await page.reload();
    await button(page, 'Actions').click();
    assert.ok(await button(page, 'In your routine').isDisabled());
  },
);

journey("an offer opens the shop's page, and the photo opens large", async ({ page, server }) => {
  await signIn(page, { address: addressOf(30) });
  await button(page, 'Enlarge the photo').click();
  await page.locator('img[src^="blob:"]').last().waitFor();
  await checkAccessibility(page);
  await button(page, 'Close').click();

  await button(page, /^\$/).click();
  const offers = page.getByRole('link');
  await offers.first().waitFor();
  await checkAccessibility(page);
  const shop = page.waitForEvent('popup');
  await offers.first().click();
  await (await shop).waitForURL('**/shops/30/*');
  await eventually(async () => {
    const [log] = await sent(server, 'buy-now-logs');
    assert.equal(log.product_id, 30);
    assert.ok((await offers.first().innerText()).includes(`${log.price} ${log.currency}`));
  });
});

journey('a report says what the user changed, and is sent again if it failed', async ({ page, server }) => {
  await signIn(page, { address: addressOf(30) });
  await button(page, 'Actions').click();
  await button(page, 'Report mistake').click();
  const submit = button(page, 'Submit');
  assert.ok(await submit.isDisabled());
  await checkAccessibility(page);

  const correct = async (field: string, text: string) => {
    await button(page, field).click();
    await page.getByRole('textbox', { name: field }).fill(text);
    await button(page, 'Save').click();
  };
  await correct('Product image', `${server.address}/`);
  await page.getByText('Please enter a valid image URL').waitFor();
  await button(page, 'Close').last().click();
  assert.ok(await submit.isDisabled());
  const photo = `${server.address}/pictures/missing.svg`;
  await correct('Product image', photo);
  await correct('Product name', 'Solaris Fluid');
  await button(page, 'Brand name').click();
  await page.getByPlaceholder('Search for brands').fill('Fjellro');
  await page.waitForTimeout(500);
  await checkAccessibility(page);
  await button(page, /🧴/).first().click();
  await page.getByText('Edited').nth(2).waitFor();

  await server.refuse({ path: '/api/user-reported-db-mistakes', status: 500, times: 1 });
  await submit.click();
  await button(page, 'Try again').click();
  await page.getByText('Success', { exact: true }).waitFor();
  const reports = await sent(server, 'user-reported-db-mistakes');
  assert.equal(reports.length, 2);
  const { correction, other, originalData } = reports[1];
  assert.deepEqual(Object.keys(correction).sort(), ['brand', 'brand_details', 'name']);
  assert.equal(correction.name, 'Solaris Fluid');
  assert.deepEqual(other, { image_url: photo });
  assert.equal(originalData.name, 'Solaris Sun Fluid SPF 50');
});
