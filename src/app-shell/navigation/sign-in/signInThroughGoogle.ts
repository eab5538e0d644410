import { words } from '@/account/words';
import { t } from '@/language/t';
import { signInWithGoogle } from '@/platform/cloud/auth';
import { pickGoogleAccount } from '@/platform/cloud/googleAccount';
import { showActionError } from '@/server-access/toasts/toasts';

/** Signs the user in with a Google account; after a refusal or a closed window, the page stays as it was. */
export async function signInThroughGoogle(setBusy: (isBusy: boolean) => void) {
  try {
    const idToken = await pickGoogleAccount();
    if (idToken === undefined) return;
    if (!idToken) {
      showActionError(t(words.noGoogleToken));
      return;
    }
    setBusy(true);
    await signInWithGoogle(idToken);
  } catch (error) {
    console.log('Google sign in error:', error);
    setBusy(false);
  }
}
