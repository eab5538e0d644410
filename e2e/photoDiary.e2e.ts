import assert from 'node:assert/strict';

import type { Locator, Page } from '@playwright/test';

import { drawFacePhoto } from '../local-server/pictures/facePhotos';
import { bringCamera, holdBeforeCamera } from './support/camera';
import { longDate } from './support/browser';
import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { signIn } from './support/signIn';

const today = '/HomeStack/HomeScreen/Routines';
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first();
const emptyFront = (page: Page) => page.getByRole('button', { name: 'Front', exact: true });
const photo = (page: Page) => button(page, /^Front, \d/);

const skin = { spots: 4, shine: 0.3, redness: 0.3 };
const face = `data:image/svg+xml,${encodeURIComponent(drawFacePhoto('full_front', skin))}`;

async function takeFront(page: Page) {
  await emptyFront(page).click();
  await button(page, 'Take a new photo').waitFor();
  await holdBeforeCamera(page, { picture: face });
  await button(page, 'Take a new photo').click();
  await button(page, 'Done').click();
}

const sourceOf = (picture: Locator) => picture.evaluate((image: HTMLImageElement) => image.src);

journey(
  'a photo of today is compared with an earlier one and, once deleted, is gone everywhere',
  async ({ page, server, openPhone }) => {
    await bringCamera(page);
    await signIn(page, { address: today });
    await server.refuse({ path: '/v0/b', method: 'POST', hold: true });
    await takeFront(page);
    await photo(page).waitFor();
    // A photo that isn't uploaded yet is still there after a reload.
    await page.reload();
    await server.allowAll();
    await photo(page).waitFor();

    await button(page, 'Compare Photos').click();
    const days = page.getByRole('button', { name: /\d, Photos$/ });
    await days.last().click();
    await button(page, /select date:/).waitFor();
    await page
      .getByRole('button', { name: /select date:/ })
      .last()
      .click();
    await days.first().click();
    const compared = page.getByRole('img', { name: 'Front' });
    await compared.nth(1).waitFor();
    await button(page, 'Zoom in').click();
    await checkAccessibility(page);
    await button(page, 'Go back').click();

    await server.restart();
    const other = await openPhone();
    await signIn(other, { address: today });
    await photo(other).click();
    // The selector skips the placeholder that is shown until the photo has loaded.
    const address = await sourceOf(other.getByRole('dialog').locator('img[src*="/v0/b/"]').first());
    await checkAccessibility(other);
    await other.keyboard.press('Escape');
    await button(other, 'Delete: Front').click();
    await button(other, /^Delete$/).click();
    await other.getByText('Photo deleted successfully!').waitFor();
    await emptyFront(other).waitFor();
    assert.equal((await other.request.get(address)).ok(), false);

    await page.goto('/RoutinesStack/PhotosHistory');
    await button(page, /^Front, \w+day/).waitFor();
    await checkAccessibility(page);
    assert.equal(await page.getByRole('heading', { name: longDate() }).count(), 0);
  },
);

journey(
  'without a camera a picture file takes its place, and nothing that goes wrong counts as a photo',
  async ({ page, server }) => {
    await page.addInitScript(() => {
      navigator.mediaDevices.getUserMedia = () =>
        Promise.reject(new DOMException('Requested device not found', 'NotFoundError'));
    });
    await signIn(page, { address: today });
    await emptyFront(page).click();
    const choose = async (file: string) => {
      const chooser = page.waitForEvent('filechooser');
      await button(page, 'Upload a new photo').click();
      await (await chooser).setFiles(file);
    };
    await choose('package.json');
    await page.getByText("This photo can't be opened").waitFor();
    await button(page, 'Close').click();
    await choose('public/examples/front.jpg');
    const frame = page.getByRole('group', { name: 'Crop the photo' });
    const whole = await frame.boundingBox();
    await frame.press('Shift+ArrowLeft');
    assert.ok((await frame.boundingBox())!.width < whole!.width);
    await server.refuse({ path: '/v0/b', method: 'POST', status: 403 });
    await button(page, 'Done').click();
    await page.getByText('Cannot save photo').waitFor();
    await emptyFront(page).waitFor();
    await server.allowAll();
    await button(page, /^Try again$/).click();
    await photo(page).click();
    await page.waitForFunction(() =>
      Array.from(document.querySelectorAll<HTMLImageElement>('[role=dialog] img')).some(
        ({ naturalWidth, naturalHeight }) => naturalWidth === 768 && naturalHeight === 1306,
      ),
    );
  },
);
