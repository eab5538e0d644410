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
import { useRoutineProductsStore } from '@/routine-core/store/routineProductsStore';
import { evaluateRoutineIngredients } from '@/server-access/endpoints/routines';

import type { EvaluatedProduct } from './evaluation';
import type { GoalScores } from './generateAdvice';

/** How well products serve each goal of the skin; those of a list as if each were used at its usual step. */
export function useEvaluateRoutine(products: readonly EvaluatedProduct[], from_routine: boolean) {
  const pairs = transformProductsToIngredientsSteps(
    from_routine ? products : mapProductsToSchedule(products),
  );
  return useQuery({
    // The ids of routine products and of catalogue products overlap, and a schedule can change.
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
  return useCallback(
    (ingredients: string, step: string) => {
      const [ingredient = ''] = ingredients.split(', ');
      return products.filter(
        ({ schedule, sub_group, ingredients_normalized }) =>
          (schedule.evaluation_step || getEvaluationStep(sub_group)) === step &&
          ingredients_normalized?.includes(ingredient),
      );
    },
    [products],
  );
}
