import { settings } from '@/platform/settings/settings';

/** Whether a picture lies on the app's own server, which may be one without https. */
export const isOwnPicture = (address: string) => address.startsWith(`${settings.serverURL}/`);
