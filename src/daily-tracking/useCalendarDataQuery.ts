import { useInfiniteQuery, type InfiniteData } from '@tanstack/react-query';
import { useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { calendarDataQuery } from '@/daily-stats/calendarData';
import type { DailyStats } from '@/daily-stats/dailyStats';
import type { DayPage } from '@/daily-stats/dayPages';
import { askAgain } from '@/server-access/reading';

import { dotsOf } from './dayDots';
import { usePagesBackTo } from './usePagesBackTo';

const allDays = ({ pages }: InfiniteData<DayPage<DailyStats>>) => ({
  dailyStats: Object.assign({}, ...pages.map(({ days }) => days)) as Record<string, DailyStats>,
  oldest: pages.at(-1)?.lastVisible ?? undefined,
});

const noDays: Record<string, DailyStats> = {};

/** The statistics of the user's days and their dots, back to `wanted` ("YYYY-MM-DD") at least. */
export function useCalendarDataQuery(uid: string | null, wanted: string) {
  const t = useTranslate();
  const query = useInfiniteQuery({
    ...calendarDataQuery(uid),
    select: allDays,
    // Retries after a failure: the query never gets stale, and would otherwise keep its error until a restart.
    refetchOnMount: ({ state }) => (state.status === 'error' ? 'always' : true),
  });
  const { dailyStats = noDays, oldest } = query.data ?? {};
  usePagesBackTo(wanted, oldest, query);

  const markedDays = useMemo(
    () =>
      dotsOf(dailyStats, {
        photos: t('routineCalendar.photos'),
        moods: t('routineCalendar.moods'),
        skin_ratings: t('routineCalendar.skin_ratings'),
        products: t('routineCalendar.products'),
        notes: t('routineCalendar.notes'),
      }),
    [dailyStats, t],
  );
  const hasFailed = query.isError && !query.isFetching;
  return {
    markedDays,
    dailyStats,
    isLoading: !query.data && !hasFailed,
    hasFailed,
    tryAgain: () => void askAgain(query),
  };
}
