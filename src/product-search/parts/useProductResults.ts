import { useEffect, useMemo, useState } from 'react';

import { failureOf } from '@/server-access/reading';
import { allRows } from '@/server-access/pagedQueries';
import { useDebounce } from '@/platform/clock/useDebounce';

import { type SearchHit, useProductPages } from '../queries';
import { useProductSearchState } from '../searchbarHooks';
import type { NewSearch } from '../searchbarStore';

const typingPause = 500;
const nothing: SearchHit[] = [];

/** The results of the current search. Typing is debounced. */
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
    // No search while the user types: the first letter removes the filters, which would list the whole catalogue for a
    // moment.
    enabled: init && isAsked && !isTyping,
  });
  const { data, isPlaceholderData: isOutdated } = search;

  // The total comes from the pages shown, so cached results restore theirs; a failed search has none.
  const total = failureOf(search) ? null : isOutdated ? undefined : data?.pages[0]?.total;
  useEffect(() => {
    if (isRunning && total !== undefined) setTotalResults(total);
  }, [isRunning, total, setTotalResults]);

  const asked = JSON.stringify([term, meiliFilters, sortBy]);
  const [shownSearch, setShownSearch] = useState(asked);
  if (!isOutdated && shownSearch !== asked) setShownSearch(asked);

  const hits = useMemo(() => data && allRows(data), [data]);
  return {
    // Without a search nothing will load: an empty list keeps the loading state away.
    hits: { ...search, data: hits ?? (isAsked ? undefined : nothing) },
    /** Identifies the search that the shown results belong to, whatever number of pages is loaded. */
    shownSearch,
  };
}
