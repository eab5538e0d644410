import { useEffect, useMemo } from 'react';

import { throttle } from '@/platform/clock/throttle';
import { onNetworkChange, useNetworkState } from '@/platform/network/network';

import { useWalkthrough } from './useWalkthrough';

/** Sends the tours seen to the server as soon as the device is online. Shows nothing. */
export function WalkthroughSync() {
  const unsent = useWalkthrough((state) => state.unsent);
  const flush = useWalkthrough((state) => state.flush);
  const throttledFlush = useMemo(() => throttle(() => void flush(), 1000), [flush]);
  const { isConnected } = useNetworkState();

  useEffect(() => {
    if (isConnected && Object.keys(unsent).length > 0) throttledFlush();
  }, [isConnected, unsent, throttledFlush]);

  useEffect(() => {
    const stopListening = onNetworkChange((state) => state.isConnected && void flush());
    return () => {
      stopListening();
      throttledFlush.cancel();
    };
  }, [flush, throttledFlush]);

  return null;
}
