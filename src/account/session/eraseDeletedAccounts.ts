import { wait } from '@/platform/clock/durations';
import { isAccountDeleted } from '@/platform/cloud/isAccountDeleted';
import { openStore } from '@/platform/storage/openStore';
import { storageKey } from '@/platform/storage/storageKey';
import { markAccountDeleted } from '@/server-access/endpoints/account';
import { statusOf } from '@/server-access/httpClient';

/**
 * The server tokens of accounts that are gone from the cloud, but not yet from the server. Nobody can sign in to them
 * any more, so they wait here through the logout and the end of the app.
 */
const waiting = openStore('velora.deleted-accounts', storageKey());

const surelyGone = 'true';

/** Stores an account for `eraseDeletedAccounts`. With a `refreshToken`, the cloud is first asked whether it is gone. */
export const keepDeletedAccount = (token: string, refreshToken = surelyGone): unknown =>
  token && waiting.set(token, refreshToken);

const pausesBetweenTries = [0, 2000, 8000];
const minute = 60_000;

/** Has the server delete the data of deleted accounts. Tells after some seconds whether it has; if not, tries go on. */
export async function eraseDeletedAccounts(): Promise<boolean> {
  for (const pause of pausesBetweenTries) {
    if (waiting.getAllKeys().length === 0) return true;
    await wait(pause);
    await Promise.all(waiting.getAllKeys().map(erase));
  }
  if (waiting.getAllKeys().length === 0) return true;
  setTimeout(() => void eraseDeletedAccounts(), minute);
  return false;
}

async function erase(token: string): Promise<void> {
  try {
    // An account that the cloud hasn't deleted stays on the server, too, until the user tries again.
    const refreshToken = waiting.getString(token) ?? '';
    const isGone = refreshToken === surelyGone || (await isAccountDeleted(refreshToken));
    if (isGone) await markAccountDeleted(token);
  } catch (error) {
    console.warn('The server has not deleted the account:', error);
    // A 401 means that the account is gone already, and only the answer to an earlier try was lost.
    if (statusOf(error) !== 401) return;
  }
  waiting.remove(token);
}
