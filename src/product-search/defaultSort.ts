import { priceConverter } from '@/product-knowledge/shopping/prices';

import type { PriceRange } from './filters/searchFilters';

export interface SearchSort {
  sort: readonly string[];
}

let maximumPrice: number | undefined;

/** The top of the price range, 200 euros in the display currency that the app started with. */
function defaultMaximumPrice(): number {
  maximumPrice ??= Math.round(priceConverter(200) ?? 200);
  return maximumPrice;
}

/** Sorts products by their scores for the skin type, then for the concerns, then by price if the user set a range. */
export function createDefaultSort(
  skinType: string | null | undefined,
  skinConcerns: readonly string[] | null | undefined,
  price: PriceRange | null | false | undefined,
  popular = false,
  tail: readonly string[] = [],
): SearchSort {
  const limitsPrice = Array.isArray(price) && price[0] !== 0 && price[1] !== defaultMaximumPrice();
  return {
    sort: [
      ...(skinType ? [`${skinType}:desc`] : []),
      ...(skinConcerns ?? []).map((concern) => `${concern}:desc`),
      ...(limitsPrice ? ['price_euro_affiliates:asc'] : []),
      ...(popular ? ['number_of_reviews:desc', 'number_of_shares:desc'] : []),
      ...(tail.length > 0 ? tail : ['efficiency:desc', 'base_score:desc']),
    ],
  };
}
