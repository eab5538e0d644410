import { calendarDataKey } from '@/daily-stats/calendarData';
import { routineStreakKey } from '@/daily-stats/calculateStreak';
import { forgetReadDays } from '@/daily-stats/dailyStatsWrites';
import { dayCountersKey } from '@/routine-core/logs/logQueries';
import { routineLogPagesKey, routineLogsKey } from '@/routine-core/logs/logWrites';
import { refetchAfterChanges } from '@/server-access/pendingChanges';

import { logAccess } from './logKinds';
import { allPhotosKey, todayPhotosKey } from './photoQueries';

/** The prefix that the cache keys of all days share, made from the key of any day. */
const allDaysOf = (keyOfDay: readonly unknown[]) => keyOfDay.slice(0, 1);

/** Invalidates the diary: what is on the screen is read again at once, the rest when it is opened. */
export function readDiaryAgain(): void {
  forgetReadDays();
  [
    // This key is also the prefix of the keys of single days, whose logs are read again as well.
    routineLogsKey,
    routineLogPagesKey,
    calendarDataKey,
    routineStreakKey,
    dayCountersKey,
    ...Object.values(logAccess).flatMap(({ pagesKey, dayKey }) => [pagesKey, allDaysOf(dayKey(''))]),
    allPhotosKey,
    allDaysOf(todayPhotosKey('')),
  ].forEach(refetchAfterChanges);
}
