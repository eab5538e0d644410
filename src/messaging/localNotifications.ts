import { t } from '@/language/t';
import { deleteOneNotification } from '@/platform/notifications/deleteOneNotification';
import { notifications } from '@/platform/notifications/notifications';
import { notificationKey } from '@/platform/notifications/notificationKey';
import { storage } from '@/platform/storage/storage';
import { readStoredObject } from '@/platform/storage/storedValues';
import { messageOf } from '@/server-access/shownReason';
import { showActionError } from '@/server-access/toasts/toasts';

import { firstDelivery, type DeliveryTime } from './firstDelivery';
import { writeReminder, type ReminderTexts } from './reminderTexts';
import { words } from './words';

export interface NotificationRequest extends DeliveryTime {
  notification_data: ReminderTexts & {
    /** The data that says where a press on the notification leads. */
    action_data?: Record<string, unknown>;
  };
  /** The name of the notification's record; by default its id. */
  storageName?: string;
}

/** Gives the new notification's id, or null after telling the user why there is none. */
export async function scheduleNotification(request: NotificationRequest): Promise<string | null> {
  const { notification_data, storageName, timeOfDay, onDate, frequency = 'once' } = request;
  const { action_data, ...texts } = notification_data;
  try {
    const at = firstDelivery(request).getTime();
    const repeat = frequency === 'once' ? undefined : frequency;
    const content = writeReminder(texts, { ...action_data, timestamp: at });
    const id = await notifications.schedule(content, { at, repeat });
    const keep = (name: string, record: object) =>
      storage.set(notificationKey(name), JSON.stringify({ ...record, id }));
    if (storageName) keep(storageName, { timeOfDay, onDate, frequency });
    if (!storageName || !repeat) keep(id, { title: content.title, body: content.body, ...action_data });
    return id;
  } catch (error) {
    console.warn('Error scheduling notification:', error);
    showActionError(messageOf(error, t(words.notSet)));
    return null;
  }
}

/** Replaces a notification. The old one is cancelled even if the new one can't be scheduled. */
export async function editNotification(id: string, request: NotificationRequest): Promise<string | null> {
  try {
    await deleteOneNotification(id, notificationKey(id));
    if (request.storageName) storage.remove(notificationKey(request.storageName));
    const next = await scheduleNotification(request);
    if (!next) throw new Error('Failed to schedule new notification');
    return next;
  } catch (error) {
    console.warn('Error editing notification:', error);
    showActionError(messageOf(error, t(words.notSet)));
    return null;
  }
}

/** Sets a reminder, and replaces an earlier one of the same name. */
export function setReminder(request: NotificationRequest & { storageName: string }): Promise<string | null> {
  const before = readStoredObject<{ id?: string }>(notificationKey(request.storageName))?.id;
  return before ? editNotification(before, request) : scheduleNotification(request);
}
