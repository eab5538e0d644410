import { queryClient } from '@/server-access/queryClient';
import { specialIngredientsQuery } from '@/server-access/referenceQueries';
import { ingredientEffects } from '@/product-knowledge/ingredients/ingredientEffects';
import { specialIngredientsDict } from '@/product-knowledge/ingredients/ingredientUsage';

type Ingredients = readonly string[] | null | undefined;

/** Looks a product's ingredients up in the cached special-ingredient list; empty before that has loaded. */
export const specialIngredientsSingleProduct = (ingredients: Ingredients) =>
  specialIngredientsDict(ingredients, queryClient.getQueryData(specialIngredientsQuery().queryKey));

export const processSpecialIngredientsData = (ingredients: Ingredients) =>
  ingredientEffects(specialIngredientsSingleProduct(ingredients));
