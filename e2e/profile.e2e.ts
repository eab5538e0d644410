import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { checkAccessibility } from './support/checkAccessibility';
import { journey } from './support/journey';
import { loseAnswer } from './support/loseAnswer';
import { logOut, signIn, signInAsNewcomer } from './support/signIn';
import { whenSent } from './support/whenSent';

journey(
  'an ingredient to avoid is on the list for good, or the screen says that it is not',
  async ({ page, server }) => {
    await signInAsNewcomer(page, '/ProfileStack/IngredientSelection');
    const button = (name: string) => page.getByRole('button', { name });
    await page.getByRole('textbox', { name: 'Search for ingredients' }).fill('benzyl al');
    await button('Add: Benzyl Alcohol').click();
    await page.reload();
    await button('Delete: Benzyl Alcohol').waitFor();
    await checkAccessibility(page);

    await server.refuse({ path: '/api/user-datas', status: 500 });
    await button('Save').click();
    await page.getByRole('alert').waitFor();
    await button('Delete: Benzyl Alcohol').waitFor();
    await server.allowAll();
    await button('Save').click();
    await page.getByRole('tab', { name: 'Home' }).waitFor();

    await server.restart();
    await page.goto('/ProfileStack/Profile');
    await page.getByRole('tab', { name: 'Skin Settings' }).click();
    await button('Avoided ingredients').click();
    await button('Delete: Benzyl Alcohol').waitFor();
    // The browser's "back" saves the list, too.
    await page.getByRole('textbox', { name: 'Search for ingredients' }).fill('squalane');
    await button('Add: Squalane').click();
    await server.refuse({ path: '/api/user-datas', status: 500 });
    await page.goBack();
    await button('Try again').waitFor();
    // The ingredient may be an allergy, so it counts even before the server has saved it.
    await page.goto('/ProfileStack/IngredientSelection?eKey=blacklisted');
    await button('Delete: Squalane').waitFor();
    await server.allowAll();
    const isSaved = whenSent(page, 'Squalane');
    await page.reload();
    await isSaved;
    await button('Delete: Squalane').waitFor();
  },
);

const settings = '/ProfileStack/Settings';
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();

journey('language and colours are kept; a language without texts is not taken', async ({ page, server }) => {
  await signIn(page, { address: settings });
  await checkAccessibility(page);
  await press(page, 'Theme');
  const isDark = () => page.waitForFunction(() => document.documentElement.style.colorScheme === 'dark');
  await isDark();

  await server.refuse({ path: '/translations', status: 500 });
  await press(page, 'Language');
  await press(page, /Français/);
  await page.getByText(/Something went wrong with changing the language/).waitFor();
  await press(page, 'Close');
  await press(page, 'Language');
  await press(page, /Español/);
  const inSpanish = page.getByRole('heading', { name: 'Ajustes de la aplicación' });
  await inSpanish.waitFor();

  await server.restart();
  await page.reload();
  await inSpanish.waitFor();
  await isDark();
});

journey(
  'an invitation counts, also where the browser does not say whom it went to',
  async ({ page, server }) => {
    await page.addInitScript(() => {
      navigator.share = async () => undefined;
    });
    await signIn(page, { address: '/ProfileStack/ShareApp' });
    const isCounted = page.waitForResponse(/log-app-shares/);
    await press(page, 'Share');
    await isCounted;
    assert.equal((await server.requests('/api/log-app-shares')).length, 1);
  },
);

journey('who logs out leaves nothing on the phone, and the last change arrives', async ({ page, server }) => {
  await page.context().grantPermissions(['notifications']);
  await signIn(page);
  await page.goto('/RoutinesStack/RoutineSettings');
  await press(page, 'Evening Routine: Select');
  await page.getByRole('dialog').getByRole('button', { name: 'Select' }).click();
  await press(page, 'Evening Routine: 8:00 PM');
  await page.goto('/HomeStack/HomeScreen/ProfileTab');
  await checkAccessibility(page);
  await press(page, 'Mateo');
  await server.refuse({ path: '/api/user-datas', method: 'PUT', delayMilliseconds: 1500 });
  await page.getByRole('dialog').getByRole('textbox').fill('Ana');
  await press(page, 'Save');
  await logOut(page);
  // The installation's id and the server's settings may outlive a logout, because they belong to no user.
  const kept = await page.evaluate(() =>
    Object.keys(localStorage).filter((key) => !/^velora\.(installation|configuration)/.test(key)),
  );
  assert.deepEqual(kept, ['velora\\jwt']);

  await server.forgetRequests();
  await page.reload();
  await press(page, 'Skip the introduction');
  await page.waitForLoadState('networkidle');
  const asked = await server.requests('/api');
  assert.deepEqual(
    asked.filter(({ headers }) => /Bearer ./.test(String(headers.authorization))),
    [],
  );
  await signIn(page, { address: '/HomeStack/HomeScreen/ProfileTab' });
  await page.getByRole('button', { name: 'Ana', exact: true }).waitFor();

  // React Navigation ignores identical parameters, so that the page might not open a second time.
  await page.getByText('Skin Settings').click();
  for (let times = 0; times < 2; times += 1) {
    await press(page, /Skin Type/);
    await page.getByRole('radio', { name: /Oily/ }).waitFor();
    await page.goBack();
  }
});

journey(
  'an account is deleted whole, at the second try if need be, and not at all without a network',
  async ({ page, server }) => {
    await signInAsNewcomer(page, settings);
    const deleteAccount = async () => {
      await press(page, 'Delete account');
      await press(page, 'Delete');
    };
    await server.refuse({ path: '/securetoken', drop: true });
    await deleteAccount();
    await page.getByText(/Could not delete account: It seems that your device is offline/).waitFor();
    await server.allowAll();
    await server.refuse({ path: '/identitytoolkit.googleapis.com/v1/accounts:delete', drop: true });
    await deleteAccount();
    await page.getByText(/We couldn't delete everything yet/).waitFor();

    await server.allowAll();
    await server.refuse({ path: '/api/users/me', method: 'PUT', status: 502 });
    const nextErasure = (status: number) =>
      page.waitForResponse((answer) => answer.url().endsWith('users/me/') && answer.status() === status);
    const refused = nextErasure(502);
    await deleteAccount();
    await refused;
    // The server still fails when the app starts again, so the account's data are deleted later.
    await page.reload();
    await nextErasure(502);
    const erased = nextErasure(200);
    await server.allowAll();
    await press(page, 'Skip the introduction');
    const token = await (await erased).request().headerValue('authorization');
    const again = await page.request.put('/api/users/me/', { headers: { authorization: token! }, data: {} });
    assert.equal(again.status(), 401);
    const isForgotten = () => !Object.keys(localStorage).some((key) => key.includes('deleted-accounts'));
    await page.waitForFunction(isForgotten);
  },
);

journey('an account that is deleted without an answer is deleted on the server, too', async ({ page }) => {
  await signInAsNewcomer(page, settings);
  const erased = page.waitForResponse(
    (answer) => answer.request().method() === 'PUT' && answer.url().endsWith('users/me/') && answer.ok(),
  );
  await loseAnswer(page, /accounts:delete/);
  await press(page, 'Delete account');
  await press(page, 'Delete');
  await erased;
});

journey('who is pregnant now is told which products to stop', async ({ page }) => {
  // With a single routine all is known at once, and the message comes while the browser still steps back.
  await signInAsNewcomer(page, '/RoutinesStack/NewRoutine');
  const press = (name: string | RegExp) => page.getByRole('button', { name }).first().click();
  await page.getByRole('textbox', { name: 'Routine Name' }).fill('Evenings');
  await press('Save');
  await page.getByText('No products', { exact: true }).waitFor();
  await page.goto('/ExploreStack/ProductDetails?item=1434');
  await press('Actions');
  await press('Add to your current routine');
  await page.getByRole('button', { name: 'Smart Schedule' }).waitFor();
  await page.goto('/ProfileStack');
  await page.getByRole('tab', { name: 'Routines' }).click();
  await page.getByRole('button', { name: /^Evenings/ }).waitFor();
  await page.getByRole('tab', { name: 'Skin Settings' }).click();
  await press(/Lifestyle Choices/);
  await press(/^Lifestyle Choices/);
  await page.getByRole('checkbox', { name: /Pregnancy-safe/ }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
  await page.getByRole('tab', { name: 'Skin Settings' }).waitFor();
  await page
    .getByRole('dialog', { name: 'Please stop using these' })
    .getByRole('button', { name: 'Close' })
    .click();
});
