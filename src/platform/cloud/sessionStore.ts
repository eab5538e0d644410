import { createMMKV } from 'react-native-mmkv';

import { storageKey } from '../storage/storageKey';

/** The signed-in account's tokens on phones: apart from the app's own store, which logout clears. */
export const sessionStore = createMMKV({ id: 'velora-account', encryptionKey: storageKey() });
