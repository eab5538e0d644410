import type { ComparedProduct } from '@/product-knowledge/ingredients/ingredientCompatibility';
import type { ScheduledCompatibility, ScheduledPair } from '@/routine-core/schedule/scheduleCompatibility';

/** Two products of a routine that are better kept apart. */
export interface ProductPair extends Pick<ScheduledPair, 'overlapDays' | 'overlapWeekDays' | 'interactions'> {
  /** The pair's key, made of the ids of both products. */
  id: string;
  product1: ComparedProduct;
  product2: ComparedProduct;
}

/** The clashing pairs of products. Each may be listed under both products, but is returned once. */
export function findProductPairs(entries: readonly ScheduledCompatibility[]): ProductPair[] {
  const pairs = new Map<string, ProductPair>();
  for (const { interactions: partners, ...product1 } of entries) {
    for (const { other, other_id, overlapDays, overlapWeekDays, interactions } of partners) {
      const id = [product1.id, other_id].map(String).sort().join('-');
      if (pairs.has(id)) continue;
      pairs.set(id, { id, product1, product2: other, overlapDays, overlapWeekDays, interactions });
    }
  }
  return [...pairs.values()];
}
