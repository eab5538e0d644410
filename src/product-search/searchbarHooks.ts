import { useShallow } from 'zustand/react/shallow';

import { searchbarStore } from './searchbarStore';
import { countSelectedFilters } from './filters/searchFilters';

/** What the result list searches for, and where it reports what it found. */
export const useProductSearchState = () =>
  searchbarStore(
    useShallow((state) => ({
      searchTerm: state.filters.searchTerm,
      meiliFilters: state.meiliFilters,
      meiliFiltersDefault: state.meiliFiltersDefault,
      setProductIds: state.setProductIds,
      init: state.init,
      sortBy: state.sortBy,
      setTotalResults: state.setTotalResults,
    })),
  );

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
