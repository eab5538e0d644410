/**
 * Push messages need a service worker of the messaging service, which the browser build has none of: no
 * token, no topics.
 */
export const push = {
  available: false,
  async token(): Promise<string | undefined> {
    return undefined;
  },
  async subscribe(_topic: string): Promise<void> {
    throw new Error('This browser gets no push messages');
  },
  async unsubscribe(_topic: string): Promise<void> {
    throw new Error('This browser gets no push messages');
  },
  async deleteToken(): Promise<void> {},
};
