import { useEffect, useState } from 'react';

import { onAppStateChange } from '../app-state/appState';

/** What `read` says of the clock, looked at again after the wait that `next` gives. */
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
    // Timers sleep with the device: a morning's tick would still count for yesterday.
    const unfollow = onAppStateChange((state) => state === 'active' && look());
    return () => {
      clearTimeout(timer);
      unfollow();
    };
  }, [read, next]);
  return reading;
}
