import { settings } from '@/platform/settings/settings';
import { storage } from '@/platform/storage/storage';
import { readStoredObject } from '@/platform/storage/storedValues';
import { formatTime } from '@/language/dates';

import { editNotification, scheduleNotification } from './localNotifications';

export type RoutineHalf = 'am' | 'pm';

/** What the device remembers of the daily reminder of one half of the routine. */
export interface RoutineReminder {
  id?: string;
  /** As it is shown. */
  timeOfDay?: string;
  /** Milliseconds since the epoch. */
  time?: number;
}

/** Without the first word that all records of notifications share. */
export const reminderName = (half: RoutineHalf) => `${half}_routine`;
export const reminderKey = (half: RoutineHalf) => `notifications.${reminderName(half)}`;

/** "HH:mm" */
export const clockTime = (moment: number) => new Date(moment).toTimeString().slice(0, 5);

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
  const before = readStoredObject<RoutineReminder>(reminderKey(half))?.id;
  const id = await (before ? editNotification(before, request) : scheduleNotification(request));
  if (!id) return false;
  const time = new Date().setHours(Number(timeOfDay.slice(0, 2)), Number(timeOfDay.slice(3)), 0, 0);
  const reminder: RoutineReminder = { timeOfDay: formatTime(time), time, id };
  storage.set(reminderKey(half), JSON.stringify(reminder));
  return true;
}
