import { type SpecialIngredientsData, processIngredientData, type UsageDictionary } from './ingredientUsage';

/** A product's special ingredients: how to use them, and what they promise. */
export type ProcessedIngredients = {
  [Usage in keyof SpecialIngredientsData]: SpecialIngredientsData[Usage] | null;
} & {
  /** The effects that the ingredients promise, as keys with the value 1. */
  ingredientsGoals?: Record<string, 1>;
  /** The ingredients behind each effect. */
  goalToIngredients?: Record<string, string[]>;
};

export function ingredientEffects(dictionary: UsageDictionary): ProcessedIngredients {
  const usage = processIngredientData(dictionary);
  const goalToIngredients: Record<string, string[]> = {};
  for (const [ingredient, effects] of Object.entries(usage.expectationTime)) {
    for (const effect of Object.keys(effects)) (goalToIngredients[effect] ??= []).push(ingredient);
  }
  const ingredientsGoals = Object.fromEntries(
    Object.keys(goalToIngredients).map((goal) => [goal, 1 as const]),
  );
  return { ingredientsGoals, goalToIngredients, ...usage };
}
