import { t } from '@/language/t';
import { deleteOneNotification } from '@/platform/notifications/deleteOneNotification';
import { storage } from '@/platform/storage/storage';
import { ownWords } from '@/server-access/shownReason';
import { showActionError } from '@/server-access/toasts/toasts';
import { words } from './words';

/** Takes a notification back with its records; the key of one is given without "notifications." before it. */
export async function cancelNotification(id: string, storageKey: string): Promise<boolean> {
  if (!id || !storageKey) {
    console.warn('Invalid notification ID or storage key');
    return false;
  }
  try {
    await deleteOneNotification(id, `notifications.${storageKey}`);
    storage.remove(`notifications.${id}`);
    return true;
  } catch (error) {
    showActionError(t(words.notCancelled, { reason: ownWords(error) }));
    return false;
  }
}
