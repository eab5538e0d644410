import type { PriceRange } from './searchFilters';

export interface PriceBounds {
  lower?: number;
  upper?: number;
}

export const boundsOf = (price: PriceRange | undefined): PriceBounds => ({
  lower: price?.[0] ?? undefined,
  upper: price?.[1] ?? undefined,
});

/** The filter's value for these bounds; without any, every product is wanted, whatever it costs. */
export function priceRangeOf({ lower, upper }: PriceBounds): PriceRange | undefined {
  if (upper !== undefined) return [lower ?? null, upper];
  return lower === undefined ? undefined : [lower];
}

interface PriceMessage {
  key: 'all' | 'atLeast' | 'atMost' | 'range';
  values: Record<string, number>;
}

/** Which sentence tells what the search will do, and with which amounts. */
export function priceMessage({ lower, upper }: PriceBounds): PriceMessage {
  if (lower !== undefined && upper !== undefined) {
    return { key: 'range', values: { min: Math.min(lower, upper), max: Math.max(lower, upper) } };
  }
  if (lower !== undefined) return { key: 'atLeast', values: { price: lower } };
  if (upper !== undefined) return { key: 'atMost', values: { price: upper } };
  return { key: 'all', values: {} };
}
