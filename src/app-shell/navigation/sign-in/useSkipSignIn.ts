import { useEffect } from 'react';

import { leftOnboardings } from '@/onboarding-quiz/leftOnboardings';
import { navigationRef } from '@/routing/navigationRef';

import { signInRoutes } from '../linkableRoutes';

/** `history.back()` on a window's first entry fires no event, so the wait for one ends after this time. */
const patienceMilliseconds = 300;

let way: 'back' | 'forward' = 'back';
let timer: ReturnType<typeof setTimeout> | undefined;

/** Whether the back button led to a sign-in screen or a finished onboarding; the navigator has opened it by then. */
const isOver = () =>
  Object.hasOwn(signInRoutes, location.pathname.slice(1)) ||
  navigationRef.getRootState()?.routes.some(({ key }) => leftOnboardings.has(key));

function stepOver(event: PopStateEvent) {
  clearTimeout(timer);
  if (!isOver()) {
    way = 'back';
    return;
  }
  event.stopImmediatePropagation();
  history[way]();
  timer = setTimeout(() => {
    way = 'forward';
    history.forward();
  }, patienceMilliseconds);
}

/**
 * The sign-in screens stay in the browser's history. Signed-in users would see the app unchanged at each of them, so
 * the back button skips them, and a finished onboarding as well.
 */
export function useSkipSignIn(isSignedIn: boolean): void {
  useEffect(() => {
    if (!isSignedIn) return;
    window.addEventListener('popstate', stepOver, { capture: true });
    return () => window.removeEventListener('popstate', stepOver, { capture: true });
  }, [isSignedIn]);
}
