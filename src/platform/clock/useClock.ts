import { useEffect, useState } from 'react';

import { onAppStateChange } from '../app-state/appState';

/** The result of `read`, updated after the milliseconds that `next` returns. */
export function useClock<Reading>(read: () => Reading, next: (now: Date) => number): Reading {
  const [reading, setReading] = useState(read);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const look = () => {
      clearTimeout(timer);
      setReading(read);
      timer = setTimeout(look, next(new Date()));
    };
    look();
    // Timers are suspended while the device sleeps, so the clock is read again when the app comes to the front.
    const unfollow = onAppStateChange((state) => state === 'active' && look());
    return () => {
      clearTimeout(timer);
      unfollow();
    };
  }, [read, next]);
  return reading;
}
