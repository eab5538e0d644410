import { notifications } from '@/platform/notifications/notifications';
import { forgetPictures } from '@/platform/pictures/forgetPictures';
import { storage } from '@/platform/storage/storage';

/** Deletes the last user's data from this device: stored entries at once, reminders and pictures asynchronously. */
export async function clearDevice(except: readonly string[] = []): Promise<void> {
  // One by one, because `clearAll` doesn't notify the listeners of single keys.
  for (const key of storage.getAllKeys()) {
    if (!except.includes(key)) storage.remove(key);
  }
  const rest = [notifications.cancelAll(), notifications.setBadge(0), forgetPictures()];
  for (const outcome of await Promise.allSettled(rest)) {
    if (outcome.status === 'rejected') console.warn('Something of the last user stays:', outcome.reason);
  }
}
