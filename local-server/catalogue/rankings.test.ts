import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { matchScore } from '@/product-knowledge/match/matchScore';
import type { SkinProfile } from '@/product-knowledge/skin/skinModel';

import { createCatalogue } from './createCatalogue';

const products = createCatalogue()['product-filters'] as unknown as CatalogueProduct[];

function topTen(profile: SkinProfile): CatalogueProduct[] {
  const scored = products.map((product) => ({ product, score: matchScore(product, profile)?.score ?? -1 }));
  return scored
    .sort((one, other) => other.score - one.score)
    .slice(0, 10)
    .map(({ product }) => product);
}

test('oily, acne-prone skin is offered light products with an active against acne, and nothing that clogs', () => {
  const best = topTen({
    skinType: 'oily',
    skinConcerns: ['concern_mild_acne', 'concern_inflamed_acne', 'concern_blackheads', 'concern_pores'],
  });
  const againstAcne = ['BHA', 'Plant_based_BHA', 'Azelaic Acid', 'Sulfur', 'Dibenzoyl Peroxide'];
  for (const { ingredient_filter, consistency, tag_comedogenic } of best) {
    expect(ingredient_filter?.some((key) => againstAcne.includes(key))).toBe(true);
    expect(['heavy cream', 'butter', 'balm', 'oil']).not.toContain(consistency);
    expect(tag_comedogenic).toBe(false);
  }
});

test('dry, sensitive skin is offered rich products without scent or strong acids', () => {
  const best = topTen({
    skinType: 'dry',
    skinConcerns: ['concern_sensitive_skin', 'concern_redness', 'concern_very_dry_skin'],
  });
  const harsh = ['AHA', 'BHA', 'Vitamin_A', 'Sulfur'];
  for (const { ingredient_filter, tag_fragrance } of best) {
    expect(ingredient_filter?.filter((key) => harsh.includes(key))).toEqual([]);
    expect(tag_fragrance).toBe(false);
  }
});
