import { priceConverter } from '@/product-knowledge/shopping/prices';
import type { Care } from '@/product-knowledge/productWarning';
import { createDefaultSort } from '@/product-search/defaultSort';
import { thresholdForStep, withCare } from '@/product-search/searchCare';
import type { SearchFiltersInput } from '@/product-search/filters/searchFilters';

/** Whose skin the products of a step have to suit. */
export interface SearchingPerson {
  skinType: string;
  skinConcerns: readonly string[];
  /** What the template is to do for this person. */
  targetConcerns: readonly string[];
  /** Words that keep a product out by its name. */
  exclusionWords: readonly string[];
  care: Care;
}

export type SuggestionKind = 'overall' | 'popular' | 'cheap' | 'nearest';

/** What every step offers; the nearest come in where it finds nothing. */
export const suggestionKinds: readonly SuggestionKind[] = ['overall', 'popular', 'cheap'];

/** A search that the search screen can take over as it is. */
export interface SuggestionSearch {
  filters: SearchFiltersInput;
  sortBy: readonly string[];
  /** How well a product must do what the template is for. */
  targetThreshold: number;
}

/** Less than a search asks, or steps stay empty. */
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
      // Of the same kind and without what the person avoids, whatever it does besides.
      filters: { ...overall, ingredient_filter: [], targetConcerns: [], skinConcerns: [] },
      sortBy: sort,
    },
  };
}
