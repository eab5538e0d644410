import { useMemo } from 'react';

import type { SkinRatingLog } from '@/server-access/endpoints/dailyLogs';

import { useSkinRatingScroll } from './logQueries';
import { usePagesBackTo } from './usePagesBackTo';

/** The skin ratings of each day, back to `wanted` ("YYYY-MM-DD") at least. */
export function useSkinRatingsByDay(wanted: string): Record<string, SkinRatingLog[]> {
  const query = useSkinRatingScroll();
  usePagesBackTo(wanted, query.data?.at(-1)?.log_date, query);
  return useMemo(() => {
    const days: Record<string, SkinRatingLog[]> = {};
    for (const rating of query.data ?? []) (days[rating.log_date] ??= []).push(rating);
    return days;
  }, [query.data]);
}
