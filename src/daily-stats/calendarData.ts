import { infiniteQueryOptions, type InfiniteData } from '@tanstack/react-query';

import { refetchAfterChanges } from '@/server-access/pendingChanges';
import { queryClient } from '@/server-access/queryClient';

import type { DailyStats } from './dailyStats';
import { getDailyStatsPage } from './dailyStatsPages';
import type { DayPage } from './dayPages';

/** Cache key of the daily statistics that the calendar shows. */
export const calendarDataKey = ['calendarData'] as const;

/** Writes needn't invalidate this query: `showInCalendar` updates its pages. */
export const calendarDataQuery = (uid: string | null) =>
  infiniteQueryOptions({
    queryKey: calendarDataKey,
    queryFn: ({ pageParam: lastVisible }) => getDailyStatsPage(uid!, { lastVisible }),
    initialPageParam: null as string | null,
    getNextPageParam: ({ hasMore, lastVisible }) => (hasMore ? lastVisible : undefined),
    enabled: Boolean(uid),
  });

type CalendarData = InfiniteData<DayPage<DailyStats>, string | null>;

/** The page on which a day stands or would stand; none while that page hasn't been read. */
function pageOf(day: string, pages: CalendarData['pages']): DayPage<DailyStats> | undefined {
  return pages.find(({ lastVisible, hasMore }) => !hasMore || (lastVisible !== null && lastVisible <= day));
}

/** Lays days that were just written over those that were read. */
export function showInCalendar(days: Record<string, DailyStats>): void {
  // A running fetch may have started before the write, so it is repeated.
  if (queryClient.isFetching({ queryKey: calendarDataKey }) > 0) {
    refetchAfterChanges(calendarDataKey);
    return;
  }
  queryClient.setQueryData<CalendarData>(calendarDataKey, (cached) => {
    if (!cached) return cached;
    const homes = Object.entries(days).map(([day, stats]) => ({
      page: pageOf(day, cached.pages),
      day,
      stats,
    }));
    const pages = cached.pages.map((page) => {
      const written = homes.filter((home) => home.page === page).map(({ day, stats }) => [day, stats]);
      return written.length > 0 ? { ...page, days: { ...page.days, ...Object.fromEntries(written) } } : page;
    });
    return { ...cached, pages };
  });
}
