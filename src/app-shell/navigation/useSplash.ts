import { useEffect, useState } from 'react';

import { splash } from '@/platform/splash/splash';

/** A loader that is gone sooner than this only flashes by. */
const shortWait = 600;

/** Keeps the splash up until the first screen stands or the wait for it gets long; tells whether it is still up. */
export function useSplash(isWaiting: boolean): boolean {
  const [isUp, setUp] = useState(true);
  useEffect(() => {
    if (!isUp) return splash.hide();
    const timer = setTimeout(() => setUp(false), isWaiting ? shortWait : 0);
    return () => clearTimeout(timer);
  }, [isUp, isWaiting]);
  return isUp;
}
