import * as Device from 'expo-device';

export const device: import('./device').Device = {
  isPhysical: Device.isDevice,
  brand: Device.brand,
  manufacturer: Device.manufacturer,
  modelId: Device.modelId,
  modelName: Device.modelName,
  name: Device.deviceName,
  osVersion: Device.osVersion,
  osBuildId: Device.osBuildId,
  platformApiLevel: Device.platformApiLevel,
  yearClass: Device.deviceYearClass,
};
