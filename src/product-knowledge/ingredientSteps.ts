import type { CatalogueProduct } from './catalogueProduct';
import { routineSteps } from './routineSteps';

/** An ingredient and the evaluation step at which it is used. */
export type IngredientStep = [ingredient: string, step: string];

type ScheduledProduct = Pick<CatalogueProduct, 'ingredients_normalized'> & {
  schedule?: { step?: string | null; evaluation_step?: string | null } | null;
};

/** What the routine evaluator is asked about; products without an evaluation step have no part in it. */
export function transformProductsToIngredientsSteps(products: readonly ScheduledProduct[]): IngredientStep[] {
  return products.flatMap(({ schedule, ingredients_normalized }) => {
    const step =
      schedule?.evaluation_step ||
      routineSteps.find(({ category }) => category === schedule?.step)?.evaluation_step;
    return step ? (ingredients_normalized ?? []).map((name): IngredientStep => [name, step]) : [];
  });
}
