import { showAlert } from '@/design-system/overlays/showAlert';
import { cloudIdToken, currentCloudUser } from '@/platform/cloud/auth';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { authStrapi } from '@/server-access/endpoints/authStrapi';

import { t } from '@/language/t';
import { storedAccountIds } from '../storedAccountIds';
import { isSignedIn, keepSession } from './exchangeSession';

/** Who knows by now that it fails: each refused request tries again. */
let toldUser: string | undefined;

/** Trades the cloud's ID token for a new server token, when the server refuses the old one. Never rejects. */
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
    // Who waits for the token needn't wait for the user's record, which sends requests with that token itself.
    if (isSignedIn(user)) inBackground(keepSession(user, data), 'Cannot keep the renewed session');
  } catch (error) {
    console.log('Reauthentication error:', error);
    if (!isSignedIn(user) || toldUser === user.uid) return;
    toldUser = user.uid;
    showAlert(t('offlineError'));
  }
}
