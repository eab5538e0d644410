import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { bringCamera, holdBeforeCamera } from './support/camera';
import { checkAccessibility } from './support/checkAccessibility';
import { eventually } from './support/eventually';
import { journey } from './support/journey';
import { barcodeOf, listOf, packIngredients } from './support/packs';
import type { ServerProcess } from './support/serverProcess';
import { signIn } from './support/signIn';

const sheet = (page: Page) => page.getByRole('dialog', { name: 'Scan products' });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const match = (page: Page) => page.getByText(/\d+% match/).first();

async function openScanner(page: Page) {
  await bringCamera(page);
  await signIn(page, { address: '/ExploreStack/UniversalScanner' });
  await page.getByText('Position product barcode').waitFor();
}

/** The results of all barcode look-ups, as the app has reported them to the server. */
const lookups = async (server: ServerProcess) =>
  (await server.requests('/api/log-ean-hits')).map(({ body }) => JSON.parse(body).data.status);

journey(
  'a barcode opens the match with its product, once each time it is shown',
  async ({ page, server }) => {
    await openScanner(page);
    await holdBeforeCamera(page, { ...barcodeOf(32), upsideDown: true });
    await sheet(page)
      .getByText(/\d+% match/)
      .waitFor();
    await checkAccessibility(page);

    // The pack is still before the camera, and must not open the match again.
    await page.keyboard.press('Escape');
    await sheet(page).waitFor({ state: 'detached' });
    await page.waitForTimeout(1000);
    assert.equal(await sheet(page).count(), 0);

    await holdBeforeCamera(page, barcodeOf(31));
    await button(page, 'Navigate to product').click();
    await page.waitForURL(/ProductDetails/);
    await match(page).waitFor();

    // The second pack is still there when the camera starts again, and must not open its match either.
    await page.goBack();
    await page.waitForFunction(() => (document.querySelector('video')?.videoWidth ?? 0) > 0);
    await page.waitForTimeout(1000);
    assert.equal(await sheet(page).count(), 0);
    await eventually(async () => assert.deepEqual(await lookups(server), ['full', 'full']));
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
  await sheet(page).waitFor({ state: 'detached' });

  await holdBeforeCamera(page, barcodeOf(777_777));
  await sheet(page).getByText('Share with community').waitFor();
  await checkAccessibility(page);
  await button(page, 'Add to catalog').click();
  await page.waitForURL(/AddProductToDB\?ean=0200005/);
  await eventually(async () => assert.deepEqual(await lookups(server), ['partial', 'missed']));
});

journey('a photographed list is judged, named, saved, found again and deleted', async ({ page, server }) => {
  await openScanner(page);
  await page.getByRole('radio', { name: 'Ingredients' }).click();
  await holdBeforeCamera(page, listOf(30));
  await button(page, 'Take a photo of the ingredient list').click();
  await checkAccessibility(page);
  await button(page, 'Done').click();
  await button(page, 'Analyze').click();
  await match(page).waitFor();
  await page.reload();
  await match(page).waitFor();

  await button(page, 'Save').click();
  await button(page, 'Save Privately').click();
  await page.getByLabel('Enter Product Name').fill('Night cream');
  await page.reload();
  await button(page, 'Save').click();
  await button(page, 'Save Privately').click();
  await button(page, 'Close').last().click();
  await page.getByRole('heading', { name: 'Night cream' }).first().waitFor();
  await button(page, 'Save').click();
  await button(page, 'Save Privately').click();
  const chosen = page.waitForEvent('filechooser');
  await button(page, 'Snap a front photo').click();
  await (await chosen).setFiles('public/examples/front.jpg');
  await button(page, 'Done').click();
  assert.equal(await page.getByLabel('Enter Product Name').inputValue(), 'Night cream');
  await checkAccessibility(page);
  await server.refuse({ path: '/api/product-scans', method: 'PUT', status: 500, times: 1 });
  await button(page, 'Save changes').click();
  await page.getByText('Something went wrong').waitFor();
  await button(page, 'Save changes').click();
  await page.getByText('Success', { exact: true }).waitFor();
  const [saved] = (await server.requests('/api/product-scans')).filter(({ method }) => method === 'PUT');
  assert.match(JSON.parse(saved!.body).data.front_photo, /^http/);

  await server.restart();
  await page.goto('/ProductListsStack/Scans');
  await page.getByText('Night cream').click();
  await match(page).waitFor();
  await page.reload();
  await page.getByRole('heading', { name: 'Night cream' }).last().waitFor();
  await page.goto('/ProductListsStack/Scans');
  await page.getByText('Night cream').click();
  await button(page, 'Save').click();
  await button(page, 'Add to your current routine').click();
  await page.getByText('Product added to your routine').waitFor();
  // The schedule of the added product opens by itself.
  await button(page, 'Smart Schedule').waitFor();
  await button(page, 'Save').click();
  await button(page, 'Save').click();
  await button(page, 'Edit saved scan').click();
  await button(page, 'Delete Product').click();
  await page.getByText(/It will leave your routine/).waitFor();
  await button(page, 'Delete').click();
  await page.getByText('Farmacia Colón').waitFor();
  await page.getByText('Night cream').first().waitFor({ state: 'detached' });
  await page.goto('/RoutinesStack/RoutineBuilderStack');
  await button(page, 'Add Product').waitFor();
  assert.equal(await page.getByText('No longer in our catalog').count(), 0);
});

journey('the camera shows words the right way round, and its photos hold small print', async ({ page }) => {
  await signIn(page, { address: '/ExploreStack/UniversalScanner' });
  await page.getByRole('radio', { name: 'Ingredients' }).click();
  await page.waitForFunction(() => document.querySelector('video')?.videoWidth === 1920);
  const film = page.locator('video');
  assert.equal(await film.evaluate((video) => getComputedStyle(video).transform), 'none');
  await button(page, 'Take a photo of the ingredient list').click();
  await button(page, 'Done').click();
  const photo = page.getByRole('img', { name: 'Ingredients' });
  await photo.waitFor();
  const size = await photo.evaluate((image: HTMLImageElement) => [image.naturalWidth, image.naturalHeight]);
  assert.deepEqual(size, [1600, 900]);
});

journey('the camera is off once its screen is left, however late it has begun', async ({ page }) => {
  type Filming = Window & { tracks?: MediaStreamTrack[] };
  await page.addInitScript(() => {
    const { mediaDevices } = navigator;
    const film = mediaDevices.getUserMedia.bind(mediaDevices);
    const tracks: MediaStreamTrack[] = [];
    (window as Filming).tracks = tracks;
    mediaDevices.getUserMedia = async (wishes) => {
      const begun = await film(wishes);
      tracks.push(...begun.getTracks());
      await new Promise((resolve) => setTimeout(resolve, 700));
      return begun;
    };
  });
  await signIn(page, { address: '/ProfileStack/FaceScanner' });
  await button(page, '🔃 Front').click();
  const states = () => page.evaluate(() => (window as Filming).tracks?.map(({ readyState }) => readyState));
  await page.waitForFunction(() => (document.querySelector('video')?.videoWidth ?? 0) > 0);
  await button(page, 'Switch camera').click();
  // The number of started streams varies: switching can cancel one before it starts.
  await eventually(async () => assert.ok((await states())!.lastIndexOf('live') > 0));
  await button(page, 'Close').click();
  await eventually(async () => assert.ok(!(await states())!.includes('live')));
});

journey(
  'a typed list is judged too, and nothing that goes wrong leaves a loader',
  async ({ page, server }) => {
    await signIn(page, { address: '/ExploreStack/IngredientAnalyzer' });
    await checkAccessibility(page);
    const chosen = page.waitForEvent('filechooser');
    await button(page, 'Upload a photo of the ingredient list').click();
    await (await chosen).setFiles('public/examples/front.jpg');
    await server.refuse({ path: '/vision', drop: true });
    await button(page, 'Done').click();
    await button(page, 'Analyze').click();
    await page.getByText('Analysis not successful!').waitFor();
    await button(page, 'Close').click();
    await button(page, 'Reset').click();

    await button(page, 'Paste the ingredient list').click();
    const field = page.getByRole('textbox', { name: 'Ingredients' });
    await field.fill(packIngredients.join());
    await button(page, 'Paste the ingredient list').click();
    await page.getByText(/cannot read the clipboard/).click();
    assert.equal(await field.inputValue(), packIngredients.join());
    await button(page, 'Product Category').click();
    await page.getByRole('radio', { name: 'Cleanser', exact: true }).click();
    await button(page, 'Analyze').click();
    await match(page).waitFor();
  },
);
