import { openStore } from '../storage/openStore';
import { nextDelivery, onWallClock } from './nextDelivery';
import type { PendingNotification } from './notificationEvents';

interface KeptNotification extends PendingNotification {
  /** All deliveries up to this moment are over. */
  doneUntil: number;
}

const day = 24 * 60 * 60 * 1000;

/** Apart from the app's own store, whose keys with "notifications" in their names are records of the app. */
const store = openStore('velora.reminders');

/** The waiting notifications with the time of their next delivery; in the past if the app wasn't open then. */
export function pendingNotifications(): PendingNotification[] {
  return store.getAllKeys().flatMap((id) => {
    try {
      const { doneUntil, ...notification } = JSON.parse(store.getString(id) ?? '') as KeptNotification;
      const { trigger } = notification;
      // `doneUntil` in the future comes from a clock that was wrong, and would suppress all reminders until then.
      const isAhead = doneUntil > Date.now() + day;
      if (isAhead) keepPending(notification);
      const at = nextDelivery(trigger, isAhead ? Date.now() : doneUntil) ?? trigger.at;
      return [{ ...notification, trigger: { ...trigger, at } }];
    } catch {
      console.warn(`The reminder "${id}" is unreadable and dropped.`);
      store.remove(id);
      return [];
    }
  });
}

/** Stores a notification; its deliveries until now count as over. */
export function keepPending({ trigger, ...notification }: PendingNotification): void {
  const kept: KeptNotification = { ...notification, trigger: onWallClock(trigger), doneUntil: Date.now() };
  store.set(notification.id, JSON.stringify(kept));
}

export function dropPending(id: string): void {
  store.remove(id);
}
