import { currentCloudUser } from '@/platform/cloud/auth';
import { deleteCloudUser } from '@/platform/cloud/deleteCloudUser';
import { storage } from '@/platform/storage/storage';
import { markAccountDeleted } from '@/server-access/endpoints/account';
import { statusOf } from '@/server-access/httpClient';
import { showPressableTextError } from '@/server-access/toasts/toasts';
import { wait } from '@/platform/clock/durations';
import { t } from '@/language/t';

import { logout } from './logout';

const pausesBetweenTries = [0, 2000, 8000];

/**
 * Deletes the signed-in account with everything of it, here and on the server. The cloud goes first: it may refuse,
 * and from then on nothing can sign the account in again and leave the server a new, empty one. Rejects, with
 * nothing deleted, when the cloud refuses.
 */
export async function deleteUser(): Promise<void> {
  if (!currentCloudUser()) return;
  // Taken along: by the time of a second try the device may have somebody else's.
  const token = storage.getString('jwt') ?? '';
  await deleteCloudUser();
  await logout();
  if (!(await isMarked(token))) showPressableTextError('Error', t('settingspage.deletedInPart'));
}

async function isMarked(token: string): Promise<boolean> {
  for (const [tries, pause] of pausesBetweenTries.entries()) {
    await wait(pause);
    try {
      await markAccountDeleted(token);
      return true;
    } catch (error) {
      console.warn('The server has not deleted the account:', error);
      // A refusal after a lost answer: the token went with the account.
      if (statusOf(error) === 401) return tries > 0;
    }
  }
  return false;
}
