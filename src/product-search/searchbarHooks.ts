import { useState } from 'react';
import { useShallow } from 'zustand/react/shallow';

import { type NewSearch, searchbarStore } from './searchbarStore';
import { countSelectedFilters } from './filters/searchFilters';

/**
 * What the result list of a search asks for, and where it reports what it found. It stays as it is while another
 * search runs on a screen above, so that the list keeps its place.
 */
export function useProductSearchState(search: NewSearch) {
  const current = searchbarStore(
    useShallow((state) => ({
      isRunning: state.running === search,
      searchTerm: state.filters.searchTerm,
      meiliFilters: state.meiliFilters,
      meiliFiltersDefault: state.meiliFiltersDefault,
      setProductIds: state.setProductIds,
      init: state.init,
      sortBy: state.sortBy,
      setTotalResults: state.setTotalResults,
    })),
  );
  const [own, setOwn] = useState(current);
  if (current.isRunning && current !== own) setOwn(current);
  return { ...own, isRunning: current.isRunning };
}

/** What the bar above the results shows and does. */
export const useProductSearchActions = () =>
  searchbarStore(
    useShallow((state) => ({
      restoreFilters: state.restoreFilters,
      resetFilters: state.resetFilters,
      searchTerm: state.filters.searchTerm,
      selectedFilters: countSelectedFilters(state.filters),
      totalResults: state.totalResults,
    })),
  );

export const useProductSearchTargetConcerns = () =>
  searchbarStore(useShallow((state) => ({ skinConcerns: state.filters.targetConcerns })));
