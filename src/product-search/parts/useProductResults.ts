import { useEffect, useMemo, useState } from 'react';

import { useDebounce } from '@/server-access/utilities/useDebounce';

import { askAgain, type ResultPage, useProductPages } from '../queries';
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
  const { data, isFetching, hasNextPage, fetchNextPage, refetch } = search;
  /** The hits are those of the search before. */
  const isOutdated = search.isPlaceholderData;
  const pages = data?.pages ?? noPages;

  const hasPages = !!data && !isOutdated;
  const isRefused = search.failureReason !== null;
  const hasFailed = isRefused && !hasPages;

  // From the pages on the screen, so that cached results bring their own count back with them; without an answer
  // there is nothing to count.
  const total = hasFailed ? null : isOutdated ? undefined : pages[0]?.total;
  useEffect(() => {
    if (total !== undefined) setTotalResults(total);
  }, [total, setTotalResults]);

  const asked = JSON.stringify([term, meiliFilters, sortBy]);
  const [shownSearch, setShownSearch] = useState(asked);
  if (!isOutdated && shownSearch !== asked) setShownSearch(asked);

  const isWaiting = isOutdated && isFetching;
  const hasWaited = useDebounce(isWaiting, 400);

  return {
    hits: useMemo(() => pages.flatMap((page) => page.data), [pages]),
    isLoading: isFetching || isTyping,
    isOutdated,
    /** The user waits for an answer; most come before anybody notices. */
    isSlow: isWaiting && hasWaited,
    /** Stays the same while the hits belong to one search, however many pages of it are there. */
    shownSearch,
    /** Told with the first failure; the search goes on trying by itself, at growing distances. */
    hasFailed,
    hasNextPageFailed: isRefused && hasPages && (search.isFetchingNextPage || search.isFetchNextPageError),
    loadMore: () => {
      if (hasNextPage && hasPages && !isFetching && !isTyping) void fetchNextPage();
    },
    refresh: () => refetch(),
    retry: () => askAgain(['searchbar'], () => (hasPages ? fetchNextPage() : refetch())),
  };
}
