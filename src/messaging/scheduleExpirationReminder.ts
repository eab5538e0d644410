import { t } from '@/language/t';
import { notifications } from '@/platform/notifications/notifications';
import { showActionError, showSuccess } from '@/server-access/toasts/toasts';

import { checkPermissionsBeforeScheduling } from './notificationPermission';
import { expiryReminderType, expiryTexts, type ExpiringProduct } from './expiryTexts';
import { writeReminder } from './reminderTexts';
import { words } from './words';

/**
 * Schedules a reminder, at a time in milliseconds since the epoch, for a product that expires `n` days later. Gives the
 * notification's id; null when it was refused, undefined when notifications aren't allowed.
 */
export async function scheduleExpirationReminder(
  timestamp: number,
  n: number,
  product: ExpiringProduct,
): Promise<string | null | undefined> {
  if (!(await checkPermissionsBeforeScheduling())) return undefined;
  const date = { at: timestamp };
  const params = { screen: 'List', params: { listName: 'shelf', fromNotification: product.id } };
  const payload = { stack: 'ProductListsStack', params };
  const data = { timestamp, product, n, date, type: expiryReminderType, payload };
  try {
    const notification = await notifications.schedule(writeReminder(expiryTexts(n, product), data), date);
    showSuccess();
    return notification;
  } catch (error) {
    console.warn('The reminder was refused:', error);
    showActionError(t(words.notSet));
    return null;
  }
}
