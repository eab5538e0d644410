import { readStoredObject, useStoredObject } from '@/platform/storage/storedValues';
import { storage } from '@/platform/storage/storage';

const key = 'missingShelfProducts';

/** Products of a photographed shelf that the catalogue lacks; home asks for them. */
export const useMissingProducts = () => useStoredObject<string[]>(key);

/** Removes one of the missing products, after the user has submitted it. */
export function takeOffMissing(): void {
  const missing = readStoredObject(key);
  const rest = Array.isArray(missing) ? missing.slice(1) : [];
  if (rest.length > 0) storage.set(key, JSON.stringify(rest));
  else storage.remove(key);
}
