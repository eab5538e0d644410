import dayjs from 'dayjs';

import { setReminder } from '@/messaging/localNotifications';
import { localDate } from '@/platform/clock/dayClock';
import { inTurn } from '@/server-access/inTurn';

const storageName = 'faceScanReminder';

/** Invites to the next scan a month later. There is one such reminder: a new scan moves it. */
export const remindOfNextScan = (from = new Date()): Promise<string | null> =>
  inTurn(storageName, () =>
    setReminder({
      onDate: localDate(dayjs(from).add(1, 'month').toDate()),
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
