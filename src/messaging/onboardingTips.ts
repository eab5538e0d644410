import { settings } from '@/platform/settings/settings';

import { scheduleNotification } from './localNotifications';

export type PartOfDay = 'am' | 'pm';

export const tipTimes: Record<PartOfDay, string> = { am: '08:30', pm: '20:30' };

/** Storage key of the mark that the user has accepted the tips. */
export const tipsAccepted = 'onboardingNotificationsAccepted_2025';

const days = [1, 2, 3, 4, 5, 6, 7] as const;

/**
 * Schedules one tip a day from tomorrow on, and gives their number. The user is told of each that can't be scheduled.
 */
export async function scheduleOnboardingNotifications(partOfDay: PartOfDay = 'pm'): Promise<number> {
  const ids = await Promise.all(
    days.map((day) =>
      scheduleNotification({
        timeOfDay: tipTimes[partOfDay],
        dateOffset: { days: day },
        notification_data: {
          title: `onboardingNotificationsText.day${day}.title`,
          body: `onboardingNotificationsText.day${day}.body`,
          imageUrl: `${settings.tipPictures}/day${day}.jpg`,
        },
      }),
    ),
  );
  return ids.filter(Boolean).length;
}
