import { productCategories } from '@/product-knowledge/productCategories';
import type { Care } from '@/product-knowledge/productWarning';

import { createDefaultSort, type SearchSort } from './defaultSort';
import { default_subsets } from './filters/defaultSubsets';
import type { NewSearch } from './searchbarStore';
import { thresholdForSearch, withCare } from './searchCare';
import type { SearchFilters, SearchFiltersInput } from './filters/searchFilters';
import type { PersonalField, SearchParams } from './searchParams';

/** The facts about the user that shape a search. */
export interface SearchAudience extends Care {
  skinType: string | null | undefined;
  skinConcerns: readonly string[];
  countryCode: string | null | undefined;
  /** Words that keep a product out, see `useExclusionWords`. */
  exclusionWords: readonly string[];
}

/** A route's filters with category titles turned into sub-groups. If both are given, the later field wins. */
function routeRecord(filters: SearchFiltersInput = {}): SearchFiltersInput {
  const entries = Object.entries(filters).map(([field, value]): [string, unknown] => {
    if (field !== 'categories') return [field, value];
    const titles = value as SearchFilters['categories'];
    return [
      'sub_group',
      titles.flatMap((title) => productCategories.find((one) => one.title === title)?.data ?? []),
    ];
  });
  return Object.fromEntries(entries);
}

function startSort(params: SearchParams, audience: SearchAudience, filters: SearchFiltersInput): SearchSort {
  if (params.sortBy) return { sort: params.sortBy };
  if (params.fromSearchbar) {
    return { sort: [audience.skinType ? `${audience.skinType}:desc` : 'efficiency:desc'] };
  }
  // An empty price range still sorts by price, so that a new search begins with cheaper products.
  return createDefaultSort(filters.skinType?.[0], filters.skinConcerns, []);
}

/**
 * The search that a screen starts with: what the route asks for, laid over what the user's profile gives.
 * `limitedBrands` are the popular brands or those of one origin, when the route asks for them.
 */
export function startOfSearch(
  params: SearchParams,
  audience: SearchAudience,
  limitedBrands: readonly string[] | undefined,
): NewSearch {
  const { fromSearchbar, addPopularBrands, disable = ['regions'] } = params;
  // A brand's page shows all of its products, except for those that could harm the user.
  const care = fromSearchbar ? { ...audience, lifestyleChoices: [], blacklisted: [] } : audience;
  const route = withCare(routeRecord(params.filters), care);
  const term = params.query || route.searchTerm || '';
  const isOff = (field: PersonalField) => disable.includes(field);
  const number_of_shares = addPopularBrands ? [5] : [];

  const defaultFilters: Partial<SearchFilters> = {
    skinType: audience.skinType ? [audience.skinType] : [],
    skinConcerns: audience.skinConcerns,
    regions: [],
    sub_group: default_subsets,
    name_tokens: audience.exclusionWords,
    number_of_shares,
    ...withCare({}, audience),
  };
  const brandOfTerm = term ? [term] : [];
  // An empty list of brands would mean all brands; the empty name matches none.
  const isEmptyOrigin = !addPopularBrands && params.brandFilter && limitedBrands?.length === 0;
  const filters: SearchFiltersInput = {
    regions: fromSearchbar || isOff('regions') || !audience.countryCode ? [] : [audience.countryCode],
    sub_group: isOff('sub_group') ? [] : default_subsets,
    ...route,
    skinType: fromSearchbar || isOff('skinType') ? [] : defaultFilters.skinType,
    skinConcerns: fromSearchbar || isOff('skinConcerns') ? [] : audience.skinConcerns,
    searchTerm: fromSearchbar ? '' : term,
    brand: fromSearchbar ? brandOfTerm : isEmptyOrigin ? [''] : (limitedBrands ?? route.brand ?? []),
    number_of_shares,
    name_tokens: isOff('name_tokens') ? [] : audience.exclusionWords,
    base_products_only: route.base_products_only,
  };
  return {
    filters,
    defaultFilters,
    sortBy: startSort(params, audience, filters),
    searchThreshold: params.threshold,
    targetThreshold: params.targetThreshold ?? thresholdForSearch(audience, params.filters),
  };
}
