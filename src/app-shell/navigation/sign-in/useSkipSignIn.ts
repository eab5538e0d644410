import { useEffect } from 'react';

import { leftOnboardings } from '@/onboarding-quiz/leftOnboardings';
import { navigationRef } from '@/routing/navigationRef';

import { signInRoutes } from '../linkableRoutes';

/** `history.back()` on a window's first entry fires no event, so the wait for one ends after this time. */
const patienceMilliseconds = 300;

let way: 'back' | 'forward' = 'back';
let timer: ReturnType<typeof setTimeout> | undefined;

/** The navigator has already gone to where the step leads. */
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
 * The addresses of the sign-in screens stay in the browser's history. For somebody who is in they would all show the
 * app as it is, so the back button passes over them, and over an onboarding that has ended.
 */
export function useSkipSignIn(isSignedIn: boolean): void {
  useEffect(() => {
    if (!isSignedIn) return;
    window.addEventListener('popstate', stepOver, { capture: true });
    return () => window.removeEventListener('popstate', stepOver, { capture: true });
  }, [isSignedIn]);
}
