import { openStore } from './openStore';
import { storageKey } from './storageKey';

/**
 * The one key-value store of the app: synchronous, kept across runs until logout clears it. On phones it is
 * encrypted with a key from the system's key store; in the browser it is the origin's own storage.
 */
export const storage = openStore('velora', storageKey());
