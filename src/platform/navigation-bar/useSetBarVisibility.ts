import { useFocusEffect } from '@react-navigation/native';

import { inBackground } from '../crash-reports/inBackground';
import { navigationBar } from './navigationBar';

const hide = () => inBackground(navigationBar.hide(), 'The navigation bar stays');

/** Hides Android's own bar whenever the screen comes to the front; a swipe may have brought it back. */
export const useSetBarVisibility = () => useFocusEffect(hide);
