import { setStyle, setVisibilityAsync } from 'expo-navigation-bar';

/** The bar lies transparently over the app, so it has buttons to paint but no ground. */
export const navigationBar = {
  /** A swipe from the edge still shows it for a moment. */
  hide: (): Promise<void> => setVisibilityAsync('hidden'),
  /** Dark buttons in the light mode, light ones in the dark. */
  setMode: (mode: 'light' | 'dark'): void => setStyle(mode === 'dark' ? 'light' : 'dark'),
};
