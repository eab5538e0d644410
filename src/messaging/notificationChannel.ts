import { notifications } from '@/platform/notifications/notifications';

/** The one channel on which Android shows the app's notifications. */
export const createAndroidChannelId = (): Promise<void> =>
  notifications.createChannel({
    name: 'Velora',
    description: 'Notifications from Velora 💜',
  });
