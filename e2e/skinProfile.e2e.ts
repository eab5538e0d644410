import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { drawFacePhoto } from '../local-server/pictures/facePhotos';
import { bringCamera, holdBeforeCamera } from './support/camera';
import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { patience } from './support/patience';
import { signIn } from './support/signIn';

const comparisons = '/api/user-face-scanners/compare';
const today = '/HomeStack/HomeScreen/Routines';
const redFace = drawFacePhoto('full_front', { spots: 4, shine: 0.2, redness: 1 });

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first();
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

journey(
  'a red face is told from the calm one of the last scan, and the profile follows when it is asked to',
  async ({ page, server, openPhone }) => {
    await bringCamera(page);
    await signIn(page, { address: today });
    await server.refuse({ path: '/v0/b', method: 'POST', hold: true });
    await button(page, /^Front$/).click();
    await button(page, 'Take a new photo').waitFor();
    await holdBeforeCamera(page, { picture: `data:image/svg+xml,${encodeURIComponent(redFace)}` });
    await button(page, 'Take a new photo').click();
    await button(page, 'Done').click();
    await button(page, /^Front, \d/).waitFor();

    await button(page, 'Check Your Progress').click();
    await page.getByText('still being saved').waitFor();
    await button(page, 'Close').click();
    await server.allowAll();
    await button(page, /^Front, \d/)
      .locator('img[src*="/v0/b/"]')
      .waitFor();

    const refusal = { output: 'error', reason: 'several_faces' };
    await server.refuse({ path: comparisons, status: 200, body: refusal, times: 1 });
    await button(page, 'Check Your Progress').click();
    await page.getByText("There's more than one face in a photo").waitFor();
    await button(page, 'Take a new photo').click();
    await server.refuse({ path: comparisons, status: 500 });
    await button(page, 'Check Your Progress').click();
    await button(page, 'Try again').waitFor();
    await server.allowAll();
    await button(page, 'Try again').click();
    // The comparison analyses two faces, which takes long on a busy machine.
    await heading(page, 'Newly Detected').waitFor({ timeout: 4 * patience });
    await page.getByText('Redness', { exact: true }).waitFor();
    await checkAccessibility(page);
    await button(page, 'Save detected concerns to your profile').click();
    await button(page, 'Save detected concerns to your profile').waitFor({ state: 'detached' });

    const other = await openPhone();
    await signIn(other);
    await button(other, 'Skin Profile Summary').click();
    await heading(other, 'Oily skin').waitFor();
    await button(other, /^Redness.*Added by you/).waitFor();
    await button(other, 'You adapted your settings. Show the original results').click();
    await button(other, /^Redness/).waitFor({ state: 'detached' });
    await other.getByRole('radio', { name: '3.5/5' }).click();
    await button(other, 'Write us a message').waitFor();
    await server.restart();
    await other.reload();
    await other.getByRole('radio', { name: '3.5/5', checked: true }).waitFor();

    await button(other, 'Past Scans').click();
    await other
      .getByRole('button', { name: /Main Scan (Redness|Shine|No part)/ })
      .last()
      .click();
    await heading(other, 'Your Routine Goals').waitFor();
    await button(other, /^Redness/).waitFor();
    assert.equal(await other.getByText('How would you rate your results?').count(), 0, 'an older scan');

    await server.forgetRequests();
    await other.goto('/ProfileStack/FaceScannerComparison');
    await heading(other, 'Newly Detected').waitFor();
    assert.equal((await server.requests(comparisons)).length, 0, 'a day has one comparison');
  },
);

journey('a progress scan is found however old it is, and one that is gone says so', async ({ page }) => {
  await signIn(page, { address: '/ProfileStack/FaceScannerHistory' });
  await page.getByRole('button', { name: /Progress Scan Less/ }).click();
  await heading(page, 'Main Change').waitFor();

  // With one scan a page, the progress scan isn't on the first one.
  await page.route('**/api/user-face-scanners?*', (route) =>
    route.continue({
      url: route
        .request()
        .url()
        .replace(/(pageSize[^=]*)=\d+/, '$1=1'),
    }),
  );
  await page.reload();
  await heading(page, 'Main Change').waitFor();

  await page.goto('/ProfileStack/FaceScannerComparison?item=99999');
  await heading(page, 'This progress scan is gone').waitFor();
  await button(page, 'Past Scans').click();
  await button(page, /Progress Scan Less/).waitFor();
});
