import assert from 'node:assert/strict';

import type { Page } from '@playwright/test';

import { checkAccessibility } from './support/checkAccessibility';
import { eventually } from './support/eventually';
import { journey } from './support/journey';
import { openSearch } from './support/openSearch';
import { logOut, openForm, signIn, signInWithForm, skipOnboarding } from './support/signIn';

const button = (page: Page, name: string) => page.getByRole('button', { name });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

const stored = (page: Page): Promise<Record<string, string>> => page.evaluate(() => ({ ...localStorage }));

journey(
  'somebody registers, is still in after a restart, and leaves nothing behind',
  async ({ page, server }) => {
    await openForm(page, 'Register');
    await button(page, 'Register').click();
    await page.getByText('Enter a valid email').waitFor();
    await page.getByText('Password is a required field').waitFor();
    await checkAccessibility(page);

    await field(page, 'Email').fill('ada@velora.example');
    await field(page, 'Enter password').fill('first-secret');
    await field(page, 'Confirm password').fill('first-secret');
    await button(page, 'Register').click();
    await skipOnboarding(page);

    await server.restart();
    await page.reload();
    await page.getByRole('tab', { name: 'Home' }).waitFor();

    await logOut(page);
    const left = Object.entries(await stored(page)).filter(([name]) => /^(velora\\|firebase)/.test(name));
    assert.deepEqual(left, [['velora\\jwt', '']]);
  },
);

journey('a refusal is told in words, and nothing typed is lost', async ({ page, server }) => {
  await openForm(page, 'Login');
  await field(page, 'Email').fill('demo@velora.example');
  // The return key moves the focus to the next empty field.
  await page.keyboard.press('Enter');
  await page.keyboard.type('not-the-one');
  await button(page, 'Login').click();
  await page.getByText('The password is invalid.').waitFor();
  assert.equal(await field(page, 'Email').inputValue(), 'demo@velora.example');

  await server.refuse({ path: '/identitytoolkit', drop: true });
  await button(page, 'Login').click();
  await page.getByText(/currently offline/).waitFor();
  await server.allowAll();

  await button(page, 'Forgot Password?').click();
  await field(page, 'Email').fill('demo@velora.example');
  await button(page, 'Reset Password').click();
  await button(page, 'Continue with Email').waitFor();
  const mails = await (await fetch(`${server.address}/outbox`)).text();
  assert.match(mails, /demo@velora\.example/);
});

journey('Google lets somebody in, and closing its window changes nothing', async ({ page }) => {
  await page.goto('/');
  await button(page, 'Skip the introduction').click();
  const open = async () => {
    const picker = page.waitForEvent('popup');
    await button(page, 'Continue with Google').click();
    return picker;
  };
  await (await open()).close();
  // The app ignores a second press that comes at once, as part of a double tap.
  await page.waitForTimeout(150);
  const picker = await open();
  await picker.getByRole('textbox', { name: 'E-mail' }).fill('grace@velora.example');
  await picker.getByRole('button', { name: 'Use another account' }).click();
  await skipOnboarding(page);
});

journey(
  'who is signed in meets no sign-in screen again, neither by going back nor in an outage',
  async ({ page, server }) => {
    await page.goto('/favicon.svg');
    await signInWithForm(page);
    await page.getByRole('tab', { name: 'Home' }).waitFor();
    await page.evaluate(() => history.back());
    await page.waitForURL('**/favicon.svg');

    // The app doesn't repeat a sign-in by itself that was answered with 404.
    await server.refuse({ path: '/api/firebase/auth', status: 404 });
    await page.goto('/');
    await page.getByRole('heading', { name: 'Oops' }).waitFor();
    await button(page, 'Reconnect').click();
    await button(page, 'Skip the introduction').waitFor();
    await page.reload();
    await page.getByRole('heading', { name: 'Oops' }).waitFor();
  },
);

journey(
  'the message to everybody lets a newcomer answer the questions first, and comes once',
  async ({ page, server }) => {
    await server.allowAll();
    await page.clock.install();
    const message = () => page.waitForResponse(/global-messages/);
    const first = message();
    await signIn(page, { email: 'new@velora.example' });
    await first;
    await page.getByRole('heading', { name: 'Welcome! How should we call you?' }).waitFor();
    await page.clock.fastForward(70_000);
    const news = page.getByRole('button', { name: 'OK', exact: true });
    assert.equal(await news.count(), 0);
    await skipOnboarding(page);
    await page.clock.fastForward(5000);
    await news.click();

    const again = message();
    await page.reload();
    await again;
    await page.getByRole('tab', { name: 'Home' }).waitFor();
    await page.clock.fastForward(70_000);
    assert.equal(await news.count(), 0);
  },
);

journey('the server goes and comes back while the app is open', async ({ page, server }) => {
  await server.allowAll();
  await page.clock.install();
  const message = page.waitForResponse(/global-messages/);
  await signIn(page);
  await message;
  // The server's message to all users comes after a minute, but not on top of a screen that the user has opened.
  await page.getByRole('tab', { name: 'Search' }).click();
  await button(page, 'Oily Skin Balance').click();
  await page.clock.fastForward(70_000);
  const news = page.getByRole('button', { name: 'OK', exact: true });
  assert.equal(await news.count(), 0);
  await page.getByRole('button', { name: 'Go back' }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  // The app pings its server regularly. A single failed ping doesn't show the error screen.
  await server.refuse({ path: '/api/ping', status: 503, times: 1 });
  await server.forgetRequests();
  await page.clock.fastForward(30_000);
  await eventually(async () => assert.ok((await server.requests('/api/ping')).length > 1));
  assert.equal(await page.getByRole('heading', { name: 'Oops' }).count(), 0);
  await server.stop();
  await page.clock.fastForward(91_000);
  await page.getByRole('heading', { name: 'Oops' }).waitFor();
  await checkAccessibility(page);
  await button(page, 'Reconnect').click();
  await page.getByRole('heading', { name: 'Oops' }).waitFor();
  await server.start();
  await page.clock.fastForward(11_000);
  await page.getByRole('heading', { name: 'Oops' }).waitFor({ state: 'detached' });
  await page.getByRole('tab', { name: 'Home' }).waitFor();
});

/** Opens a list of products, which works without a valid session, because it comes from the search server. */
async function openCollection(page: Page) {
  await page.getByRole('tab', { name: 'Search' }).click();
  await button(page, 'Oily Skin Balance').click();
}

journey('a token that expired while the app was open is renewed once, unseen', async ({ page, server }) => {
  await signIn(page);
  await openCollection(page);
  await page.getByText('%').filter({ visible: true }).first().waitFor();
  await page.evaluate(() => localStorage.setItem('velora\\jwt', 'expired'));
  const renewal = page.waitForResponse(/api\/firebase\/auth/);
  await page.getByText('%').filter({ visible: true }).first().click();
  await renewal;
  await page.getByText('Skin Compatibility').waitFor();
  const exchanges = await server.requests('/api/firebase/auth');
  assert.equal(exchanges.length, 2, 'one for the sign-in, one for the new token');
  assert.equal(await button(page, 'Try again').count(), 0);
  assert.equal(await page.getByRole('alert').count(), 0);
});

journey('a new password signs the other phones out', async ({ page }) => {
  // Waits for the last request of the app's start, so that none is on its way when the password changes.
  const atRest = page.waitForResponse(/api\/app-version/);
  await signIn(page);
  await atRest;
  await page.waitForLoadState('networkidle');
  const account = async (operation: string, data: object) => {
    const answer = await page.request.post(`/identitytoolkit.googleapis.com/v1/accounts:${operation}`, {
      data,
    });
    return answer.json();
  };
  const demo = { email: 'demo@velora.example', password: 'velora-demo' };
  const { idToken } = await account('signInWithPassword', demo);
  await account('update', { idToken, password: 'another-one' });

  await openCollection(page);
  await button(page, 'Skip the introduction').waitFor();
  assert.equal(await page.getByRole('alertdialog').count(), 0);
});

journey('who signs in next on the same phone gets nothing of the one before', async ({ page, server }) => {
  await signInWithForm(page);
  await openSearch(page);
  await page.getByText(/results$/).waitFor();
  const token = (await stored(page))['velora\\jwt'];
  assert.ok(token);
  await logOut(page);

  await server.forgetRequests();
  await signInWithForm(page, 'new@velora.example');
  await skipOnboarding(page);
  await page.getByRole('tab', { name: 'Search' }).click();
  // The new user gets the tours, although another user has seen them on this phone.
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).first().click();
  await openSearch(page);
  await page.getByText(/results$/).waitFor();
  const requests = JSON.stringify(await server.requests());
  assert.match(requests, /new-user/);
  assert.doesNotMatch(requests, /demo-user|demo@velora/);
  assert.ok(!requests.includes(token));
});
