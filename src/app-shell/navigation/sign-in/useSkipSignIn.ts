import { useEffect } from 'react';

import { signInRoutes } from '../linkableRoutes';

/** Nothing comes back from the first page of a window; so long it may take where something does. */
const patienceMilliseconds = 300;

let way: 'back' | 'forward' = 'back';
let timer: ReturnType<typeof setTimeout> | undefined;

function stepOver(event: PopStateEvent) {
  clearTimeout(timer);
  if (!Object.hasOwn(signInRoutes, location.pathname.slice(1))) {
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
 * app as it is, so the back button passes over them.
 */
export function useSkipSignIn(isSignedIn: boolean): void {
  useEffect(() => {
    if (!isSignedIn) return;
    window.addEventListener('popstate', stepOver, { capture: true });
    return () => window.removeEventListener('popstate', stepOver, { capture: true });
  }, [isSignedIn]);
}
