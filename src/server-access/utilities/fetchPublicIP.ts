import { settings } from '@/platform/settings/settings';

import { sendRequest } from '../httpClient';

/** Null when the lookup service doesn't answer soon: a sign-in waits for this. */
export async function fetchPublicIP(): Promise<string | null> {
  try {
    const url = `${settings.publicIPLookup}?format=json`;
    const { data } = await sendRequest<{ ip?: string } | undefined>({ url, timeout: 3000 });
    return data?.ip ?? null;
  } catch (error) {
    console.log('Error fetching public IP:', error);
    return null;
  }
}
