import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { drawProduct } from '../local-server/pictures/productPictures';
import { bringCamera, holdBeforeCamera } from './support/camera';
import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import type { ServerProcess } from './support/serverProcess';
import { signIn } from './support/signIn';

const ingredients = ['Aqua', 'Glycerin', 'Niacinamide', 'Panthenol', 'Cetearyl Alcohol', 'Phenoxyethanol'];

/** The back of a pack with the barcode of this product. */
function packOf(id: number): string {
  const drawing = drawProduct(
    { id, name: 'Cream', brand: 'Oak', ingredients_normalized: ingredients },
    'back',
  );
  return `data:image/svg+xml,${encodeURIComponent(drawing!)}`;
}
const barcodeOf = (id: number) => ({ picture: packOf(id), top: 0.7, height: 0.3 });

const sheet = (page: Page) => page.getByRole('dialog', { name: 'Scan products' });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const match = (page: Page) => page.getByText(/\d+% match/).first();

async function openScanner(page: Page) {
  await bringCamera(page);
  await signIn(page, { address: '/ExploreStack/UniversalScanner' });
  await page.getByText('Position product barcode').waitFor();
}

/** What came of the looked-up codes, as the server was told. */
const lookups = async (server: ServerProcess) =>
  (await server.requests('/api/log-ean-hits')).map(({ body }) => JSON.parse(body).data.status);

journey(
  'a barcode opens the match with its product, once each time it is shown',
  async ({ page, server }) => {
    await openScanner(page);
    await holdBeforeCamera(page, { ...barcodeOf(30), upsideDown: true });
    await sheet(page)
      .getByText(/\d+% match/)
      .waitFor();
    await checkAccessibility(page);

    // The pack still lies there.
    await page.keyboard.press('Escape');
    await sheet(page).waitFor({ state: 'detached' });
    await page.waitForTimeout(1000);
    assert.equal(await sheet(page).count(), 0);

    await holdBeforeCamera(page, barcodeOf(31));
    await button(page, 'Navigate to product').click();
    await page.waitForURL(/ProductDetails/);
    await match(page).waitFor();
    assert.deepEqual(await lookups(server), ['full', 'full']);
  },
);

journey('a pack that the catalogue lacks can be added to it', async ({ page, server }) => {
  await openScanner(page);
  await server.refuse({ path: '/search', drop: true });
  await holdBeforeCamera(page, barcodeOf(90_001));
  await button(page, 'Try again').waitFor();
  await server.allowAll();
  await button(page, 'Try again').click();
  await sheet(page).getByText('Rosewater Mist').waitFor();
  await button(page, 'Add to catalog').waitFor();
  await page.keyboard.press('Escape');

  await holdBeforeCamera(page, barcodeOf(777_777));
  await sheet(page).getByText('Rosewater Mist').waitFor({ state: 'detached' });
  await checkAccessibility(page);
  await button(page, 'Add to catalog').click();
  await page.waitForURL(/AddProductToDB\?ean=0200005/);
  assert.deepEqual(await lookups(server), ['partial', 'missed']);
});

journey('a photographed ingredient list is cut out, read and judged', async ({ page }) => {
  await openScanner(page);
  await page.getByRole('radio', { name: 'Ingredients' }).click();
  await holdBeforeCamera(page, { picture: packOf(30), height: 0.7 });
  await button(page, 'Take a photo of the ingredient list').click();
  await checkAccessibility(page);
  await button(page, 'Done').click();
  await button(page, 'Analyze').click();
  await match(page).waitFor();

  // Below the result the analyzer waits for the next list.
  await page.goBack();
  await button(page, 'Paste the ingredient list').click();
  await page.getByRole('textbox', { name: 'Ingredients' }).fill(ingredients.join());
  await button(page, 'Product Category').click();
  await page.getByRole('radio', { name: 'Cleanser', exact: true }).click();
  await checkAccessibility(page);
  await button(page, 'Analyze').click();
  await match(page).waitFor();
});
