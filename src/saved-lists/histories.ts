import { useIsFocused } from '@react-navigation/native';
import { useInfiniteQuery, type InfiniteData } from '@tanstack/react-query';
import { useEffect } from 'react';

import { inBackground } from '@/platform/crash-reports/inBackground';
import { searchHistoryKey } from '@/product-search/queries';
import { forSameAccount } from '@/server-access/accountScope';
import { getProductHistory, type ProductHistoryEntry } from '@/server-access/endpoints/products';
import { getRecentStoreModeSessions, sessionsAtOnce } from '@/server-access/endpoints/savedProducts';
import { allRows } from '@/server-access/pagedQueries';
import { queryClient } from '@/server-access/queryClient';

const pageSize = 12;

interface VisitPage {
  data: ProductHistoryEntry[];
  /** The number of all visits; undefined when the server doesn't count them. */
  total: number | undefined;
  /** The number of the next page. */
  pageParam: number;
}
type Visits = InfiniteData<VisitPage>;

async function readVisits(page: number): Promise<VisitPage> {
  const { data, meta } = (await getProductHistory(page, pageSize)).data;
  return { data, total: meta.total ?? meta.pagination?.total, pageParam: page + 1 };
}

/** Removes duplicates: a new visit shifts the pages, so the last row of one comes again on the next. */
const visitsOf = ({ pages }: Visits) => ({
  rows: [...new Map(pages.flatMap(({ data }) => data).map((visit) => [visit.id, visit])).values()],
  total: pages[0]?.total,
});

/**
 * Puts the latest visits before the known ones. Fetched again as a whole, a long list would be asked for page by
 * page each time the user comes back from a product.
 */
async function addLatestVisits(): Promise<void> {
  const latest = await forSameAccount(readVisits(1));
  const known = queryClient.getQueryData<Visits>(searchHistoryKey);
  const ids = new Set(known?.pages.flatMap(({ data }) => data).map(({ id }) => id));
  const visits = latest.data.filter(({ id }) => !ids.has(id));
  if (!known || visits.length === pageSize) return queryClient.resetQueries({ queryKey: searchHistoryKey });
  const [first, ...others] = known.pages;
  queryClient.setQueryData<Visits>(searchHistoryKey, {
    ...known,
    pages: [{ ...first!, total: latest.total, data: [...visits, ...first!.data] }, ...others],
  });
}

/** The products that the user has looked at, the last one first, and the number of all visits. */
export function useGetSearchHistory(enabled = true) {
  const visits = useInfiniteQuery({
    queryKey: searchHistoryKey,
    queryFn: ({ pageParam }) => readVisits(pageParam),
    initialPageParam: 1,
    getNextPageParam: ({ data, pageParam }) => (data.length < pageSize ? undefined : pageParam),
    select: visitsOf,
    refetchOnMount: false,
    enabled,
  });
  const isFocused = useIsFocused();
  const isOutdated = isFocused && visits.isStale && visits.data !== undefined;
  useEffect(() => {
    if (isOutdated) inBackground(addLatestVisits(), 'The latest visits are missing');
  }, [isOutdated]);
  return visits;
}

/** Comparisons that were made in shops, the latest first. */
export const useStoreModeSessions = () =>
  useInfiniteQuery({
    queryKey: ['store_mode_log'],
    queryFn: async ({ pageParam }) => ({
      data: (await getRecentStoreModeSessions(pageParam)).data.log_store_modes ?? [],
    }),
    initialPageParam: undefined as number | undefined,
    getNextPageParam: ({ data }) => (data.length < sessionsAtOnce ? undefined : data.at(-1)?.id),
    select: allRows,
  });
