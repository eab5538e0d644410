/** Imported lazily, because the library fails to load on systems without a navigation bar. */
const load = () => import('expo-navigation-bar');

/** Edge to edge, the bar is transparent: only the colour of its buttons can be set. */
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
