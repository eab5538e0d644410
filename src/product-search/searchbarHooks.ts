import { useState } from 'react';
import { useShallow } from 'zustand/react/shallow';

import { type NewSearch, searchbarStore } from './searchbarStore';
import { countSelectedFilters } from './filters/searchFilters';

/**
 * What the result list of a search reads and writes in the store. It doesn't change while another search runs on a
 * screen above, so that the list keeps its scroll position.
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

/** The state and actions of the bar above the search results. */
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
