/**
 * Android alone gets push messages: no token, no topics elsewhere. Browsers would need a service worker of the
 * messaging service; an iPhone's token is Apple's own, with which that service reaches nobody.
 */
export const push = {
  available: false,
  async token(): Promise<string | undefined> {
    return undefined;
  },
  async subscribe(_topic: string): Promise<void> {
    throw new Error('This device gets no push messages');
  },
  async unsubscribe(_topic: string): Promise<void> {
    throw new Error('This device gets no push messages');
  },
  async deleteToken(): Promise<void> {},
};
