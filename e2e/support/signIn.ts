import type { Page } from '@playwright/test';

import { walkthroughTours } from '../../src/account/walkthroughTours';
import english from '../../src/ui-texts/en.json';

const password = 'velora-demo';
/** The storage key under which the cloud's client library keeps the signed-in account. */
const accountKey = 'firebase:authUser:local-cloud-key:[DEFAULT]';

interface SignInOptions {
  /** The demo account by default; "new@velora.example" is an account that hasn't done the onboarding. */
  email?: string;
  /** The address of the first screen; by default the home screen. */
  address?: string;
}

/** Opens the app as the seeded account, without the forms: for journeys that are about something else. */
export async function signIn(page: Page, { email = 'demo@velora.example', address }: SignInOptions = {}) {
  const answer = await askAccounts(page, 'signInWithPassword', { email, password });
  await openSignedIn(page, answer, address);
}

let newcomers = 0;

/**
 * Opens the app with a new, empty account that has skipped the onboarding. Its screens open without their tours,
 * unless `hasTours` is set.
 */
export async function signInAsNewcomer(page: Page, address?: string, hasTours = false) {
  newcomers += 1;
  const email = `newcomer-${newcomers}@velora.example`;
  const answer = await askAccounts(page, 'signUp', { email, password });
  const request = async (path: string, authorization: string, data: object) => {
    const response = await page.request.post(`/api/${path}`, { headers: { authorization }, data: { data } });
    return response.json();
  };
  const { jwt } = await request('firebase/auth', `token ${answer.idToken}`, {});
  const seen = new Date().toISOString();
  const tours = Object.fromEntries(Object.keys(walkthroughTours).map((tour) => [tour, !hasTours && seen]));
  await request('log-onboardings', `Bearer ${jwt}`, { onboardingSkipped: true, onboarding_progress: tours });
  await openSignedIn(page, answer, address);
}

/** Leaves the questions that greet a new account, and waits for the home screen. */
export async function skipOnboarding(page: Page) {
  await page.getByRole('heading', { name: 'Welcome! How should we call you?' }).waitFor();
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'Skip quiz' }).click();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
}

/** Signs out on the settings screen, without loading the app anew. */
export async function logOut(page: Page) {
  await page.evaluate(() => {
    history.pushState(null, '', '/ProfileStack/Settings');
    dispatchEvent(new PopStateEvent('popstate'));
  });
  await page.getByRole('button', { name: english.settingspage.logout }).click();
  await page.getByRole('button', { name: 'Skip the introduction' }).waitFor();
}

/** Opens the form for signing in or for registering with an e-mail address and a password. */
export async function openForm(page: Page, name: 'Login' | 'Register') {
  await page.goto('/');
  await page.getByRole('button', { name: 'Skip the introduction' }).click();
  await page.getByRole('button', { name: 'Continue with Email' }).click();
  await page.getByRole('button', { name }).click();
  await page.getByRole('heading', { name }).waitFor();
}

/** Signs in with the form, from the first screen on, as a user does. */
export async function signInWithForm(page: Page, email = 'demo@velora.example') {
  await openForm(page, 'Login');
  await page.getByRole('textbox', { name: 'Email' }).fill(email);
  await page.getByRole('textbox', { name: 'Enter password' }).fill(password);
  await page.getByRole('button', { name: 'Login' }).click();
  await untilSignedIn(page);
}

interface AccountAnswer {
  localId: string;
  email: string;
  idToken: string;
  refreshToken: string;
  expiresIn: string;
}

async function askAccounts(page: Page, operation: string, data: object): Promise<AccountAnswer> {
  const answer = await page.request.post(`/identitytoolkit.googleapis.com/v1/accounts:${operation}`, {
    data,
  });
  if (!answer.ok()) throw new Error(`${operation} answered ${await answer.text()}`);
  return answer.json();
}

/** Signs another phone in to the same account. */
export async function takeAccountTo(other: Page, page: Page) {
  const account = await page.evaluate((name) => localStorage.getItem(name), accountKey);
  await other.goto('/favicon.svg');
  await other.evaluate(([name, text]) => localStorage.setItem(name!, text!), [accountKey, account]);
}

/** Opens the app signed in, by writing the account into the browser's storage as the cloud's client library does. */
async function openSignedIn(page: Page, account: AccountAnswer, address = '/') {
  const { localId, email, idToken, refreshToken, expiresIn } = account;
  const stored = {
    uid: localId,
    email,
    emailVerified: false,
    isAnonymous: false,
    providerData: [],
    stsTokenManager: {
      refreshToken,
      accessToken: idToken,
      expirationTime: Date.now() + Number(expiresIn) * 1000,
    },
    createdAt: String(Date.now()),
    lastLoginAt: String(Date.now()),
    apiKey: 'local-cloud-key',
    appName: '[DEFAULT]',
  };
  // Any page of the app's origin reaches its storage; this one runs none of its code.
  await page.goto('/favicon.svg');
  await page.evaluate(
    ([name, text]) => localStorage.setItem(name!, text!),
    [accountKey, JSON.stringify(stored)],
  );
  await page.goto(address);
  await untilSignedIn(page);
}

/** Waits until the server has accepted the sign-in and a screen is shown. */
async function untilSignedIn(page: Page) {
  await page.waitForFunction(() => localStorage.getItem('velora\\jwt'));
  await page.getByRole('tab').or(page.getByRole('heading')).first().waitFor();
}
