import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { bringCamera, holdBeforeCamera } from './support/camera';
import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { backOf, barcodeOf, frontOf, photographPacks } from './support/packs';
import { signIn } from './support/signIn';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).filter({ visible: true });
const closeDialog = (page: Page) =>
  page.getByRole('dialog').getByRole('button', { name: 'Close' }).last().click();
const next = (page: Page) => button(page, 'Next').last().click();

async function photograph(page: Page, side: 'front' | 'back', picture: string) {
  const photo = await photographPacks(page, picture);
  const chosen = page.waitForEvent('filechooser');
  await button(page, `Add ${side} photo`).last().click();
  await (await chosen).setFiles(photo);
  await button(page, 'Done').click();
}

/** Scans an unknown barcode, and begins to add its product to the catalogue. */
async function addUnknown(page: Page, id: number) {
  await bringCamera(page);
  await signIn(page, { address: '/ExploreStack/UniversalScanner' });
  await page.getByText('Position product barcode').waitFor();
  await holdBeforeCamera(page, barcodeOf(id));
  await button(page, 'Add to catalog').click();
  await page.waitForURL(/AddProductToDB/);
}

async function scanAgain(page: Page, id: number) {
  await page.goto('/ExploreStack/UniversalScanner');
  await page.getByText('Position product barcode').waitFor();
  await holdBeforeCamera(page, barcodeOf(id));
  await button(page, 'Navigate to product').waitFor();
}

/** Fills the last pages of the form, from the product's category to its price. */
async function chooseTheRest(page: Page) {
  await button(page, 'Category').click();
  await page.getByRole('radio', { name: 'night cream' }).click();
  await next(page);
  await button(page, 'Consistency').click();
  await page.getByRole('radio', { name: 'Cream', exact: true }).click();
  await next(page);
  await button(page, 'Country').click();
  await page.getByRole('radio', { name: 'Spain' }).click();
  await next(page);
  await page.getByLabel('Product price').last().fill('12.505');
  await next(page);
}

const submissions = '/api/submitted-products';

journey(
  'an unknown barcode goes in with photos and form, and the next scan finds it',
  async ({ page, server }) => {
    await addUnknown(page, 777_777);
    await button(page, 'Add manually').click();
    await photograph(page, 'front', frontOf({ brand: 'Norrlyn', name: 'Velvetine Rose Lotion' }));
    // The upload of the second photo fails, and can be repeated without taking the photo again.
    await button(page, /^Page 1/).waitFor();
    await server.refuse({ path: '/api/product-bulk-analyses', status: 503, times: 1 });
    await photograph(page, 'back', backOf(777_777));
    await button(page, 'Try again').click();
    assert.equal(
      await page.getByRole('textbox', { name: 'Product Name' }).inputValue(),
      'Velvetine Rose Lotion',
    );
    await checkAccessibility(page);
    await next(page);
    await page.getByRole('dialog').getByText('Norrlyn 🇸🇪').click();
    await page.reload();
    await page.getByRole('dialog').getByText('Norrlyn 🇸🇪').click();
    await next(page);
    await page.getByText('AQUA, GLYCERIN').waitFor();
    await next(page);
    await chooseTheRest(page);
    await checkAccessibility(page);

    await server.refuse({ path: submissions, method: 'PUT', status: 503, times: 1 });
    await button(page, 'Submit product').click();
    await button(page, 'Try again').waitFor();
    await button(page, 'Submit product').click();
    await page.getByText('your product has been submitted').waitFor();
    await checkAccessibility(page);
    const sent = (await server.requests(submissions)).filter(({ method }) => method === 'POST');
    assert.equal(sent.length, 1);
    // After the submission the form closes without asking for confirmation.
    await button(page, 'Close').click();
    await page.waitForURL((address) => !address.pathname.includes('AddProductToDB'));

    await scanAgain(page, 777_777);
    await page.goto('/ProductListsStack/SubmittedProducts');
    await button(page, /Velvetine Rose Lotion/).click();
    await page.waitForURL(/ProductDetails/);
  },
);

journey('a barcode is tied to a product that was there all along', async ({ page, server }) => {
  await addUnknown(page, 90_004);
  await page.getByRole('heading', { name: /400 ml$/ }).waitFor();
  await checkAccessibility(page);
  await server.refuse({ path: '/api/eans', status: 500, times: 1 });
  await button(page, /^Yes, select/).click();
  await button(page, 'Try again').waitFor();
  await button(page, /^Yes, select/).click();
  await page.getByText('your product has been added').waitFor();
  await scanAgain(page, 90_004);
});

journey('a refused submission says why, and is sent in again', async ({ page, server }) => {
  await signIn(page, { address: '/ProductListsStack/SubmittedProducts' });
  await checkAccessibility(page);
  await button(page, /Jabón de la abuela/).click();
  await page.getByText("We couldn't read the ingredient list").waitFor();
  await closeDialog(page);
  await button(page, 'Add directly').last().click();

  await button(page, 'Product').click();
  await button(page, 'Looks good, continue').click();
  await button(page, 'Add manually').click();
  await next(page);
  await closeDialog(page);
  await next(page);
  await photograph(page, 'back', backOf(777_777));
  await button(page, 'Find Product Barcode').click();
  const site = page.frameLocator('iframe');
  await site.getByRole('searchbox').fill('meadow');
  await site.getByRole('button').click();
  await site.getByRole('listitem').first().click();
  await page.getByText("This doesn't seem right").waitFor();
  await closeDialog(page);
  await button(page, 'Not listed? Type the barcode').click();
  await page.getByPlaceholder('Barcode: 8 to 14 digits').fill('4006381333931');
  for (let left = 5; left > 0; left -= 1) await next(page);
  await page.getByLabel('Product price').last().fill('3');
  await next(page);
  // Closing the unsent form would lose its answers, so the app asks first.
  await button(page, 'Close').click();
  await button(page, 'Cancel').click();
  await button(page, 'Submit product').click();
  await page.getByText('your product has been submitted').waitFor();
  await button(page, 'Go back').click();
  await button(page, /Jabón de la abuela/).waitFor();
  await page.getByText('Rejected').waitFor({ state: 'detached' });
  const methods = (await server.requests(submissions)).map(({ method }) => method);
  assert.ok(!methods.includes('POST'));
});

journey(
  'what a photo says late neither replaces a typed name nor turns the page',
  async ({ page, server }) => {
    await addUnknown(page, 777_778);
    await button(page, 'Add manually').click();
    await server.refuse({ path: '/api/product-bulk-analyses', hold: true });
    const isRead = page.waitForResponse(/product-bulk-analyses/);
    await photograph(page, 'front', frontOf({ brand: 'Norrlyn', name: 'Velvetine Rose Lotion' }));
    await button(page, /^Page 2/).click();
    await button(page, /^Page 3/).click();
    const name = page.getByRole('textbox', { name: 'Product Name' });
    await name.fill('Velvetine Rose Balm');
    await server.letGo();
    await isRead;
    await button(page, /^Page 2/).click();
    await button(page, /^Page 3/).click();
    assert.equal(await name.inputValue(), 'Velvetine Rose Balm');
  },
);
