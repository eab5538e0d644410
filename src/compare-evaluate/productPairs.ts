import type { ComparedProduct } from '@/product-knowledge/ingredients/ingredientCompatibility';
import type { ScheduledCompatibility, ScheduledPair } from '@/routine-core/schedule/scheduleCompatibility';
import type { SimpleProduct } from '@/routine-core/SimpleProductCard';

interface PairedProduct extends SimpleProduct {
  id: number;
}

/** Two products of a routine that are better kept apart. */
export interface ProductPair extends Pick<ScheduledPair, 'overlapDays' | 'overlapWeekDays' | 'interactions'> {
  /** Of both products. */
  id: string;
  product1: PairedProduct;
  product2: PairedProduct;
}

const shown = (id: number, { name, brand, image_thumbnail_link }: Omit<ComparedProduct, 'id'>) => ({
  id,
  name,
  brand,
  image: image_thumbnail_link,
});

/** Each two products once, although each of them may know of the other. */
export function findProductPairs(entries: readonly ScheduledCompatibility[]): ProductPair[] {
  const pairs = new Map<string, ProductPair>();
  for (const entry of entries) {
    for (const partner of entry.interactions) {
      const id = [entry.id, partner.other_id].map(String).sort().join('-');
      if (pairs.has(id)) continue;
      const { overlapDays, overlapWeekDays, interactions } = partner;
      pairs.set(id, {
        id,
        product1: shown(entry.id, entry),
        product2: shown(partner.other_id, partner),
        overlapDays,
        overlapWeekDays,
        interactions,
      });
    }
  }
  return [...pairs.values()];
}
