import { t } from '@/language/t';
import { userDetails } from '@/account/userDetails';
import type { ProductScores } from '@/product-knowledge/catalogueProduct';
import { judgeProduct, type ProductToProcess } from '@/product-knowledge/match/judgeProduct';
import { matchScore } from '@/product-knowledge/match/matchScore';
import { explainScores } from '@/product-knowledge/match/scoreExplanations';

import { processSpecialIngredientsData } from './cachedIngredients';

/*
 * Judgements for the signed-in user, by the profile, the language and the special-ingredient list of this moment.
 * Components follow these by `useProductMatch`.
 */

export const calculateOverallScoreSimplified = (
  product: ProductScores | null | undefined,
  withExplanation = false,
) => matchScore(product, userDetails.getState(), withExplanation ? t : undefined);

export const processProduct = (call: ProductToProcess) =>
  judgeProduct(call, userDetails.getState(), processSpecialIngredientsData, t);

export const populateScoreExplanation = (product: Parameters<typeof explainScores>[0]) =>
  explainScores(product, userDetails.getState(), t);
