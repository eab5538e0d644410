import { dayOf } from '@/platform/clock/calendarDays';
import { localDate } from '@/platform/clock/dayClock';
import type { LocalNotification } from '@/platform/notifications/notificationEvents';

import { writeReminder, type ReminderTexts } from './reminderTexts';
import { words } from './words';

export interface ExpiringProduct {
  /** The id of the saved product. */
  id: number;
  name?: string | null;
  brand?: string | null;
}

export const expiryReminderType = 'expirationReminders';

/** The texts of a reminder for a product that expires in `n` days. */
export const expiryTexts = (n: number, { name, brand }: ExpiringProduct): ReminderTexts => ({
  title: 'expiryRemindersSetup.reminderTitle',
  body: n < 0 ? words.hasExpired : 'expiryRemindersSetup.reminderBody',
  values: { n, count: n, name, brand },
});

/** Updates the days in an expiry reminder. Browsers only show it when the app is opened, maybe days after its time. */
export function writtenToday(notification: LocalNotification, due: number): LocalNotification {
  const { type, n, product } = notification.data ?? {};
  if (type !== expiryReminderType) return notification;
  const daysLate = dayOf(localDate()) - dayOf(localDate(due));
  const texts = expiryTexts(Number(n) - daysLate, product as ExpiringProduct);
  return { ...notification, ...writeReminder(texts, notification.data) };
}
