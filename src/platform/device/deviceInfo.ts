import { Platform } from 'react-native';

import { appVersion, buildVersion, configuredVersion } from './appVersion';
import { device } from './device';
import { deviceLocale } from '../locale/deviceLocale';
import { storage } from '../storage/storage';

/** The platform's name as the server's records know it; they have none for browsers. */
export const os = Platform.OS === 'ios' ? 'ios' : 'android';

/** Read once: nothing of it changes while the app runs. */
export const deviceInfo = {
  brand: device.brand,
  manufacturer: device.manufacturer,
  systemVersion: device.osVersion,
  model_official: device.modelId,
  deviceName: device.name,
  api: device.platformApiLevel,
  deviceYearClass: device.yearClass,
  version: device.osVersion,
  osVersion: device.osVersion,
  appVersion,
  buildVersion,
  os,
  model: device.modelName,
  platformApiLevel: device.platformApiLevel,
  osBuildId: device.osBuildId,
  /** Lazy: the browser takes long to tell its locale for the first time, and the first screen doesn't need it. */
  get locale() {
    return deviceLocale();
  },
  currentAppVersion: configuredVersion,
  registrationAppVersion: storage.getString('app.version'),
  fromNewVersion: storage.getString('app.version') === configuredVersion,
};
