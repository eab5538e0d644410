import { expo } from '../../../app.json';

/** The version in the app's own configuration. */
export const configuredVersion: string = expo.version;

/** The installed version; a browser always runs the one that was built. */
export const appVersion = configuredVersion;

export const buildVersion = configuredVersion;
