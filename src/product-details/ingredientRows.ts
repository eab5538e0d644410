import type { ProductDetails } from '@/product-knowledge/catalogueProduct';
import type { Qualities } from '@/product-knowledge/ingredients/summarizeQualities';
import { type QualityClass, qualityClass } from '@/product-knowledge/ingredients/quality';

/** The parameters of the ingredients screen, as the product screen passes them. */
export interface IngredientsParams extends Pick<
  ProductDetails,
  'ingredients' | 'ingredients_normalized' | 'ingredient_qualities'
> {
  /** Facts about noteworthy ingredients, by normalized name. */
  noteworthy_ingredients?: object | null;
  qualities?: Qualities;
  /** The filter that is on when the screen opens, written as "show_" and its name. */
  initial_filter?: string;
}

export interface IngredientRow {
  /** The ingredient's name as printed on the label. */
  ingredient: string;
  /** The normalized name, used by the server and in the user's lists. */
  queryName: string;
  /** The ingredient's position on the label, from 1. */
  position: number;
  quality: QualityClass;
  isNoteworthy: boolean;
  isBlacklisted: boolean;
  isWhitelisted: boolean;
}

type Names = readonly string[] | null | undefined;

/** The rows of the ingredients screen; undefined if the product was never analysed. */
export function ingredientRows(
  { ingredients, ingredients_normalized, ingredient_qualities, noteworthy_ingredients }: IngredientsParams,
  saved: { blacklisted: Names; whitelisted: Names },
): IngredientRow[] | undefined {
  if (!ingredients || !ingredients_normalized || !ingredient_qualities || !noteworthy_ingredients) return;
  const noteworthy = new Set(Object.keys(noteworthy_ingredients));
  const blacklisted = new Set(saved.blacklisted);
  const whitelisted = new Set(saved.whitelisted);
  return ingredients_normalized
    .map((queryName, index) => ({
      ingredient: ingredients[index] ?? queryName,
      queryName,
      position: index + 1,
      quality: qualityClass(ingredient_qualities[index]),
      isNoteworthy: noteworthy.has(queryName),
      isBlacklisted: blacklisted.has(queryName),
      isWhitelisted: whitelisted.has(queryName),
    }))
    .filter(({ ingredient }) => ingredient);
}

/** The filter of the ingredients screen: all of one quality, or the noteworthy ones. */
export type IngredientFilter = QualityClass | 'noteworthy';

const filters = ['noteworthy', 'positive', 'negative', 'questionable', 'neutral'] as const;

export const readFilter = (initial_filter = ''): IngredientFilter | null =>
  filters.find((filter) => initial_filter === `show_${filter}`) ?? null;

export function visibleRows(
  rows: readonly IngredientRow[],
  filter: IngredientFilter | null,
  isAlphabetical: boolean,
): IngredientRow[] {
  const shown = rows.filter(
    ({ quality, isNoteworthy }) => !filter || (filter === 'noteworthy' ? isNoteworthy : quality === filter),
  );
  return isAlphabetical ? shown.sort((one, other) => one.ingredient.localeCompare(other.ingredient)) : shown;
}
