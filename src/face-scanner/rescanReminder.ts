import { useInfiniteQuery } from '@tanstack/react-query';
import dayjs from 'dayjs';
import { useEffect } from 'react';

import { setReminder } from '@/messaging/localNotifications';
import { localDate } from '@/platform/clock/dayClock';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { notificationKey } from '@/platform/notifications/notificationKey';
import { notifications } from '@/platform/notifications/notifications';
import { readStoredObject } from '@/platform/storage/storedValues';
import { inTurn } from '@/server-access/inTurn';
import { faceScansQuery } from '@/server-access/referenceQueries';

import { newestFinishedScan } from './scanQueries';

const storageName = 'faceScanReminder';

const dateOfNextScan = (from: Date) => localDate(dayjs(from).add(1, 'month').toDate());

/** Invites to the next scan a month later. There is one such reminder: a new scan moves it. */
export const remindOfNextScan = (from = new Date()): Promise<string | null> =>
  inTurn(storageName, () =>
    setReminder({
      onDate: dateOfNextScan(from),
      timeOfDay: '09:09',
      storageName,
      notification_data: {
        title: 'faceScanner.lastScanBox',
        body: 'faceScanner.lastScanMoreThanMonthAgo',
        action_data: {
          type: 'payload',
          payload: {
            stack: 'ProfileStack',
            params: { screen: 'FaceScanner', params: { reanalyze: true } },
          },
        },
      },
    }),
  );

/** Moves this phone's waiting reminder after a scan on another phone, which can't do it. */
async function followScan(scannedAt: Date): Promise<void> {
  const reminder = readStoredObject<{ id: string; onDate: string }>(notificationKey(storageName));
  if (!reminder || reminder.onDate >= dateOfNextScan(scannedAt)) return;
  const isWaiting = (await notifications.pending()).some(({ id }) => id === reminder.id);
  if (isWaiting) await remindOfNextScan(scannedAt);
}

/** Keeps the reminder in step with the scans, which the home screen loads. Shows nothing. */
export function RescanReminder() {
  const { data: scannedAt } = useInfiniteQuery({
    ...faceScansQuery(),
    enabled: false,
    select: (pages) => newestFinishedScan(pages)?.createdAt,
  });
  useEffect(() => {
    if (scannedAt) inBackground(followScan(new Date(scannedAt)), 'The reminder has not followed a face scan');
  }, [scannedAt]);
  return null;
}
