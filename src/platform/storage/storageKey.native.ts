import * as SecureStore from 'expo-secure-store';

import { randomBytes } from '../random/randomBytes';

const entry = 'velora.storage-key';

/** Made once per installation and kept in the system's key store. */
export function storageKey(): string | undefined {
  const known = SecureStore.getItem(entry);
  if (known) return known;
  const made = btoa(String.fromCharCode(...randomBytes(12)));
  SecureStore.setItem(entry, made);
  return made;
}
