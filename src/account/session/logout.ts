import { t } from '@/language/t';
import { showAlert } from '@/design-system/overlays/showAlert';
import { signOutOfCloud } from '@/platform/cloud/auth';
import { push } from '@/platform/push/push';
import { storage } from '@/platform/storage/storage';
import { forgetAccount } from '@/server-access/accountScope';
import { messageOf } from '@/server-access/shownReason';

import { clearDevice } from './clearDevice';

/** Signs the user out and deletes their data from this device. Never rejects. */
export async function logout(): Promise<void> {
  try {
    await signOutOfCloud();
    forgetAccount();
    const cleared = clearDevice();
    storage.set('jwt', '');
    // The session has ended before this wait, in which the next user may already be signing in.
    await Promise.all([cleared, deletePushToken()]);
  } catch (error) {
    showAlert(t('controls.messages.logoutFailed', { reason: messageOf(error) }));
  }
}

/** Signs out of the cloud alone. */
export const firstTimeLogout = signOutOfCloud;

async function deletePushToken() {
  try {
    await push.deleteToken();
  } catch (error) {
    console.log('Error deleting messaging token:', error);
  }
}
