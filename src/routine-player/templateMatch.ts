import { processSpecialIngredientsData } from '@/product-match/cachedIngredients';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { calculateOverallScoreSimplified } from '@/product-match/currentUserMatch';
import { quickMatch } from '@/product-knowledge/match/quickMatch';

/** Matches a product with a template's concerns. The overall score still counts all concerns of the user. */
export const processProductForRoutineTemplate = (
  product: Partial<CatalogueProduct>,
  concerns: readonly string[],
  skinType: string,
  effectsOf = processSpecialIngredientsData,
) => ({
  ...quickMatch(product, { skinType, skinConcerns: concerns }, effectsOf),
  overallScore: calculateOverallScoreSimplified({ ...product, sub_group: product.sub_group || '' }),
});
