import { useEffect, useLayoutEffect, useState } from 'react';

import { LoaderScreenComponent } from '@/design-system/loading/LoaderScreenComponent';
import { splash } from '@/platform/splash/splash';

/** A loader that is gone sooner than this only flashes by. */
const shortWait = 600;

/**
 * Keeps the splash up until the first screen stands or the wait for it gets long. A loader covers the rest of that
 * wait, and every later one.
 */
export function FirstWait({ isWaiting }: { isWaiting: boolean }) {
  const [isFirst, setFirst] = useState(true);
  const isBehindSplash = isWaiting && isFirst;

  // In a layout effect, so that the splash goes in the same frame in which the screen appears.
  useLayoutEffect(() => {
    if (!isBehindSplash) splash.hide();
  }, [isBehindSplash]);

  useEffect(() => {
    if (!isFirst) return undefined;
    const timer = setTimeout(() => setFirst(false), isWaiting ? shortWait : 0);
    return () => clearTimeout(timer);
  }, [isFirst, isWaiting]);

  return isWaiting && !isFirst && <LoaderScreenComponent loading mKey="initialLoader" duration={2500} />;
}
