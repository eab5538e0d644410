import { calendarDataKey } from '@/daily-stats/calendarData';
import { routineStreakKey } from '@/daily-stats/calculateStreak';
import { forgetReadDays } from '@/daily-stats/dailyStatsWrites';
import { dayCountersKey } from '@/routine-core/logs/logQueries';
import { routineLogPagesKey, routineLogsKey } from '@/routine-core/logs/logWrites';
import { refetchAfterChanges } from '@/server-access/pendingChanges';

import { logAccess } from './logKinds';
import { allPhotosKey, todayPhotosKey } from './photoQueries';

/** Keys of one day each begin with the name that all days share. */
const allDaysOf = (keyOfDay: readonly unknown[]) => keyOfDay.slice(0, 1);

/** Reads the diary as the server has it by now: at once what is on the screen, the rest when it is opened. */
export function readDiaryAgain(): void {
  forgetReadDays();
  [
    // Of the list and of each day.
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
