import { priceConverter } from '@/product-knowledge/shopping/prices';
import type { Care } from '@/product-knowledge/productWarning';
import { createDefaultSort } from '@/product-search/defaultSort';
import { thresholdForStep, withCare } from '@/product-search/searchCare';
import type { SearchFiltersInput } from '@/product-search/filters/searchFilters';

/** Whose skin the products of a step have to suit. */
export interface SearchingPerson {
  skinType: string;
  skinConcerns: readonly string[];
  /** The concerns that the template targets for this user. */
  targetConcerns: readonly string[];
  /** Products with one of these words in their names are left out. */
  exclusionWords: readonly string[];
  care: Care;
}

export type SuggestionKind = 'overall' | 'popular' | 'cheap' | 'nearest';

/** The lists of suggestions for each step; "nearest" replaces them when they are empty. */
export const suggestionKinds: readonly SuggestionKind[] = ['overall', 'popular', 'cheap'];

/** A search that the search screen can take over as it is. */
export interface SuggestionSearch {
  filters: SearchFiltersInput;
  sortBy: readonly string[];
  /** The least score that a product needs for the concerns of the template. */
  targetThreshold: number;
}

/** Lower than in the product search, whose threshold would leave some steps empty. */
const stepTargetThreshold = 0.7;

/** Euros up to which a product is called affordable. */
const affordable = 30;

const byPopularity = ['number_of_shares:desc', 'number_of_reviews:desc'];

export function suggestionSearches(
  filter: SearchFiltersInput,
  { skinType, skinConcerns, targetConcerns, exclusionWords, care }: SearchingPerson,
): Record<SuggestionKind, SuggestionSearch> {
  const overall: SearchFiltersInput = {
    ...withCare(filter, care),
    targetConcerns,
    skinConcerns: skinConcerns.filter((concern) => !targetConcerns.includes(concern)),
    skinType: [skinType],
    duplicate: false,
    name_tokens: exclusionWords,
  };
  const targetThreshold = thresholdForStep(care) ?? stepTargetThreshold;
  const { sort } = createDefaultSort(skinType, targetConcerns, null);
  return {
    overall: {
      filters: overall,
      targetThreshold,
      sortBy: createDefaultSort(skinType, targetConcerns, null, false, byPopularity).sort,
    },
    popular: {
      targetThreshold,
      filters: { ...overall, number_of_shares: [2] },
      sortBy: [...byPopularity, ...sort],
    },
    cheap: {
      targetThreshold,
      filters: { ...overall, price: [1, priceConverter(affordable)] },
      sortBy: ['price_euro_affiliates:asc', ...sort],
    },
    nearest: {
      targetThreshold,
      // Products of the same kind, without what the user avoids, but whatever their ingredients and effects.
      filters: { ...overall, ingredient_filter: [], targetConcerns: [], skinConcerns: [] },
      sortBy: sort,
    },
  };
}
