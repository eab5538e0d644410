import { settings } from '@/platform/settings/settings';

import { sendRequest } from '../httpClient';

let latest: Promise<string | null> | undefined;
let askedAt = 0;

/**
 * The device's public address; null when the lookup service is slow, because a sign-in waits for it. Calls within
 * some seconds, as at the start of the app, share one answer.
 */
export function fetchPublicIP(): Promise<string | null> {
  const now = performance.now();
  if (!latest || now - askedAt > 10_000) {
    latest = lookUp();
    askedAt = now;
  }
  return latest;
}

async function lookUp(): Promise<string | null> {
  try {
    const url = `${settings.publicIPLookup}?format=json`;
    const { data } = await sendRequest<{ ip?: string } | undefined>({ url, timeout: 3000 });
    return data?.ip ?? null;
  } catch (error) {
    console.log('Error fetching public IP:', error);
    return null;
  }
}
