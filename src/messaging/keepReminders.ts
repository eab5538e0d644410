import { notifications } from '@/platform/notifications/notifications';
import { storage } from '@/platform/storage/storage';
import { readStoredObject } from '@/platform/storage/storedValues';

import { clockTime, reminderKey, setRoutineReminder, type RoutineReminder } from './routineReminder';

/**
 * Phones bring back from a backup either what the app remembers or what the system will remind of, never both: the
 * reminders of an earlier installation can't be taken back any more, those of an earlier phone would never come.
 */
export async function keepReminders(): Promise<void> {
  const pending = await notifications.pending();
  if (!storage.getAllKeys().some((key) => key.startsWith('notifications.'))) {
    for (const { id } of pending) await notifications.cancel(id);
    return;
  }
  if ((await notifications.permission()) < 1) return;
  for (const half of ['am', 'pm'] as const) {
    const { id, time } = readStoredObject<RoutineReminder>(reminderKey(half)) ?? {};
    if (!id || !time || pending.some((one) => one.id === id)) continue;
    await setRoutineReminder(half, clockTime(time));
  }
}
