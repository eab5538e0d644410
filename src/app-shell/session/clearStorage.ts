import { storage } from '@/platform/storage/storage';

/** One by one, because whoever follows an entry isn't told when all go at once. */
export function clearStorage(except: readonly string[] = []) {
  for (const key of storage.getAllKeys()) {
    if (!except.includes(key)) storage.remove(key);
  }
}
