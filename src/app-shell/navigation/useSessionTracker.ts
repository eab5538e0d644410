import { useEffect, useState } from 'react';

import { userDetails } from '@/app-shell/user/userDetails';
import { isAppActive, onAppStateChange } from '@/platform/app-state/appState';
import { updateAppSession } from '@/server-access/endpoints/account';

const minute = 60_000;
const longestSession = 24 * 60;

interface Stretch {
  start: number;
  end: number;
}

export const minutesOf = ({ start, end }: Stretch) => Math.max(0, end - start) / minute;

/**
 * Reports each stretch that the app spent in the foreground, with the screens visited, to the app session that
 * the sign-in opened. A new session or a newly visited screen ends the running stretch and begins the next.
 */
export function useSessionTracker({ minSessionLength = 1 } = {}) {
  const [isActive, setActive] = useState(isAppActive);
  const [lastSyncTime, setLastSyncTime] = useState<Date | null>(null);
  const [start, setStart] = useState<number | null>(null);
  const session = userDetails((state) => state.session);

  useEffect(() => {
    let began: number | null = null;
    let isActiveNow = false;
    let isReporting = false;

    const begin = () => {
      began = Date.now();
      isActiveNow = true;
      setStart(began);
      setActive(true);
    };

    const report = async () => {
      if (!session.session_id || began === null || isReporting) return;
      const stretch = { start: began, end: Date.now() };
      const length = minutesOf(stretch);
      if (length < minSessionLength || length > longestSession) return;
      isReporting = true;
      try {
        await updateAppSession(session.session_id, {
          screens: session.screens,
          session_start: session.session_start,
          session_end: new Date(stretch.end).toISOString(),
          session_length: length,
        });
        setLastSyncTime(new Date(stretch.end));
      } catch (error) {
        console.warn('Session tracker: Failed to sync app session:', error);
      } finally {
        isReporting = false;
      }
    };

    if (isAppActive()) begin();
    const stopListening = onAppStateChange((state) => {
      if (state === 'active') {
        begin();
        return;
      }
      void report();
      isActiveNow = false;
      setActive(false);
    });
    return () => {
      stopListening();
      if (isActiveNow) void report();
    };
  }, [session, minSessionLength]);

  return {
    isActive,
    currentSessionLength: start === null ? 0 : minutesOf({ start, end: Date.now() }),
    lastSyncTime,
  };
}
