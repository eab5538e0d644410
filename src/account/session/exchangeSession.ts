import { cloudIdToken, currentCloudUser, type CloudUser } from '@/platform/cloud/auth';
import { storage } from '@/platform/storage/storage';
import { authStrapi, type ServerAuthResult } from '@/server-access/endpoints/authStrapi';
import type { HttpAnswer } from '@/server-access/httpClient';
import { os } from '@/platform/device/deviceInfo';
import { fetchPublicIP } from '@/server-access/outside-services/fetchPublicIP';

import { storedAccountIds } from '../storedAccountIds';
import { userDetails } from '../userDetails';

export type SessionAnswer = HttpAnswer<ServerAuthResult | undefined>;

/** Signs the cloud's user in to the content server and stores its answer; null if the user has signed out meanwhile. */
export async function exchangeSession(user: CloudUser, language: string): Promise<SessionAnswer | null> {
  const [idToken, ip_address] = await Promise.all([cloudIdToken(), fetchPublicIP()]);
  if (!idToken || !isSignedIn(user)) return null;
  const ids = storedAccountIds(user.uid);
  const answer = await authStrapi(idToken, { ...user, language, os, ...ids, ip_address });
  if (!isSignedIn(user)) return null;
  if (answer.data) await keepSession(user, answer.data);
  return answer;
}

/** Stores the user's server token for all further requests, and completes the record that the first screen reads. */
export async function keepSession(user: CloudUser, session: ServerAuthResult): Promise<void> {
  if (session.jwt) storage.set('jwt', session.jwt);
  storage.set('uid', user.uid);
  const { creationTime, lastSignInTime } = user.metadata;
  if (lastSignInTime) {
    const metadata = { creationTime: isoTime(creationTime), lastSignInTime: isoTime(lastSignInTime) };
    storage.set('firebase_metadata', JSON.stringify(metadata));
  }
  storage.set('user_id', session.userId);
  const profileId = session.userData?.user_details?.id;
  if (profileId) storage.set('user_details_id', profileId);

  try {
    await userDetails.getState().setUser({ ...user, ...session });
  } catch (error) {
    console.warn('Cannot set the signed-in user:', error);
  }
}

export const isSignedIn = (user: CloudUser) => currentCloudUser()?.uid === user.uid;

function isoTime(time: string | undefined): string | undefined {
  return time && new Date(time).toISOString();
}
