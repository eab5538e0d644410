import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';

import { useDebounce } from '@/app-shell/user/useDebounce';

import { type ResultPage, useProductPages } from '../queries';
import { useProductSearchState } from '../searchbarHooks';

const typingPause = 500;
const noPages: ResultPage[] = [];

/** The results of the search as it stands in the store, found once the typing pauses. */
export function useProductResults() {
  const { searchTerm, meiliFilters, meiliFiltersDefault, init, sortBy, setTotalResults } =
    useProductSearchState();
  const term = useDebounce(searchTerm, searchTerm ? typingPause : 0);
  const isTyping = term !== searchTerm;
  const isAsked = term !== '' || (meiliFilters ?? []).join(',') !== meiliFiltersDefault;

  const search = useProductPages({
    term,
    filters: meiliFilters,
    sort: sortBy?.sort,
    // The first letter drops the filters at once: searching then would list the whole catalogue for a moment.
    enabled: init && isAsked && !isTyping,
  });
  const { data, isPlaceholderData, isFetching, hasNextPage, fetchNextPage, refetch } = search;
  const pages = data?.pages ?? noPages;
  const total = isPlaceholderData ? undefined : pages[0]?.total;

  // From the pages on the screen, so that cached results bring their own count back with them.
  useEffect(() => {
    if (total !== undefined) setTotalResults(total);
  }, [total, setTotalResults]);

  const queryClient = useQueryClient();
  return {
    hits: useMemo(() => pages.flatMap((page) => page.data), [pages]),
    total,
    isLoading: isFetching || isTyping,
    /** The hits are those of the search before. */
    isOutdated: isPlaceholderData,
    /** The search itself failed; it goes on trying on its own, at growing distances. */
    hasFailed: search.failureReason !== null && (isPlaceholderData || !data),
    hasNextPageFailed: search.failureReason !== null && !isPlaceholderData && !!data,
    loadMore: () => {
      if (hasNextPage && !isFetching && !isTyping && !isPlaceholderData) void fetchNextPage();
    },
    refresh: () => refetch(),
    retry: async () => {
      // Whoever presses "Try again" doesn't wait for the next attempt of the cache.
      await queryClient.cancelQueries({ queryKey: ['searchbar'] });
      await (data && !isPlaceholderData ? fetchNextPage() : refetch());
    },
  };
}
