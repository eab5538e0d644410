import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { drawFacePhoto } from '../local-server/pictures/facePhotos';
import { drawScene } from '../local-server/pictures/scenes';
import { bringCamera, holdBeforeCamera } from './support/camera';
import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { patience } from './support/patience';
import { signIn } from './support/signIn';

const scanner = '/ProfileStack/FaceScanner';
const scans = '/api/user-face-scanners/scan';
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first();
const heading = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name }).filter({ visible: true }).first();

const skin = { spots: 0, shine: 1, redness: 1 };
const asPicture = (drawing: string) => `data:image/svg+xml,${encodeURIComponent(drawing)}`;
const front = asPicture(drawFacePhoto('full_front', skin));
const forehead = asPicture(drawFacePhoto('forehead', skin));
const landscape = asPicture(drawScene('heat')!);

/** A longer timeout for the analysis of a face, which takes long on a busy machine. */
const analysis = { timeout: 4 * patience };

async function photograph(page: Page, region: string, picture: string) {
  await button(page, `🔃 ${region}`).click();
  await button(page, 'Take a new photo').waitFor();
  await holdBeforeCamera(page, { picture });
  await button(page, 'Take a new photo').click();
  await button(page, 'Done').click();
}

journey(
  'two photos of a face become the profile, and the scan is found again, on a second phone too',
  async ({ page, server, openPhone }) => {
    const email = 'new@velora.example';
    await bringCamera(page);
    await signIn(page, { email, address: scanner });
    await button(page, 'Analyze').click();
    await page.getByText('Make sure you add at least one photo').waitFor();
    await button(page, 'Close').click();
    await photograph(page, 'Front', front);
    await photograph(page, 'Forehead', forehead);
    await button(page, '✅ Forehead').waitFor();
    await page.reload();
    await button(page, '✅ Front').waitFor();
    await button(page, '✅ Forehead').waitFor();
    await checkAccessibility(page);

    // The dialog that is shown during the analysis closes by itself when the result is there.
    await server.refuse({ path: scans, hold: true });
    await button(page, 'Analyze').click();
    await button(page, 'I remember').click();
    await server.letGo();
    const type = heading(page, / skin$/);
    await type.waitFor(analysis);
    const skinType = await type.innerText();
    // No photo can tell how sensitive the skin is, so the result offers a quiz.
    await button(page, 'Take the quiz').waitFor();
    await page.goto('/ProfileStack/SettingsScreen?eKey=skinType');
    await page.getByRole('radio', { name: skinType, checked: true }).waitFor();

    const other = await openPhone();
    await signIn(other, { email, address: '/ProfileStack/FaceScannerHistory' });
    await button(other, /Main Scan (Redness|Shine|No part)/).waitFor();
    await checkAccessibility(other);
    await button(other, /Main Scan (Redness|Shine|No part)/).click();
    await heading(other, skinType).waitFor();
  },
);

journey('whatever goes wrong with a scan, the user is told what to do next', async ({ page, server }) => {
  await bringCamera(page);
  await signIn(page, { email: 'new@velora.example', address: scanner });

  await server.refuse({ path: '/v0/b', method: 'POST', status: 403 });
  await photograph(page, 'Front', landscape);
  await button(page, 'Front: Try again').waitFor();
  await server.allowAll();
  await button(page, 'Front: Try again').click();
  await button(page, '✅ Front').waitFor();

  await server.refuse({ path: scans, drop: true });
  await button(page, 'Analyze').click();
  await page.getByText("We can't reach the server").waitFor();
  await server.allowAll();
  await page.getByRole('button', { name: 'Try again' }).last().click();
  await page.getByText("We couldn't find a face in your photos").waitFor(analysis);

  await button(page, 'Scan again').click();
  await photograph(page, 'Front', front);
  await button(page, '✅ Front').waitFor();
  await server.forgetRequests();
  await button(page, 'Analyze').click();
  // The app is closed during the analysis, which goes on.
  await page.goto('/');
  await page.goto('/ProfileStack/FaceScannerResults');
  await heading(page, / skin$/).waitFor(analysis);
  assert.ok((await server.requests(scans)).length <= 1);
});
