import { openStore } from '../storage/openStore';
import { storageKey } from '../storage/storageKey';

/** The signed-in account's tokens on phones: apart from the app's own store, which logout clears. */
export const sessionStore = openStore('velora-account', storageKey());
