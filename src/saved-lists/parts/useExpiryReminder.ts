import { useState } from 'react';

import { cancelNotification } from '@/messaging/cancelNotification';
import { scheduleExpirationReminder } from '@/messaging/scheduleExpirationReminder';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { notificationKey } from '@/platform/notifications/notificationKey';
import { storage } from '@/platform/storage/storage';
import { readStoredObject, useStoredObject } from '@/platform/storage/storedValues';
import type { SavedProduct } from '@/server-access/endpoints/savedProducts';
import {
  daysBetween,
  reminderKey,
  reminderName,
  reminderTime,
  type ExpiryReminder,
} from '@/saved-products/expiryReminder';
import { productIds } from '@/saved-products/temporaryIds';

import type { ChangeNotes } from './useEditedProduct';

/** The reminder of a product that expires in so many days: how it stands, and the ways to set and to cancel it. */
export function useExpiryReminder(product: SavedProduct, days: number | null, keep: ChangeNotes) {
  const [record] = useStoredObject<ExpiryReminder>(reminderKey(product.id));
  const [isWorking, setWorking] = useState(false);
  const { reminder, product_details: details } = product;
  const id = record?.id ?? product.reminderId;
  const delivered = id ? readStoredObject<{ n?: number }>(notificationKey(id)) : undefined;
  const fromTime = reminder && days !== null ? daysBetween(reminder, days) : undefined;

  async function schedule(n: number) {
    if (days === null) return;
    const time = reminderTime(days, n);
    // A notification may be pressed weeks later, so it gets the id under which the server knows the product.
    const product_id = await productIds.stored(product.id);
    const reference = { id: product_id, name: details?.name, brand: details?.brand };
    const notification = await scheduleExpirationReminder(time, n, reference);
    if (!notification) return;
    const set: ExpiryReminder = { time, id: notification, n, product_id };
    storage.set(reminderKey(product_id), JSON.stringify(set));
    keep({ reminder: time, reminderId: notification });
  }

  async function cancel() {
    if (id) await cancelNotification(id, reminderName(product.id));
    keep({ reminder: null, reminderId: null });
  }

  /** Ignores further presses while a reminder is being set: there would be several, and only one could be cancelled. */
  function once(work: () => Promise<void>) {
    if (isWorking) return;
    setWorking(true);
    inBackground(
      work().finally(() => setWorking(false)),
      'The reminder stays as it was',
    );
  }

  return {
    isSet: Boolean(id),
    /** How many days before the expiry the reminder comes; undefined when neither this device nor the server knows. */
    daysBefore: record?.n ?? delivered?.n ?? fromTime,
    remind: (n: number) => once(() => schedule(n)),
    cancel: () => once(cancel),
  };
}
