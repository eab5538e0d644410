import { deleteOneNotification } from '@/platform/notifications/deleteOneNotification';
import { notifications } from '@/platform/notifications/notifications';
import { storage } from '@/platform/storage/storage';
import { showActionError } from '@/server-access/toasts/toasts';

import { firstDelivery, type DeliveryTime } from './firstDelivery';

export interface NotificationRequest extends DeliveryTime {
  notification_data: {
    title: string;
    body: string;
    imageUrl?: string;
    /** Where a press leads. */
    action_data?: Record<string, unknown>;
  };
  /** The name of its record; without one the record has the notification's id. */
  storageName?: string;
}

const keyOf = (name: string) => `notifications.${name}`;

/** Gives the new notification's id, or null after telling the user why there is none. */
export async function scheduleNotification(request: NotificationRequest): Promise<string | null> {
  const { notification_data, storageName, timeOfDay, onDate, frequency = 'once' } = request;
  const { title, body, imageUrl, action_data } = notification_data;
  try {
    if (!title || !body) throw new Error('Notification title and body are required');
    const at = firstDelivery(request).getTime();
    const repeat = frequency === 'once' ? undefined : frequency;
    const content = { title, body, imageUrl, data: { ...action_data, timestamp: at } };
    const id = await notifications.schedule(content, { at, repeat });
    const record = repeat && storageName ? { timeOfDay, onDate, frequency } : { title, body, ...action_data };
    storage.set(keyOf(storageName ?? id), JSON.stringify({ ...record, id }));
    return id;
  } catch (error) {
    console.warn('Error scheduling notification:', error);
    showActionError(error instanceof Error ? error.message : 'An unknown error occurred');
    return null;
  }
}

/** Puts a new notification in the place of an old one, which stays when the new one can't be scheduled. */
export async function editNotification(id: string, request: NotificationRequest): Promise<string | null> {
  const next = await scheduleNotification(request);
  if (next) await deleteOneNotification(id, request.storageName ? undefined : keyOf(id));
  return next;
}

/** Tells whether the notification is gone, and with it the record of that name. */
export async function cancelNotification(id: string, storageName: string): Promise<boolean> {
  try {
    await deleteOneNotification(id, keyOf(storageName));
    return true;
  } catch (error) {
    showActionError(
      `Failed to cancel notification: ${error instanceof Error ? error.message : String(error)}`,
    );
    return false;
  }
}

/** Asks for the permission unless it was given or refused before. */
export const simpleNotificationPermission = async (): Promise<boolean> =>
  (await notifications.permission()) > 0 || (await notifications.requestPermission()) > 0;
