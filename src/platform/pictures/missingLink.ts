import { settings } from '../settings/settings';

/** Shown where a product has no picture. */
export const missingLink = `${settings.serverURL}/pictures/missing.svg`;
