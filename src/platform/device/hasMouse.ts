import { Platform } from 'react-native';

/** Whether the user points with something that hovers; a finger on a screen doesn't. */
export const hasMouse = (): boolean =>
  Platform.OS === 'web' && window.matchMedia('(hover: hover) and (pointer: fine)').matches;
