import { settings } from '@/platform/settings/settings';

/** A picture of the app's own server, which isn't reached by https on every machine. */
export const isOwnPicture = (address: string) => address.startsWith(`${settings.serverURL}/`);
