import { storage } from '@/platform/storage/storage';

/** The server's ids of an account, as stored on this device; none if they belong to another account. */
export function storedAccountIds(uid: string | null): { user_id?: number; user_details_id?: number } {
  if (!uid || storage.getString('uid') !== uid) return {};
  return { user_id: storage.getNumber('user_id'), user_details_id: storage.getNumber('user_details_id') };
}

/** Stores the server's ids of an account, except for those that are stored already. */
export function storeAccountIds(ids: { user_id?: number; user_details_id?: number }) {
  for (const [key, id] of Object.entries(ids)) {
    if (id !== undefined && !storage.contains(key)) storage.set(key, id);
  }
}
