import * as Notifications from 'expo-notifications';

/** Messages themselves arrive as events of the notifications' door. */
export const push = {
  available: true,
  async token(): Promise<string | undefined> {
    const token = await Notifications.getDevicePushTokenAsync();
    return typeof token.data === 'string' ? token.data : undefined;
  },
  async subscribe(topic: string): Promise<void> {
    await Notifications.subscribeToTopicAsync(topic);
  },
  async unsubscribe(topic: string): Promise<void> {
    await Notifications.unsubscribeFromTopicAsync(topic);
  },
  async deleteToken(): Promise<void> {
    await Notifications.unregisterForNotificationsAsync();
  },
};
