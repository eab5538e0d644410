import { useSyncExternalStore } from 'react';

import { notificationKey } from '@/platform/notifications/notificationKey';
import { storage } from '@/platform/storage/storage';
import { readStoredObject } from '@/platform/storage/storedValues';

interface Content {
  title?: string;
  body?: string;
  /** Milliseconds since the epoch. */
  timestamp?: number;
  trigger?: { timestamp?: number };
}

interface StoredNotification extends Content {
  id?: string;
  frequency?: string;
  payload?: unknown;
  /** Some notifications have their content one level deeper, in one of these fields. */
  notification?: Content;
  data?: Content;
}

export interface DeliveredNotification {
  id: string;
  title: string;
  body?: string;
  time: number;
  payload?: unknown;
  /** The storage keys of the notification's records. */
  keys: readonly string[];
}

const isAboutNotifications = (key: string) => key.includes('notifications');

function readDelivered(key: string): DeliveredNotification[] {
  const stored = readStoredObject<StoredNotification>(key);
  // Records without a time, or with a later one, belong to reminders that haven't been delivered yet.
  if (!stored?.timestamp || stored.timestamp > Date.now()) return [];
  const { title = stored.title, body, trigger, timestamp } = stored.notification ?? stored.data ?? stored;
  const record = notificationKey(String(stored.id));
  return [
    {
      id: stored.id ?? key,
      title: title ?? '',
      body,
      time: trigger?.timestamp ?? timestamp ?? stored.timestamp,
      payload: stored.payload,
      keys: stored.frequency === 'once' ? [record, key] : [record],
    },
  ];
}

let known: readonly DeliveredNotification[] | undefined;
storage.onChange((key) => {
  if (isAboutNotifications(key)) known = undefined;
});

const deliveredNotifications = () =>
  (known ??= storage
    .getAllKeys()
    .filter(isAboutNotifications)
    .flatMap(readDelivered)
    .sort((one, other) => one.time - other.time));

/** The notifications that have reached this device and weren't pressed yet, the oldest first. */
export const useGetDeliveredNotifications = () =>
  useSyncExternalStore(storage.onChange, deliveredNotifications);

export const forgetDelivered = ({ keys }: DeliveredNotification): void => keys.forEach(storage.remove);
