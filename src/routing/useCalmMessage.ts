import type { NavigationState, PartialState } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useIsPageOnTop } from '@/design-system/overlays/layers';

import { navigationRef } from './navigationRef';

/** Milliseconds on a screen before a message may cover it. */
const firstLook = 3000;

const isAtTabs = (state?: NavigationState | PartialState<NavigationState>): boolean =>
  state !== undefined && (state.type === 'tab' || isAtTabs(state.routes[state.index ?? 0]?.state));

/**
 * The first screen for people who aren't signed in, where a message interrupts nothing. The types of the signed-in
 * routes don't include it.
 */
const firstOfSignIn: string = 'Welcome';

const isBetweenThings = () =>
  navigationRef.isReady() &&
  (isAtTabs(navigationRef.getRootState()) || navigationRef.getCurrentRoute()?.name === firstOfSignIn);

function useIsCalm(): boolean {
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

/**
 * Whether a message that the user didn't ask for is open. It doesn't come while somebody fills in a form, reads about
 * a product or has wet hands, but once they are back at the tabs with nothing open above them.
 */
export function useCalmMessage(isDue: boolean): boolean {
  const [wasOpen, setOpen] = useState(false);
  const isPageOnTop = useIsPageOnTop();
  const isCalm = useIsCalm();
  // An open message covers the page, so the page is no longer the topmost screen.
  const isOpen = isDue && isCalm && (wasOpen || isPageOnTop);
  if (isOpen !== wasOpen) setOpen(isOpen);
  return isOpen;
}
