import { useEffect, useMemo, useState } from 'react';

import { failureOf } from '@/server-access/reading';
import { allRows } from '@/server-access/pagedQueries';
import { useDebounce } from '@/platform/clock/useDebounce';

import { type SearchHit, useProductPages } from '../queries';
import { useProductSearchState } from '../searchbarHooks';
import type { NewSearch } from '../searchbarStore';

const typingPause = 500;
const nothing: SearchHit[] = [];

/** The results of the search as it stands in the store, found once the typing pauses. */
export function useProductResults(running: NewSearch) {
  const { isRunning, searchTerm, meiliFilters, meiliFiltersDefault, init, sortBy, setTotalResults } =
    useProductSearchState(running);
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
  const { data, isPlaceholderData: isOutdated } = search;

  // From the pages on the screen, so that cached results bring their own count back with them; without an answer
  // there is nothing to count.
  const total = failureOf(search) ? null : isOutdated ? undefined : data?.pages[0]?.total;
  useEffect(() => {
    if (isRunning && total !== undefined) setTotalResults(total);
  }, [isRunning, total, setTotalResults]);

  const asked = JSON.stringify([term, meiliFilters, sortBy]);
  const [shownSearch, setShownSearch] = useState(asked);
  if (!isOutdated && shownSearch !== asked) setShownSearch(asked);

  const hits = useMemo(() => data && allRows(data), [data]);
  return {
    // Without a search, an empty list stands in for data that will never load.
    hits: { ...search, data: hits ?? (isAsked ? undefined : nothing) },
    /** Stays the same while the hits belong to one search, however many pages of it are there. */
    shownSearch,
  };
}
