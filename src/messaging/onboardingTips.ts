import { settings } from '@/platform/settings/settings';

import { scheduleNotification } from './localNotifications';

export type PartOfDay = 'am' | 'pm';

export const tipTimes: Record<PartOfDay, string> = { am: '08:30', pm: '20:30' };

/** The key of the stored mark that somebody gets the tips, or has had them. */
export const tipsAccepted = 'onboardingNotificationsAccepted_2025';

const days = [1, 2, 3, 4, 5, 6, 7] as const;

/** One tip a day from tomorrow on. Tells how many will come; of each that won't, the user has been told. */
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
