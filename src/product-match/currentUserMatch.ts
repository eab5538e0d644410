import { t } from '@/language/t';
import { userDetails } from '@/account/userDetails';
import type { CatalogueProduct, ProductScores } from '@/product-knowledge/catalogueProduct';
import { judgeProduct, type ProductToProcess } from '@/product-knowledge/judgeProduct';
import { matchScore } from '@/product-knowledge/matchScore';
import { quickMatch } from '@/product-knowledge/quickMatch';
import { explainScores } from '@/product-knowledge/scoreExplanations';
import { categorizeGoals } from '@/product-knowledge/skinGoals';

import { processSpecialIngredientsData } from './cachedIngredients';

/*
 * The judgements of this folder for the signed-in user, by the profile, the language and the special-ingredient
 * list of this moment.
 */

export const calculateOverallScoreSimplified = (
  product: ProductScores | null | undefined,
  withExplanation = false,
) => matchScore(product, userDetails.getState(), withExplanation ? t : undefined);

export const getRoutineGoals = () => categorizeGoals(userDetails.getState());

export const processProductSimple = (product: Partial<CatalogueProduct> | null | undefined) =>
  quickMatch(product, userDetails.getState(), processSpecialIngredientsData);

export const processProduct = (call: ProductToProcess) =>
  judgeProduct(call, userDetails.getState(), processSpecialIngredientsData, t);

export const populateScoreExplanation = (product: Parameters<typeof explainScores>[0]) =>
  explainScores(product, userDetails.getState(), t);
