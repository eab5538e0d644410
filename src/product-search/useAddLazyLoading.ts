import { useEffect, useState } from 'react';

import { deviceInfo } from '@/platform/device/deviceInfo';

const isFastDevice = () => (deviceInfo.deviceYearClass ?? 0) > 2020;

/** True for a moment after a screen opens: older phones draw it first without its heavy part. */
export function useAddLazyLoading(delay = 500): boolean {
  const [isWaiting, setIsWaiting] = useState(() => !isFastDevice());
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => setIsWaiting(false), delay);
    return () => clearTimeout(timer);
  }, [isWaiting, delay]);
  return isWaiting;
}
