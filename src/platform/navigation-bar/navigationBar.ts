/** Only Android has a bar of its own below the app. */
export const navigationBar = {
  async hide(): Promise<void> {},
  async setMode(_mode: 'light' | 'dark'): Promise<void> {},
};
