import { queryClient } from '@/server-access/queryClient';
import { specialIngredientsQuery } from '@/server-access/referenceQueries';
import { ingredientEffects } from '@/product-knowledge/ingredients/ingredientEffects';
import { specialIngredientsDict } from '@/product-knowledge/ingredients/ingredientUsage';

type Ingredients = readonly string[] | null | undefined;

/** What the fetched special-ingredient list says of a product's ingredients; nothing before it has arrived. */
export const specialIngredientsSingleProduct = (ingredients: Ingredients) =>
  specialIngredientsDict(ingredients, queryClient.getQueryData(specialIngredientsQuery().queryKey));

export const processSpecialIngredientsData = (ingredients: Ingredients) =>
  ingredientEffects(specialIngredientsSingleProduct(ingredients));
