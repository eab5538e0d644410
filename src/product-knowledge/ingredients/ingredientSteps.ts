import type { CatalogueProduct } from '../catalogueProduct';
import { productCategories, type EvaluationStep } from '../productCategories';
import { routineSteps } from '../routine-steps/routineSteps';

/** An ingredient and the evaluation step at which it is used. */
export type IngredientStep = [ingredient: string, step: string];

type ScheduledProduct = Pick<CatalogueProduct, 'ingredients_normalized'> & {
  schedule?: { step?: string | null; evaluation_step?: string | null } | null;
};

/** The ingredients of a routine for its evaluation; products without an evaluation step are left out. */
export function transformProductsToIngredientsSteps(products: readonly ScheduledProduct[]): IngredientStep[] {
  return products.flatMap(({ schedule, ingredients_normalized }) => {
    const step =
      schedule?.evaluation_step ||
      routineSteps.find(({ category }) => category === schedule?.step)?.evaluation_step;
    return step ? (ingredients_normalized ?? []).map((name): IngredientStep => [name, step]) : [];
  });
}

/** The evaluation step of a product that is in no routine. */
export function getEvaluationStep(sub_group?: string | null): EvaluationStep {
  const category = productCategories.find(({ data }) => data.includes(sub_group?.toLowerCase() ?? ''));
  return category?.evaluation_step ?? 'serum';
}

/** Gives products the steps at which they are usually used, so that they can be evaluated like a routine. */
export const mapProductsToSchedule = <Product extends Pick<CatalogueProduct, 'sub_group'>>(
  products: readonly Product[],
) =>
  products.map((product) => ({
    ...product,
    schedule: { evaluation_step: getEvaluationStep(product.sub_group) },
  }));
