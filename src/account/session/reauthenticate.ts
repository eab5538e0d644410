import { showAlert } from '@/design-system/overlays/showAlert';
import { cloudIdToken, currentCloudUser } from '@/platform/cloud/auth';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { authStrapi } from '@/server-access/endpoints/authStrapi';

import { t } from '@/language/t';
import { storedAccountIds } from '../storedAccountIds';
import { isSignedIn, keepSession } from './exchangeSession';

/** The user who was told of a failed renewal, so that not every refused request shows another toast. */
let toldUser: string | undefined;

/** Exchanges the cloud's ID token for a new server token when the server refuses the old one. Never rejects. */
export async function reauthenticate(): Promise<void> {
  const user = currentCloudUser();
  if (!user) {
    console.log('No authenticated user found');
    return;
  }
  try {
    const idToken = await cloudIdToken(true);
    if (!idToken) return;
    const { data } = await authStrapi(idToken, { ...user, ...storedAccountIds(user.uid) });
    if (!data) throw new Error('No auth data received');
    toldUser = undefined;
    // In the background: updating the user's record sends requests that would wait for this very renewal.
    if (isSignedIn(user)) inBackground(keepSession(user, data), 'Cannot keep the renewed session');
  } catch (error) {
    console.log('Reauthentication error:', error);
    if (!isSignedIn(user) || toldUser === user.uid) return;
    toldUser = user.uid;
    showAlert(t('offlineError'));
  }
}
