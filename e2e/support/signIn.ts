import type { Page } from '@playwright/test';

import { walkthroughTours } from '../../src/account/walkthroughTours';
import english from '../../src/ui-texts/en.json';

const password = 'velora-demo';
/** Where the cloud's client library keeps who is signed in. */
const accountKey = 'firebase:authUser:local-cloud-key:[DEFAULT]';

interface SignInOptions {
  /** "new@velora.example" is one who never answered the onboarding. */
  email?: string;
  /** The first screen; the home screen without it. */
  address?: string;
}

/** Opens the app as the seeded account, without the forms: for journeys that are about something else. */
export async function signIn(page: Page, { email = 'demo@velora.example', address }: SignInOptions = {}) {
  const answer = await askAccounts(page, 'signInWithPassword', { email, password });
  await openSignedIn(page, answer, address);
}

let newcomers = 0;

/**
 * Opens the app as somebody who has nothing in it yet and has left the onboarding behind, with the tours of the
 * screens unless `hasTours` says that they are still to come.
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

/** From the questions that greet a new account straight to the home screen. */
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

/** From the first screen to one of the forms for an address and a password. */
export async function openForm(page: Page, name: 'Login' | 'Register') {
  await page.goto('/');
  await page.getByRole('button', { name: 'Skip the introduction' }).click();
  await page.getByRole('button', { name: 'Continue with Email' }).click();
  await page.getByRole('button', { name }).click();
  await page.getByRole('heading', { name }).waitFor();
}

/** Signs in as a person does, from the first screen on. */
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

/** The same account, as another phone knows it. */
export async function takeAccountTo(other: Page, page: Page) {
  const account = await page.evaluate((name) => localStorage.getItem(name), accountKey);
  await other.goto('/favicon.svg');
  await other.evaluate(([name, text]) => localStorage.setItem(name!, text!), [accountKey, account]);
}

/** Leaves the account in the browser's storage as the cloud's client library does. */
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

/** The server has let the person in, and a screen stands. */
async function untilSignedIn(page: Page) {
  await page.waitForFunction(() => localStorage.getItem('velora\\jwt'));
  await page.getByRole('tab').or(page.getByRole('heading')).first().waitFor();
}
