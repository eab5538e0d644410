import { dateOf, dayOf } from '@/platform/clock/calendarDays';

import { getDailyStatsCount, queryDailyStats } from './dailyStatsPages';

/** Whoever changes an earlier day has the streak counted again by invalidating it. */
export const routineStreakKey = ['routineStreak'] as const;

interface CountedStreak {
  /** Today's routine is done. */
  today: boolean;
  /** Days in a row on which the whole routine was done. A day that isn't over yet ends no streak. */
  streak: number;
}

interface CountOptions {
  pageSize?: number;
  pageLimit?: number;
  /** The start of the streak when it was last counted. If it is unbroken since, only earlier days are read. */
  knownStart?: string;
  /** The first day that isn't over yet: yesterday, while its evening can still be finished. */
  openDay?: string;
}

/** Counts back from the newest day with a whole routine, as far as the pages reach. */
export async function calculateStreak(
  uid: string,
  today: string,
  { pageSize = 90, pageLimit = 20, knownStart, openDay = today }: CountOptions = {},
): Promise<CountedStreak> {
  // Only up to today: after a flight across the date line, there may be later days.
  const readDone = (page: { pageSize: number; lastVisible?: string | null }) =>
    queryDailyStats(uid, { routineCompleted: true, endDate: today }, page);
  // Most streaks are short or over: two days tell whether there is anything to count.
  const [newest] = Object.keys((await readDone({ pageSize: 2 })).days);
  if (!newest || dayOf(openDay) - dayOf(newest) > 1) return { today: false, streak: 0 };

  const first = dayOf(newest);
  let day = first - 1;
  let lastVisible: string | null = null;
  if (knownStart && knownStart < newest) {
    const since = { routineCompleted: true, startDate: knownStart, endDate: newest };
    if ((await getDailyStatsCount(uid, since)) === first - dayOf(knownStart) + 1) {
      day = dayOf(knownStart) - 1;
      lastVisible = knownStart;
    }
  }
  for (let page = 1; page <= pageLimit; page++) {
    const { days, lastVisible: oldest, hasMore } = await readDone({ pageSize, lastVisible });
    while (dateOf(day) in days) day--;
    if (!hasMore || !oldest || day >= dayOf(oldest)) break;
    if (page === pageLimit)
      console.log(`The streak was counted for ${pageLimit} pages, up to ${first - day}`);
    lastVisible = oldest;
  }
  return { today: newest === today, streak: first - day };
}
