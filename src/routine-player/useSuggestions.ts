import { useQuery } from '@tanstack/react-query';

import { generateMeiliQuery } from '@/product-search/meiliQuery';
import { askSearchServer, type SearchHit } from '@/product-search/queries';

import {
  stepTargetThreshold,
  suggestionKinds,
  type SuggestionKind,
  type SuggestionSearch,
} from './suggestionSearches';

/** The three products of a kind that fit a step best. */
export function useSuggestions(kind: SuggestionKind, { filters, sortBy }: SuggestionSearch) {
  const filter = generateMeiliQuery({
    getFilters: filters,
    threshold: 0.7,
    targetThreshold: stepTargetThreshold,
  });
  return useQuery({
    queryKey: ['recommendedRoutine_', filter, filters.skinType?.[0], suggestionKinds.indexOf(kind)],
    queryFn: async (request) => {
      const options = { filter: filter ?? undefined, sort: [...sortBy], limit: 3 };
      const { hits } = await askSearchServer<SearchHit>(
        'product-filter',
        filters.searchTerm ?? '',
        options,
        request,
      );
      return hits;
    },
  });
}
