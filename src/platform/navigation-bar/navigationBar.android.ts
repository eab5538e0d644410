/** Some phones' systems have no bar to speak to; the library fails to load there. */
const load = () => import('expo-navigation-bar');

/** The bar lies transparently over the app, so it has buttons to paint but no ground. */
export const navigationBar = {
  /** A swipe from the edge still shows it for a moment. */
  async hide(): Promise<void> {
    await (await load()).setVisibilityAsync('hidden');
  },
  /** Dark buttons in the light mode, light ones in the dark. */
  async setMode(mode: 'light' | 'dark'): Promise<void> {
    (await load()).setStyle(mode === 'dark' ? 'light' : 'dark');
  },
};
