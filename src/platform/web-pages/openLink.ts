import { settings } from '../settings/settings';
import { openAddress } from './openAddress';

/** Opens an address outside the app; nothing happens when the system can't. */
export async function openLink(address: string = settings.website, addSource = false): Promise<void> {
  const source = `${address.includes('?') ? '&' : '?'}utm_source=velora`;
  try {
    await openAddress(addSource ? address + source : address);
  } catch (error) {
    console.error(error);
  }
}
