import { t } from '@/language/t';
import { showAlert } from '@/design-system/overlays/showAlert';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { device } from '@/platform/device/device';
import { notifications } from '@/platform/notifications/notifications';
import {
  subscribeToNotificationTopics,
  unSubscribeToNotificationTopics,
} from '@/platform/push/notificationTopics';
import { push } from '@/platform/push/push';
import { storage } from '@/platform/storage/storage';
import { updateMe } from '@/server-access/endpoints/account';

import { simpleNotificationPermission } from './notificationPermission';

const followedTopic = 'push.topic';

/** Subscribes to the topic of announcements in the app's language, and unsubscribes from the others. */
function followAnnouncements(): void {
  if (!push.available) return;
  const topic = `announcements_${storage.getString('app.language') || 'en'}`;
  const before = storage.getString(followedTopic);
  if (before && before !== topic) unSubscribeToNotificationTopics([before]);
  subscribeToNotificationTopics([topic]);
  storage.set(followedTopic, topic);
}

/** Changes the topic after a change of language, but only for users who get announcements. */
export function changeAnnouncementsLanguage(): void {
  if (storage.contains(followedTopic)) followAnnouncements();
}

/** Tells the server how to reach this device; false when it has no address for push messages. */
export async function sendDeviceToken(): Promise<boolean> {
  const deviceToken = await push.token();
  if (deviceToken) inBackground(updateMe({ deviceToken }), 'The server cannot reach this device');
  return Boolean(deviceToken);
}

/** Asks for the permission if it is missing, and gives whether notifications are allowed now. */
export async function registerForPushNotificationsAsync(): Promise<boolean> {
  if (!device.isPhysical) return false;
  const isAllowed = (await notifications.permission()) >= 1 || (await simpleNotificationPermission());
  if (!isAllowed) return false;
  await sendDeviceToken();
  followAnnouncements();
  return true;
}

/** Asks for the permission, and subscribes to announcements in any case: users may allow them later in the settings. */
export async function askPushNotificationsAsync(): Promise<boolean> {
  if (!device.isPhysical) return false;
  const isAllowed = await simpleNotificationPermission();
  try {
    if (isAllowed && push.available && !(await sendDeviceToken()))
      showAlert(t('simpleAlerts.enableNotifications'));
  } catch (error) {
    console.warn('This device gets no push messages:', error);
  }
  followAnnouncements();
  return isAllowed;
}
