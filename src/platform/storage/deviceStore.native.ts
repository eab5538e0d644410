import { createMMKV } from 'react-native-mmkv';

import type { DeviceStore } from './openStore';

export const openDeviceStore = (id: string, encryptionKey?: string): DeviceStore =>
  createMMKV({ id, encryptionKey });

/** Does nothing: on a phone the app has no other window that could change the storage. */
export function onForeignChange(): void {}
