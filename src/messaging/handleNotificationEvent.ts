import { t } from '@/language/t';
import { showAlert } from '@/design-system/overlays/showAlert';
import type { LocalNotification, NotificationEvent } from '@/platform/notifications/notificationEvents';
import { notificationKey } from '@/platform/notifications/notificationKey';
import { notifications } from '@/platform/notifications/notifications';
import { settings } from '@/platform/settings/settings';
import { storage } from '@/platform/storage/storage';
import { sendNotificationLog } from '@/server-access/serverLogs';

import { followNotification, followPayload } from './followNotification';

function unpack(notification: LocalNotification): LocalNotification {
  const embedded = notification.data?.[settings.embeddedNotification];
  if (typeof embedded !== 'string') return notification;
  try {
    const { title, body, data } = JSON.parse(embedded) as Partial<LocalNotification>;
    return {
      ...notification,
      title: title || notification.title,
      body: body || notification.body,
      data: { ...notification.data, ...data },
    };
  } catch (error) {
    console.log(error);
    return notification;
  }
}

async function deliver(received: LocalNotification, foreground: boolean): Promise<void> {
  const { id, title, body, data } = unpack(received);
  storage.set(notificationKey(id), JSON.stringify({ title, body, ...data, id }));
  await notifications.raiseBadge();
  if (foreground) showAlert(title || t('controls.messages.newMessage'), body);
}

async function press({ id, data = {}, isPush }: LocalNotification): Promise<void> {
  await notifications.setBadge(0);
  storage.remove(notificationKey(id));
  void sendNotificationLog({ content: data, notificationIdentifier: id, type: 'click', source: 'outside' });
  // Push messages may name a screen without having a type.
  if (isPush && !data.type) followPayload(data.payload);
  else await followNotification(data);
}

/** Keeps the badge and the notification centre's records, and leads a press to its screen. Never rejects. */
export async function handleNotificationEvent(
  { type, detail: { notification } }: NotificationEvent,
  foreground: boolean,
): Promise<void> {
  try {
    if (type === 'delivered') await deliver(notification, foreground);
    if (type === 'pressed') await press(notification);
    if (type !== 'dismissed') return;
    storage.set('showBadge', true);
    await notifications.raiseBadge();
  } catch (error) {
    console.log(`Error handling ${type.toUpperCase()} event:`, error);
  }
}
