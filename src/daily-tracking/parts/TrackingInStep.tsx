import { useEffect } from 'react';

import { useUserId } from '@/account/userHooks';
import { onAppStateChange } from '@/platform/app-state/appState';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { useNetworkState } from '@/platform/network/network';
import { sendAllMarks } from '@/routine-core/markWrites';

import { sendUnsentLogs } from '../logWrites';
import { unfinishedPhotos } from '../unfinishedPhotos';

/** A file that was on its way when the app was closed may still arrive. */
const arrival = 120_000;

async function finishPhotos(step: 'sendUnfinishedPhotos' | 'removeUnfinishedPhotos'): Promise<void> {
  if (Object.keys(unfinishedPhotos()).length > 0) await (await import('../photoWrites'))[step]();
}

/** Sends what the last run of the app or a lost network has left behind. Shows nothing. */
export function TrackingInStep() {
  const user = useUserId();
  const { isConnected, isReachable } = useNetworkState();
  const hasNetwork = isConnected !== false && isReachable !== false;
  useEffect(() => {
    if (user === null || !hasNetwork) return undefined;
    void sendAllMarks();
    void sendUnsentLogs();
    // Whoever puts the phone away after the last tick may look at another one next.
    return onAppStateChange((state) => {
      if (state !== 'active') void sendAllMarks();
    });
  }, [user, hasNetwork]);
  useEffect(() => {
    if (user === null || !hasNetwork) return undefined;
    inBackground(finishPhotos('sendUnfinishedPhotos'), 'A photo was not sent again');
    const timer = setTimeout(
      () => inBackground(finishPhotos('removeUnfinishedPhotos'), 'A part of a photo stays in the cloud'),
      arrival,
    );
    return () => clearTimeout(timer);
  }, [user, hasNetwork]);
  return null;
}
