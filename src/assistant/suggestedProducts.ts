import { useQuery } from '@tanstack/react-query';

import { useCare, useUserDetails } from '@/account/userHooks';
import { skin_concerns } from '@/product-knowledge/skin/skinModel';
import { createDefaultSort } from '@/product-search/defaultSort';
import { generateMeiliQuery } from '@/product-search/meiliQuery';
import { askSearchServer, type SearchHit } from '@/product-search/queries';
import { withCare } from '@/product-search/searchCare';
import { readSearchParams } from '@/product-search/searchParams';

/** What an answer's filters ask for, by the profile of whoever asked. They come from outside: what doesn't fit is left out. */
function useWantedProducts(filters: object) {
  const { skinType, skinConcerns } = useUserDetails();
  const targetConcerns = skin_concerns.filter((concern) => concern in filters);
  const others = Object.entries(filters).filter(([field]) => !field.startsWith('concern'));
  const given = readSearchParams({ filters: Object.fromEntries(others) }).filters ?? {};
  const personal = {
    targetConcerns,
    skinConcerns: skinConcerns.filter((concern) => !targetConcerns.some((target) => target === concern)),
    skinType: skinType ? [skinType] : [],
  };
  return { given, personal, sort: createDefaultSort(skinType, skinConcerns, null, true).sort };
}

/** The three products that fit an answer best, and the search that shows all of them. */
export function useSuggestedProducts(filters: object) {
  const { given, personal, sort } = useWantedProducts(filters);
  const filter = generateMeiliQuery({
    // Leaves out what the user should stay away from: the assistant may not know of it.
    getFilters: withCare({ ...personal, ...given }, useCare()),
    threshold: 0.7,
    targetThreshold: 0.7,
  });
  const term = given.searchTerm ?? '';
  const query = useQuery({
    queryKey: ['chat_product_search', filter, term, sort],
    queryFn: async (request) => {
      const options = { filter: filter ?? [], sort: [...sort], limit: 3 };
      return (await askSearchServer<SearchHit>('product-filter', term, options, request)).hits;
    },
  });
  const search = {
    addPopularBrands: given.popular_brand_filter === 'true',
    filters: { ...given, ...personal },
  };
  return { query, search };
}
