import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { frontOf, photographPacks } from './support/packs';
import { patience } from './support/patience';
import { signIn } from './support/signIn';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });

async function photograph(page: Page, ...packs: Parameters<typeof frontOf>[0][]) {
  const photo = await photographPacks(page, ...packs.map(frontOf));
  const chosen = page.waitForEvent('filechooser');
  await button(page, 'Take Photo').click();
  await (await chosen).setFiles(photo);
  await button(page, 'Done').click();
}

const analyses = '/api/product-bulk-analyses';
/** A longer timeout for reading a photo, which takes long on a busy machine. */
const analysis = { timeout: 4 * patience };
const bulk = '/api/user-saved-products/bulk-create';

journey('one photo puts two products on the shelf, and home asks for the third', async ({ page, server }) => {
  await signIn(page, { address: '/HomeStack/BulkProductAnalyzer' });
  await checkAccessibility(page);
  await server.refuse({ path: analyses, status: 503, times: 1 });
  await photograph(page, 69, { brand: 'Grandma Elsa', name: 'Handmade Rose Ointment' }, 500);
  await button(page, 'Try again').click();

  await button(page, 'Fjellro Pore Refining Toner').click(analysis);
  await button(page, 'Select: Pore Refining Toner').click();
  await button(page, /Rose/).click();
  await button(page, /^(None of the above|Couldn't find my product)$/).click();
  await page.reload();
  await page.getByText('2 / 3').waitFor();
  await checkAccessibility(page);
  await button(page, /^Almendral/).click();
  await button(page, /^Select: /).click();

  await server.refuse({ path: bulk, status: 500, times: 1 });
  await button(page, 'Analyze 2 products').click();
  await button(page, 'Continue').click();
  await page.getByText('Something went wrong').waitFor();
  await button(page, 'Analyze 2 products').click();
  await button(page, 'Continue').click();
  await page.waitForURL(/ProductListEvaluation/);
  const [, sent] = (await server.requests(bulk)).map(({ body }) => JSON.parse(body).data);
  assert.deepEqual(
    sent.map(({ product_details }: { product_details: number }) => product_details),
    [69, 500],
  );
  assert.ok(sent.every(({ saved_lists: [list] }: { saved_lists: number[] }) => list! > 0));
  await page.goBack();
  await page.getByRole('tab', { name: 'Home' }).waitFor();

  await page.goto('/ProductListsStack/List?listName=shelf');
  await page.getByText('Pore Refining Toner').waitFor();
  await page.goto('/');
  await button(page, /Complete your shelf/).click();
  await page.waitForURL(/AddProductToDB/);
  // The form was opened but not sent, so the home screen still asks for the product.
  await page.goto('/');
  await button(page, /Complete your shelf/).waitFor();
  await checkAccessibility(page);
  await button(page, 'Close').click();
  await button(page, /Complete your shelf/).waitFor({ state: 'detached' });
});

journey(
  'from the shelf a photo leads back to it; one without products asks for another',
  async ({ page, server }) => {
    await signIn(page, { address: '/ProductListsStack/List?listName=shelf' });
    await button(page, 'Add product').click();
    await button(page, 'Scan shelf').click();
    // The user leaves while the photo is read: its results must not replace the camera at the next visit.
    await server.refuse({ path: analyses, delayMilliseconds: 1000 });
    const reading = page.waitForRequest((request) => request.url().includes(analyses));
    await photograph(page, 69);
    const request = await reading;
    await page.goBack();
    await request.response();
    await server.allowAll();
    await button(page, 'Add product').click();
    await button(page, 'Scan shelf').click();
    const chosen = page.waitForEvent('filechooser');
    await button(page, 'Take Photo').click();
    await (await chosen).setFiles({ name: 'a.heic', mimeType: 'image/heic', buffer: Buffer.from('?') });
    await page.getByText("This photo can't be opened").waitFor();
    await button(page, 'Close').click();
    await photograph(page, { brand: '', name: '' });
    await page.getByText('Are you sure you scanned the right products?').waitFor(analysis);
    await button(page, 'Take Photo').click();
    await photograph(page, 69, { brand: 'Citrina', name: 'Lemon Dish Soap' });
    await page.getByText('Not a skincare product').waitFor(analysis);
    await button(page, 'Fjellro Pore Refining Toner').click();
    await button(page, /^Select: /).click();
    await button(page, 'Add 1 product').click();
    await page.waitForURL(/listName=shelf/);
    await page.getByText('Pore Refining Toner').waitFor();
  },
);
