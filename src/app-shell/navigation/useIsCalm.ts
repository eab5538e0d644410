import type { NavigationState, PartialState } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { navigationRef } from './navigationRef';

/** Who has just come to a screen came to see it. */
const firstLook = 3000;

const isAtTabs = (state?: NavigationState | PartialState<NavigationState>): boolean =>
  state !== undefined && (state.type === 'tab' || isAtTabs(state.routes[state.index ?? 0]?.state));

/** Nothing lies below the first screen of the sign-in either. */
const isBetweenThings = () =>
  navigationRef.isReady() && (isAtTabs(navigationRef.getRootState()) || !navigationRef.canGoBack());

/**
 * Whether messages that the user didn't ask for may come: not while somebody fills in a form, reads about a product
 * or has wet hands, but once they are back at the tabs.
 */
export function useIsCalm(): boolean {
  const [isCalm, setCalm] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const wait = () => {
      setCalm(false);
      clearTimeout(timer);
      timer = setTimeout(() => setCalm(isBetweenThings()), firstLook);
    };
    wait();
    const stopListening = navigationRef.addListener('state', wait);
    return () => {
      stopListening();
      clearTimeout(timer);
    };
  }, []);
  return isCalm;
}
