import { notificationKey } from '@/platform/notifications/notificationKey';
import { notifications } from '@/platform/notifications/notifications';
import { storage } from '@/platform/storage/storage';
import { readStoredObject } from '@/platform/storage/storedValues';

import { writeReminder, type ReminderTexts } from './reminderTexts';
import { clockTime, reminderKey, setRoutineReminder, type RoutineReminder } from './routineReminder';

/**
 * After a restored backup, the app's records and the system's scheduled notifications don't match: reminders of the
 * earlier installation can't be cancelled any more, and those of an earlier phone would never come.
 */
export async function keepReminders(): Promise<void> {
  const pending = await notifications.pending();
  if (!storage.getAllKeys().some((key) => key.startsWith(notificationKey('')))) {
    for (const { id } of pending) await notifications.cancel(id);
    return;
  }
  if ((await notifications.permission()) < 1) return;
  for (const half of ['am', 'pm'] as const) {
    const known = readStoredObject<RoutineReminder>(reminderKey(half)) ?? {};
    const isLost = known.id && !pending.some(({ id }) => id === known.id);
    const time = clockTime(known);
    if (isLost && time) await setRoutineReminder(half, time);
  }
}

/** Writes the pending reminders anew after a change of language, since their texts were fixed when they were set. */
export async function translateReminders(): Promise<void> {
  if ((await notifications.permission()) < 1) return;
  for (const { id, data, trigger } of await notifications.pending()) {
    const texts = data?.texts as ReminderTexts | undefined;
    if (texts && trigger.at > Date.now())
      await notifications.schedule(writeReminder(texts, data), trigger, id);
  }
}
