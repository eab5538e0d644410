import { useEffect, useLayoutEffect, useState } from 'react';

import { LoaderScreenComponent } from '@/design-system/loading/LoaderScreenComponent';
import { splash } from '@/platform/splash/splash';

/** Milliseconds; a loader that is shown for less would only flash. */
const shortWait = 600;

/**
 * Keeps the splash screen until the first screen is ready or the wait gets long. From then on, and for all later waits,
 * a loader is shown.
 */
export function FirstWait({ isWaiting }: { isWaiting: boolean }) {
  const [isFirst, setFirst] = useState(true);
  const isBehindSplash = isWaiting && isFirst;

  // Layout effect: the splash disappears in the same frame in which the screen appears.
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
