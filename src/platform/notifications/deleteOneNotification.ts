import { notifications } from '@/platform/notifications/notifications';
import { storage } from '@/platform/storage/storage';

/** Takes a local notification back, and the record that the app keeps of it. */
export async function deleteOneNotification(id: string, key?: string): Promise<void> {
  await notifications.cancel(id);
  if (key) storage.remove(key);
}
