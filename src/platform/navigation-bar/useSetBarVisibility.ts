import { useFocusEffect } from '@react-navigation/native';

import { navigationBar } from './navigationBar';

const hide = () => {
  navigationBar.hide().catch((error: unknown) => console.warn('The navigation bar stays:', error));
};

/** Hides Android's own bar whenever the screen comes to the front; a swipe may have brought it back. */
export const useSetBarVisibility = () => useFocusEffect(hide);
