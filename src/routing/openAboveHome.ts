import { StackActions } from '@react-navigation/native';

import { navigationRef } from './navigationRef';
import type { MainStackParams } from './routes';

/** Leaves all open screens for home, and opens another one above it. */
export function openAboveHome<Area extends keyof MainStackParams>(
  area: Area,
  params: MainStackParams[Area],
): void {
  navigationRef.reset({ index: 0, routes: [{ name: 'HomeStack' }] });
  // In two steps, because the browser's history gets one entry for each: with a single reset, "back" leaves the app.
  const stop = navigationRef.addListener('state', () => {
    stop();
    queueMicrotask(() => navigationRef.dispatch(StackActions.push(area, params)));
  });
}
