import { openAuthSessionAsync } from 'expo-web-browser';

import { settings } from '../settings/settings';
import { googleRequest } from './googleRequest';

/** The deep link to which the return page redirects with Google's answer. */
const returnAddress = 'velora://google-return';

/** Lets the user pick a Google account in the system's browser sheet. Undefined when they close it. */
export async function pickGoogleAccount(): Promise<string | undefined> {
  const { address, readAnswer } = googleRequest(settings.google.returnPage);
  const result = await openAuthSessionAsync(address, returnAddress);
  if (result.type !== 'success') return undefined;
  return readAnswer(result.url.split('#')[1] ?? '');
}
