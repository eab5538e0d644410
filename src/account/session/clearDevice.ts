import { notifications } from '@/platform/notifications/notifications';
import { forgetPictures } from '@/platform/pictures/forgetPictures';
import { storage } from '@/platform/storage/storage';

/** Takes from this device what it holds of the last user: entries at once, reminders and pictures soon after. */
export async function clearDevice(except: readonly string[] = []): Promise<void> {
  // One by one, because whoever follows an entry isn't told when all go at once.
  for (const key of storage.getAllKeys()) {
    if (!except.includes(key)) storage.remove(key);
  }
  const rest = [notifications.cancelAll(), notifications.setBadge(0), forgetPictures()];
  for (const outcome of await Promise.allSettled(rest)) {
    if (outcome.status === 'rejected') console.warn('Something of the last user stays:', outcome.reason);
  }
}
