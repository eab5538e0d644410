import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';

import { randomBytes } from '../random/randomBytes';

const entry = 'velora.storage-key';

/**
 * Undefined when the key store fails, as on some Android phones. An iPhone's fails only while the phone is locked: then
 * its error is passed on.
 */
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
 * The storage's encryption key, made once per installation. If the system's key store can't read it any more, a new key
 * is made and the storage starts empty; without a key store nothing is encrypted.
 */
export function storageKey(): string | undefined {
  // Reads twice, because key stores sometimes fail once and work the next time.
  const known = read() ?? read();
  if (known) return known;
  const made = btoa(String.fromCharCode(...randomBytes(12)));
  orNothing(() => SecureStore.setItem(entry, made));
  return read();
}
