import { useEffect } from 'react';

import { useUserId } from '@/account/userHooks';
import { onAppStateChange } from '@/platform/app-state/appState';
import { hasNetwork, useNetworkState } from '@/platform/network/network';
import { declareOutgoing, sendWaiting } from '@/server-access/outbox/sendWaiting';

import { featureStartUps } from './featureStartUps';

for (const { outgoing } of featureStartUps) declareOutgoing(outgoing ?? {});

/** Sends waiting writes. Failures are ignored here, because the code that owns the write reports them. */
const send = (...[isMeant]: Parameters<typeof sendWaiting>) =>
  void sendWaiting(isMeant).catch(() => undefined);

/** Sends writes that were left in the outbox by an earlier run or a lost connection. Renders nothing. */
export function OutboxInStep() {
  const user = useUserId();
  const isOnline = hasNetwork(useNetworkState());
  useEffect(() => {
    if (user === null || !isOnline) return undefined;
    send();
    // Waiting writes are sent as soon as the app goes to the background: the user may continue on another phone.
    return onAppStateChange((state) => {
      if (state !== 'active') send(({ isRefused }) => !isRefused);
    });
  }, [user, isOnline]);
  return null;
}
