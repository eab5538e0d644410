import { notificationKey } from '@/platform/notifications/notificationKey';
import { settings } from '@/platform/settings/settings';
import { storage } from '@/platform/storage/storage';
import { formatTime } from '@/language/dates';

import { setReminder } from './localNotifications';

export type RoutineHalf = 'am' | 'pm';

/** What the device remembers of the daily reminder of one half of the routine. */
export interface RoutineReminder {
  id?: string;
  /** As it is shown. */
  timeOfDay?: string;
  /** Milliseconds since the epoch: the time of day where it was set. */
  time?: number;
  /** "HH:mm", the same in every time zone; earlier versions didn't keep it. */
  clock?: string;
}

export const reminderName = (half: RoutineHalf) => `${half}_routine`;
export const reminderKey = (half: RoutineHalf) => notificationKey(reminderName(half));

const todayAt = (clock: string) =>
  new Date().setHours(Number(clock.slice(0, 2)), Number(clock.slice(3)), 0, 0);

/** "HH:mm", at which a reminder comes wherever the user is; undefined when none is set. */
export const clockTime = ({ clock, time }: RoutineReminder): string | undefined =>
  clock ?? (time ? new Date(time).toTimeString().slice(0, 5) : undefined);

/** The same as it is shown. */
export function shownTime(reminder: RoutineReminder): string | undefined {
  const clock = clockTime(reminder);
  return clock ? formatTime(todayAt(clock)) : reminder.timeOfDay;
}

/** Reminds every day at "HH:mm", no longer at the time before. False after telling the user why it can't. */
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
