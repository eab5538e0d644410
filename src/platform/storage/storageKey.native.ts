import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';

import { randomBytes } from '../random/randomBytes';

const entry = 'velora.storage-key';

/** For what the key stores of some Android phones refuse; an iPhone only refuses while it is locked. */
function orNothing<Value>(work: () => Value): Value | undefined {
  try {
    return work();
  } catch (error) {
    if (Platform.OS === 'ios') throw error;
    console.warn('The key store fails:', error);
    return undefined;
  }
}

const read = () => orNothing(() => SecureStore.getItem(entry)) ?? undefined;

/**
 * Made once per installation and kept in the system's key store. One that can't be read any more is replaced, and the
 * storage begins anew; where none can be kept, it goes without.
 */
export function storageKey(): string | undefined {
  // What fails once may work the next time.
  const known = read() ?? read();
  if (known) return known;
  const made = btoa(String.fromCharCode(...randomBytes(12)));
  orNothing(() => SecureStore.setItem(entry, made));
  return read();
}
