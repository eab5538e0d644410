import { notificationKey } from '@/platform/notifications/notificationKey';
import { settings } from '@/platform/settings/settings';
import { storage } from '@/platform/storage/storage';
import { formatTime } from '@/language/dates';

import { setReminder } from './localNotifications';

export type RoutineHalf = 'am' | 'pm';

/** What the device remembers of the daily reminder of one half of the routine. */
export interface RoutineReminder {
  id?: string;
  /** The time of day as text, in the language and format of the moment when it was set. */
  timeOfDay?: string;
  /** The time of day as milliseconds since the epoch, in the time zone where the reminder was set. */
  time?: number;
  /** The time of day as "HH:mm", independent of the time zone; missing in reminders of earlier versions. */
  clock?: string;
}

export const reminderName = (half: RoutineHalf) => `${half}_routine`;
export const reminderKey = (half: RoutineHalf) => notificationKey(reminderName(half));

const todayAt = (clock: string) =>
  new Date().setHours(Number(clock.slice(0, 2)), Number(clock.slice(3)), 0, 0);

/** "HH:mm", at which a reminder comes wherever the user is; undefined when none is set. */
export const clockTime = ({ clock, time }: RoutineReminder): string | undefined =>
  clock ?? (time ? new Date(time).toTimeString().slice(0, 5) : undefined);

/** The reminder's time of day in the format of the app's language. */
export function shownTime(reminder: RoutineReminder): string | undefined {
  const clock = clockTime(reminder);
  return clock ? formatTime(todayAt(clock)) : reminder.timeOfDay;
}

/** Sets the daily reminder for "HH:mm", in place of an earlier one. False if that fails, which the user is told. */
export async function setRoutineReminder(half: RoutineHalf, timeOfDay: string): Promise<boolean> {
  const request = {
    frequency: 'daily',
    storageName: reminderName(half),
    timeOfDay,
    notification_data: {
      title: 'routines.dailyReminder',
      body: `routines.dailyReminderText.${half}`,
      imageUrl: settings.reminderPictures[half],
      action_data: { type: 'payload', payload: { stack: 'Routines' } },
    },
  } as const;
  const id = await setReminder(request);
  if (!id) return false;
  const time = todayAt(timeOfDay);
  const reminder: RoutineReminder = { timeOfDay: formatTime(time), time, clock: timeOfDay, id };
  storage.set(reminderKey(half), JSON.stringify(reminder));
  return true;
}
