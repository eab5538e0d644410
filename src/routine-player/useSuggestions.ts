import { useQuery } from '@tanstack/react-query';

import { generateMeiliQuery } from '@/product-search/meiliQuery';
import { askSearchServer, type SearchHit } from '@/product-search/queries';

import { suggestionKinds, type SuggestionKind, type SuggestionSearch } from './suggestionSearches';

const shown = 3;

/** The three products of a kind that fit a step best; those with the step's ingredient in their names come first. */
export function useSuggestions(
  kind: SuggestionKind,
  { filters, sortBy, targetThreshold }: SuggestionSearch,
  named: readonly string[] = [],
) {
  const filterFor = (getFilters: SuggestionSearch['filters']) =>
    generateMeiliQuery({ getFilters, threshold: 0.7, targetThreshold }) ?? undefined;
  const filter = filterFor(filters);
  return useQuery({
    queryKey: ['recommendedRoutine_', filter, named, filters.skinType?.[0], suggestionKinds.indexOf(kind)],
    queryFn: async (request) => {
      const ask = async (wanted: string[] | undefined) => {
        const options = { filter: wanted, sort: [...sortBy], limit: shown };
        const term = filters.searchTerm ?? '';
        return (await askSearchServer<SearchHit>('product-filter', term, options, request)).hits;
      };
      const first = named.length > 0 ? await ask(filterFor({ ...filters, add_name_tokens: named })) : [];
      if (first.length === shown) return first;
      const others = (await ask(filter)).filter(({ id }) => first.every((hit) => hit.id !== id));
      return [...first, ...others].slice(0, shown);
    },
  });
}
