import { notifications } from '@/platform/notifications/notifications';

export const channelId = 'default';

/** The one channel on which Android shows the app's notifications. */
export const createAndroidChannelId = (): Promise<void> =>
  notifications.createChannel({
    id: channelId,
    name: 'Velora',
    description: 'Notifications from Velora 💜',
  });
