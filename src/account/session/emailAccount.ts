import {
  changeCloudEmail,
  cloudErrorCode,
  createCloudAccount,
  currentCloudUser,
  sendPasswordReset,
  setCloudLanguage,
  signInWithEmail,
} from '@/platform/cloud/auth';

import { i18n } from '@/language/i18n';
import { messageOf } from '@/server-access/shownReason';

import { words } from '../words';

/** The outcome of a sign-in: undefined after a success, else an `error`, which is a text key or a whole message. */
export type AuthOutcome = { error: string } | undefined;

const errorTexts: Record<string, string> = {
  'auth/email-already-in-use': 'registration.errors.inUse',
  'auth/user-not-found': 'registration.errors.noUser',
  'auth/wrong-password': 'registration.errors.wrongPass',
  // The cloud doesn't say whether the password is wrong or the address unknown.
  'auth/invalid-credential': words.wrongSignIn,
  'auth/user-disabled': words.disabled,
  'auth/too-many-requests': 'registration.errors.tooMany',
  'auth/invalid-email': 'registration.emailValid',
  'auth/weak-password': 'registration.passwordLabel',
  'auth/network-request-failed': 'offlineError',
};

export const loginWithEmail = (email: string, password: string): Promise<AuthOutcome> =>
  outcome(() => signInWithEmail(email, password));

export const registerWithEmail = (email: string, password: string): Promise<AuthOutcome> =>
  outcome(() => createCloudAccount(email, password));

export const passwordReset = (email: string): Promise<AuthOutcome> => outcome(() => sendPasswordReset(email));

/** Changes the e-mail address. Returns the cloud's refusal; only throws when nobody is signed in. */
export async function changeEmail(email: string): Promise<unknown> {
  if (!currentCloudUser()) throw new Error('No user logged in');
  try {
    await speakLanguageOfUser();
    await changeCloudEmail(email);
    return undefined;
  } catch (error) {
    return error;
  }
}

async function outcome(call: () => Promise<void>): Promise<AuthOutcome> {
  try {
    await speakLanguageOfUser();
    await call();
    return undefined;
  } catch (error) {
    const text = errorTexts[cloudErrorCode(error) ?? ''];
    return { error: text ?? messageOf(error) };
  }
}

/** The cloud's e-mails come in the language of the app. */
async function speakLanguageOfUser() {
  await setCloudLanguage(i18n.getState().language);
}
