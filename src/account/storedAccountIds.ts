import { storage } from '@/platform/storage/storage';

/** The server's ids of an account; those that another account left behind are nobody's. */
export function storedAccountIds(uid: string | null): { user_id?: number; user_details_id?: number } {
  if (!uid || storage.getString('uid') !== uid) return {};
  return { user_id: storage.getNumber('user_id'), user_details_id: storage.getNumber('user_details_id') };
}

/** Keeps the ids that aren't known yet. */
export function storeAccountIds(ids: { user_id?: number; user_details_id?: number }) {
  for (const [key, id] of Object.entries(ids)) {
    if (id !== undefined && !storage.contains(key)) storage.set(key, id);
  }
}
