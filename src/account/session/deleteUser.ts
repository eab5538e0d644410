import { t } from '@/language/t';
import { cloudRefreshToken, currentCloudUser } from '@/platform/cloud/auth';
import { deleteCloudUser } from '@/platform/cloud/deleteCloudUser';
import { storage } from '@/platform/storage/storage';
import { showPressableTextError } from '@/server-access/toasts/toasts';

import { eraseDeletedAccounts, keepDeletedAccount } from './eraseDeletedAccounts';
import { logout } from './logout';

/**
 * Deletes the signed-in account with everything of it, here and on the server. The cloud goes first: it may refuse,
 * and from then on nothing can sign the account in again and leave the server a new, empty one. Rejects, with
 * nothing deleted, when the cloud refuses.
 */
export async function deleteUser(): Promise<void> {
  if (!currentCloudUser()) return;
  const token = storage.getString('jwt') ?? '';
  keepDeletedAccount(token, cloudRefreshToken());
  try {
    await deleteCloudUser();
  } catch (error) {
    // Perhaps only the answer was lost: then the account is gone, and nobody can sign in to delete the server's data.
    void eraseDeletedAccounts();
    throw error;
  }
  keepDeletedAccount(token);
  await logout();
  if (!(await eraseDeletedAccounts())) showPressableTextError('Error', t('settingspage.deletedInPart'));
}
