import { useEffect } from 'react';

import { useUserId } from '@/app-shell/user/userHooks';
import { useNetworkState } from '@/platform/network/network';

import { sendUnsentLogs } from '../logWrites';

/** Sends what the last run of the app or a lost network has left behind. Shows nothing. */
export function TrackingInStep() {
  const user = useUserId();
  const { isConnected, isReachable } = useNetworkState();
  const hasNetwork = isConnected !== false && isReachable !== false;
  useEffect(() => {
    if (user !== null && hasNetwork) void sendUnsentLogs();
  }, [user, hasNetwork]);
  return null;
}
