import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { signIn, signInAsNewcomer } from './support/signIn';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();
journey(
  'the weather is asked for once a day, says so when it is not to be had, and gives advice',
  async ({ page, server }) => {
    await signIn(page);
    await button(page, /Routine Streak 12 Days/).waitFor();
    await checkAccessibility(page);
    await page.context().grantPermissions(['geolocation']);
    await page.context().setGeolocation({ latitude: 39.4699, longitude: -0.3763 });
    await server.refuse({ path: '/weather', status: 503 });
    await button(page, /^Enable/).click();
    await button(page, /Something went wrong/).waitFor();
    await server.allowAll();
    await button(page, 'Synchronize').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Synchronize' }).click();
    await button(page, /^Valencia, .*alert/).click();
    await page
      .getByRole('dialog')
      .getByText(/ {2}Humidity$/)
      .waitFor();
    await checkAccessibility(page);

    await server.forgetRequests();
    await page.reload();
    await button(page, /^Valencia, .*alert/).waitFor();
    assert.deepEqual(await server.requests('/weather'), []);
  },
);

journey('a newcomer is led through the first steps', async ({ page }) => {
  await signInAsNewcomer(page);
  await button(page, 'Build Your Perfect Routine').waitFor();
  await checkAccessibility(page);
  await button(page, /^Frequently Asked Questions/).click();
  await page.frameLocator('iframe').getByRole('heading', { name: 'Where do I begin?' }).waitFor();
  await button(page, 'Close').click();
  await button(page, 'Show less').click();
  await button(page, /^Continue your progress/).click();
  await button(page, 'Personalize Your Experience').click();
  await page.waitForURL(/PersonalizeScreen/);
});

journey(
  'what could not be read of the day is unknown, and known when it is asked for again',
  async ({ page, server }) => {
    await signIn(page);
    await button(page, 'You saved 0 notes').waitFor();
    await server.refuse({ path: '/v1/projects', status: 503 });
    await server.refuse({ path: '/api/log-tracker-routines', status: 503 });
    await page.reload();
    await button(page, 'You saved – notes').waitFor();
    await button(page, /^Morning Routine –\/4/).waitFor();
    await server.allowAll();
    await button(page, 'Try again').click();
    await button(page, 'You saved 0 notes').waitFor();
    await button(page, /^Morning Routine 0\/4/).waitFor();
  },
);
