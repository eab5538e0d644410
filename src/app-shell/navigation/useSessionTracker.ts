import { useEffect } from 'react';

import { userDetails } from '@/account/userDetails';
import { isAppActive, onAppStateChange } from '@/platform/app-state/appState';
import { updateAppSession } from '@/server-access/endpoints/account';

const minute = 60_000;
const shortestStretch = 1;
const longestStretch = 24 * 60;

/**
 * Logs each period that the app spends in the foreground, with the screens visited. A new sign-in or a newly visited
 * screen ends the period and begins the next.
 */
export function useSessionTracker() {
  const session = userDetails((state) => state.session);

  useEffect(() => {
    let began: number | undefined;
    let isInFront = isAppActive();
    let isReporting = false;
    if (isInFront) began = Date.now();

    async function report() {
      if (!session.session_id || began === undefined || isReporting) return;
      const ended = Date.now();
      const length = (ended - began) / minute;
      if (length < shortestStretch || length > longestStretch) return;
      isReporting = true;
      try {
        await updateAppSession(session.session_id, {
          screens: session.screens,
          session_start: session.session_start,
          session_end: new Date(ended).toISOString(),
          session_length: length,
        });
      } catch (error) {
        console.warn('Session tracker: Failed to sync app session:', error);
      } finally {
        isReporting = false;
      }
    }

    const stopListening = onAppStateChange((state) => {
      isInFront = state === 'active';
      if (isInFront) began = Date.now();
      else void report();
    });
    return () => {
      stopListening();
      if (isInFront) void report();
    };
  }, [session]);
}
