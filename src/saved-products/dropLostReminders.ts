import { deleteOneNotification } from '@/platform/notifications/deleteOneNotification';
import { readStoredObject } from '@/platform/storage/storedValues';
import { storage } from '@/platform/storage/storage';
import type { SavedProduct } from '@/server-access/endpoints/savedProducts';
import { queryClient } from '@/server-access/queryClient';

import { reminderKey, type ExpiryReminder } from './expiryReminder';
import { savedProductsKey } from './savedCache';

/** Cancels this phone's local reminders for products that were deleted on another phone, which can't do it. */
export async function dropLostReminders(): Promise<void> {
  const products = queryClient.getQueryData<SavedProduct[]>(savedProductsKey);
  // Without loaded products every reminder would look lost.
  if (!products) return;
  const wanted = new Set(products.map(({ id }) => reminderKey(id)));
  for (const key of storage.getAllKeys()) {
    if (!key.startsWith(reminderKey('')) || wanted.has(key)) continue;
    const id = readStoredObject<ExpiryReminder>(key)?.id;
    if (id) await deleteOneNotification(id, key);
  }
}
