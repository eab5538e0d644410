const load = () => import('expo-notifications');

/** Only token and topics; messages arrive as events of `notifications`. */
export const push = {
  available: true,
  async token(): Promise<string | undefined> {
    const token = await (await load()).getDevicePushTokenAsync();
    return typeof token.data === 'string' ? token.data : undefined;
  },
  async subscribe(topic: string): Promise<void> {
    await (await load()).subscribeToTopicAsync(topic);
  },
  async unsubscribe(topic: string): Promise<void> {
    await (await load()).unsubscribeFromTopicAsync(topic);
  },
  async deleteToken(): Promise<void> {
    await (await load()).unregisterForNotificationsAsync();
  },
};
