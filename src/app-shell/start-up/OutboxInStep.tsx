import { useEffect } from 'react';

import { useUserId } from '@/account/userHooks';
import { onAppStateChange } from '@/platform/app-state/appState';
import { hasNetwork, useNetworkState } from '@/platform/network/network';
import { declareOutgoing, sendWaiting } from '@/server-access/outbox/sendWaiting';

import { featureStartUps } from './featureStartUps';

for (const { outgoing } of featureStartUps) declareOutgoing(outgoing ?? {});

/** What stays behind is told where it was sent. */
const send = (...[isMeant]: Parameters<typeof sendWaiting>) =>
  void sendWaiting(isMeant).catch(() => undefined);

/** Sends what the last run of the app or a lost network has left behind. Shows nothing. */
export function OutboxInStep() {
  const user = useUserId();
  const isOnline = hasNetwork(useNetworkState());
  useEffect(() => {
    if (user === null || !isOnline) return undefined;
    send();
    // In the background, send at once: the user may go on with another phone.
    return onAppStateChange((state) => {
      if (state !== 'active') send(({ isRefused }) => !isRefused);
    });
  }, [user, isOnline]);
  return null;
}
