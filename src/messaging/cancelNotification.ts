import { t } from '@/language/t';
import { deleteOneNotification } from '@/platform/notifications/deleteOneNotification';
import { notificationKey } from '@/platform/notifications/notificationKey';
import { storage } from '@/platform/storage/storage';
import { messageOf } from '@/server-access/shownReason';
import { showActionError } from '@/server-access/toasts/toasts';
import { words } from './words';

/** Cancels a notification and removes its records, one under its id and one under the name of its reminder. */
export async function cancelNotification(id: string, storageKey: string): Promise<boolean> {
  if (!id || !storageKey) {
    console.warn('Invalid notification ID or storage key');
    return false;
  }
  try {
    await deleteOneNotification(id, notificationKey(storageKey));
    storage.remove(notificationKey(id));
    return true;
  } catch (error) {
    showActionError(t(words.notCancelled, { reason: messageOf(error) }));
    return false;
  }
}
