import dayjs from 'dayjs';

import { notificationKey } from '@/platform/notifications/notificationKey';

/** What the device remembers of the reminder of a saved product. */
export interface ExpiryReminder {
  /** When the reminder is shown, in milliseconds since the epoch. */
  time: number;
  /** The id of the notification. */
  id: string;
  /** How many days before the expiry the reminder is shown. */
  n: number;
  product_id: number;
}

export const reminderName = (savedProduct: number | string) => `expirationReminders.${savedProduct}`;
export const reminderKey = (savedProduct: number | string) => notificationKey(reminderName(savedProduct));

const daysBefore = [30, 14, 7, 1];

/** The choices for a reminder when a product expires in so many days: how many days before; 0 is the day itself. */
export const reminderChoices = (days: number): number[] => [...daysBefore.filter((n) => days > n), 0];

const hourOfReminders = 20;

export const reminderTime = (days: number, n: number, now = new Date()): number =>
  dayjs(now)
    .add(days - n, 'day')
    .hour(hourOfReminders)
    .minute(0)
    .valueOf();

/** How many days before the expiry a reminder is shown. Of one that another phone has set, only the time is known. */
export const daysBetween = (reminder: number, days: number, now = new Date()): number =>
  dayjs(now).startOf('day').add(days, 'day').diff(dayjs(reminder).startOf('day'), 'day');
