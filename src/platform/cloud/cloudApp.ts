import { initializeApp } from 'firebase/app';

import { settings } from '../settings/settings';

const { apiKey, projectId, storageBucket, appId, localTwin } = settings.cloud;

export const cloudApp = initializeApp({ apiKey, projectId, storageBucket, appId });

/** Where the local twin of the cloud answers; undefined when the app talks to a real project. */
export const localTwinAddress = localTwin ? new URL(localTwin) : undefined;

export function portOf(address: URL): number {
  return Number(address.port) || (address.protocol === 'https:' ? 443 : 80);
}
