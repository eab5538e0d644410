import * as SecureStore from 'expo-secure-store';

const entry = 'velora.storage-key';

/** Made once per installation and kept in the system's key store. */
export function storageKey(): string | undefined {
  const known = SecureStore.getItem(entry);
  if (known) return known;
  const bytes = crypto.getRandomValues(new Uint8Array(12));
  const made = btoa(String.fromCharCode(...bytes));
  SecureStore.setItem(entry, made);
  return made;
}
