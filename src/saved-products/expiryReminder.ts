import dayjs from 'dayjs';

import { notificationKey } from '@/platform/notifications/notificationKey';

/** What the device remembers of the reminder of a saved product. */
export interface ExpiryReminder {
  /** When it comes, in milliseconds since the epoch. */
  time: number;
  /** Of the notification. */
  id: string;
  /** Days before the expiry. */
  n: number;
  product_id: number;
}

export const reminderName = (savedProduct: number | string) => `expirationReminders.${savedProduct}`;
export const reminderKey = (savedProduct: number | string) => notificationKey(reminderName(savedProduct));

const daysBefore = [30, 14, 7, 1];

/** How many days ahead one can be reminded of something that expires in so many days; 0 is the day itself. */
export const reminderChoices = (days: number): number[] => [...daysBefore.filter((n) => days > n), 0];

const hourOfReminders = 20;

export const reminderTime = (days: number, n: number, now = new Date()): number =>
  dayjs(now)
    .add(days - n, 'day')
    .hour(hourOfReminders)
    .minute(0)
    .valueOf();

/** The `n` of a reminder that another phone has set, which knows only its time. */
export const daysBetween = (reminder: number, days: number, now = new Date()): number =>
  dayjs(now).startOf('day').add(days, 'day').diff(dayjs(reminder).startOf('day'), 'day');
