import { createMMKV } from 'react-native-mmkv';

import type { DeviceStore } from './openStore';

export const openDeviceStore = (id: string, encryptionKey?: string): DeviceStore =>
  createMMKV({ id, encryptionKey });

/** An app has one window. */
export function onForeignChange(): void {}
