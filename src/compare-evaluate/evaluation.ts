import type { CompatibilityEntry } from '@/product-knowledge/ingredients/ingredientCompatibility';
import {
  processIngredientData,
  type SpecialIngredient,
  specialIngredientsDict,
} from '@/product-knowledge/ingredients/ingredientUsage';
import {
  extractDataFromProducts,
  type ProductSetSummary,
  type SetProduct,
} from '@/product-knowledge/match/productSetSummary';
import type { SkinProfile } from '@/product-knowledge/skin/skinModel';
import type { RoutineProduct } from '@/routine-core/store/routineProduct';
import { buildProductCompatibilityDataWithSchedule } from '@/routine-core/schedule/scheduleCompatibility';

import type { GoalScores } from './generateAdvice';
import { buildProductCompatibilityData } from './productCompatibility';
import { productsToCompare, type ProductOrScan } from './productsToCompare';

/** A product of a list, or of a routine with its schedule. */
export type EvaluatedProduct = SetProduct &
  ProductOrScan &
  Partial<Pick<RoutineProduct, 'schedule' | 'product_id'>>;

/** What the products of a list or routine together do for the user. */
export interface Evaluation extends ProductSetSummary {
  scores: GoalScores;
  /** The interactions between the products' ingredients. */
  compatibility: readonly CompatibilityEntry[];
}

const areScheduled = (products: readonly EvaluatedProduct[]): products is RoutineProduct[] =>
  products.every(({ schedule }) => schedule);

interface EvaluationKnowledge {
  profile: SkinProfile;
  scores: GoalScores;
  table: readonly SpecialIngredient[];
  /** All products of the routine, of which some may not be evaluated. */
  routine?: readonly RoutineProduct[];
  today: string;
  /** Whether the user is warned of a product, however high its score is. */
  isWarned: (product: EvaluatedProduct) => boolean;
}

export function evaluate(
  products: readonly EvaluatedProduct[],
  isRoutine: boolean,
  { profile, scores, table, isWarned, ...calendar }: EvaluationKnowledge,
): Evaluation {
  const compatibility =
    isRoutine && areScheduled(products)
      ? buildProductCompatibilityDataWithSchedule(products, table, calendar)
      : buildProductCompatibilityData(productsToCompare(products), table, false);
  // Looks the ingredients up again, because the facts that came with the products may be older than the table.
  const informed = products.map((product) => ({
    ...product,
    specialIngredientsData: processIngredientData(
      specialIngredientsDict(product.ingredients_normalized, table),
    ),
  }));
  const summary = extractDataFromProducts(informed, profile);
  const overall_matches = summary.overall_matches.map((match, place) =>
    isWarned(products[place]!) ? { ...match, overallScore: null } : match,
  );
  // Products that the user is warned of count neither for concerns nor for effects.
  const { matched_concerns, expectation_time } = extractDataFromProducts(
    informed.filter((product) => !isWarned(product)),
    profile,
  );
  return { ...summary, overall_matches, matched_concerns, expectation_time, scores, compatibility };
}
