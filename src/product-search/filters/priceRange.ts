import type { PriceRange } from './searchFilters';

export interface PriceBounds {
  lower?: number;
  upper?: number;
}

export const boundsOf = (price: PriceRange | undefined): PriceBounds => ({
  lower: price?.[0] ?? undefined,
  upper: price?.[1] ?? undefined,
});

/** The price filter for two bounds; undefined without any, because then any price will do. */
export function priceRangeOf({ lower, upper }: PriceBounds): PriceRange | undefined {
  if (upper !== undefined) return [lower ?? null, upper];
  return lower === undefined ? undefined : [lower];
}

interface PriceMessage {
  key: 'all' | 'atLeast' | 'atMost' | 'range';
  values: Record<string, number>;
}

/** The sentence that says which prices will be searched, with its amounts. */
export function priceMessage({ lower, upper }: PriceBounds): PriceMessage {
  if (lower !== undefined && upper !== undefined) {
    return { key: 'range', values: { min: Math.min(lower, upper), max: Math.max(lower, upper) } };
  }
  if (lower !== undefined) return { key: 'atLeast', values: { price: lower } };
  if (upper !== undefined) return { key: 'atMost', values: { price: upper } };
  return { key: 'all', values: {} };
}
