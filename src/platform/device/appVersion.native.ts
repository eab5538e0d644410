import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';

import { expo } from '../../../app.json';

export const configuredVersion: string = expo.version;

export const appVersion = nativeApplicationVersion ?? configuredVersion;

export const buildVersion = nativeBuildVersion ?? configuredVersion;
