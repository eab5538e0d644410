import { getRandomBytes } from 'expo-crypto';

/** The phones' JavaScript engine has no `crypto` of its own. */
export const randomBytes = (count: number): Uint8Array => getRandomBytes(count);
