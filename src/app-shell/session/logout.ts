import { showAlert } from '@/design-system/kit/showAlert';
import { currentCloudUser, deleteCloudUser, signOutOfCloud } from '@/platform/cloud/auth';
import { push } from '@/platform/push/push';
import { storage } from '@/platform/storage/storage';
import { forgetAccount } from '@/server-access/accountScope';

import { clearStorage } from './clearStorage';

/** Leaves nothing of the user on this device but an empty server token. Never rejects. */
export async function logout(): Promise<void> {
  try {
    await signOutOfCloud();
    forgetAccount();
    clearStorage();
    storage.set('jwt', '');
    // Last, because it can take a while: somebody else may be signing in by then.
    await deletePushToken();
  } catch (error) {
    showAlert(`Logout failed: ${String(error)}`);
  }
}

/** Signs out of the cloud alone. */
export const firstTimeLogout = signOutOfCloud;

/** Deletes the signed-in account and everything of it on this device. */
export async function deleteUser(): Promise<void> {
  if (!currentCloudUser()) return;
  try {
    await deleteCloudUser();
  } catch (error) {
    showAlert(String(error));
  }
  await logout();
}

async function deletePushToken() {
  try {
    await push.deleteToken();
  } catch (error) {
    console.log('Error deleting messaging token:', error);
  }
}
