import { t } from '@/language/t';
import { notifications } from '@/platform/notifications/notifications';
import { showActionError, showSuccess } from '@/server-access/toasts/toasts';

import { checkPermissionsBeforeScheduling } from './notificationPermission';
import { writeReminder } from './reminderTexts';
import { words } from './words';

interface ExpiringProduct {
  /** Of the saved product. */
  id: number;
  name?: string | null;
  brand?: string | null;
}

/**
 * Reminds at a time, in milliseconds since the epoch, of a product that expires `n` days later. Gives the id of
 * the notification; null when it was refused, nothing when the user allows none.
 */
export async function scheduleExpirationReminder(
  timestamp: number,
  n: number,
  product: ExpiringProduct,
): Promise<string | null | undefined> {
  if (!(await checkPermissionsBeforeScheduling())) return undefined;
  const { id, name, brand } = product;
  const date = { at: timestamp };
  const params = { screen: 'List', params: { listName: 'shelf', fromNotification: id } };
  const payload = { stack: 'ProductListsStack', params };
  const data = { timestamp, product, n, date, type: 'expirationReminders', payload };
  const texts = {
    title: 'expiryRemindersSetup.reminderTitle',
    body: 'expiryRemindersSetup.reminderBody',
    values: { n, count: n, name, brand },
  } as const;
  try {
    const notification = await notifications.schedule(writeReminder(texts, data), date);
    showSuccess();
    return notification;
  } catch (error) {
    console.warn('The reminder was refused:', error);
    showActionError(t(words.notSet));
    return null;
  }
}
