import { openStore } from '../storage/openStore';
import type { PendingNotification } from './notificationEvents';

/** Apart from the app's own store, whose keys with "notifications" in their names are records of the app. */
const store = openStore('velora.reminders');

export function pendingNotifications(): PendingNotification[] {
  return store.getAllKeys().flatMap((id) => {
    try {
      return [JSON.parse(store.getString(id) ?? '') as PendingNotification];
    } catch {
      console.warn(`The reminder "${id}" is unreadable and dropped.`);
      store.remove(id);
      return [];
    }
  });
}

export function keepPending(notification: PendingNotification): void {
  store.set(notification.id, JSON.stringify(notification));
}

export function dropPending(id: string): void {
  store.remove(id);
}
