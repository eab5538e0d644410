import { useQuery } from '@tanstack/react-query';
import { useCallback } from 'react';

import {
  getEvaluationStep,
  mapProductsToSchedule,
  transformProductsToIngredientsSteps,
} from '@/product-knowledge/ingredients/ingredientSteps';
import {
  type EvaluationRow,
  getRoutineEvaluationScore,
} from '@/product-knowledge/routine-steps/routineEvaluation';
import { useWarningOf } from '@/product-match/useProductMatch';
import { useRoutineProductsStore } from '@/routine-core/store/routineProductsStore';
import { evaluateRoutineIngredients } from '@/server-access/endpoints/routines';

import type { EvaluatedProduct } from './evaluation';
import type { GoalScores } from './generateAdvice';

/**
 * How well products serve each skin goal. Products of a list count as if each were used at its usual step; those
 * that the user is warned of are left out.
 */
export function useEvaluateRoutine(evaluated: readonly EvaluatedProduct[], from_routine: boolean) {
  const warningOf = useWarningOf();
  const products = evaluated.filter((product) => !warningOf(product));
  const pairs = transformProductsToIngredientsSteps(
    from_routine ? products : mapProductsToSchedule(products),
  );
  return useQuery({
    // Cache key: ids aren't enough, because routine and catalogue products may share one, and schedules change.
    queryKey: ['evaluate_routine', products.map(({ id }) => id).join(','), pairs],
    queryFn: async (): Promise<GoalScores> => {
      const { data: rows } = await evaluateRoutineIngredients(pairs);
      return Array.isArray(rows) ? getRoutineEvaluationScore(pairs, rows as EvaluationRow[]) : [];
    },
  });
}

/** Finds the products of the user's routine that bring an ingredient at a step. */
export function useGetRelevantProducts() {
  const products = useRoutineProductsStore((store) => store.products);
  const warningOf = useWarningOf();
  return useCallback(
    (ingredients: string, step: string) => {
      const [ingredient = ''] = ingredients.split(', ');
      return products.filter(
        (product) =>
          (product.schedule.evaluation_step || getEvaluationStep(product.sub_group)) === step &&
          product.ingredients_normalized?.includes(ingredient) &&
          !warningOf(product),
      );
    },
    [products, warningOf],
  );
}
