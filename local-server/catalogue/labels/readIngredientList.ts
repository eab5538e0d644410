import { tracesIn } from '@/product-knowledge/ingredients/traces';

import type { Ingredient } from '../ingredients/ingredientTable';
import { findIngredient } from './findIngredient';
import { kindsByName } from './kindsByName';
import { readPack } from './packText';
import { fewestInList, isMedicine, type LabelText, readLabel } from './readLabel';

export interface LabelIngredient {
  /** The ingredient's name as printed on the label. */
  label: string;
  /** The ingredient's name in the `ingredients_normalized` of products. */
  name: string;
  /** The ingredient in the catalogue; undefined if it is unknown. */
  known: Ingredient | undefined;
  /** The product tags that the ingredient sets, without "tag_". */
  kinds: ReadonlySet<string>;
  /** The ingredient's amount in percent, if the label names it. */
  percent?: number;
  isMedicine: boolean;
  /** Whether this is a main ingredient of a product for professional use. */
  isForPractices: boolean;
}

/** How many ingredients count as main ones; an acid further down the label only adjusts the pH. */
const mainIngredients = 5;

/** Reads the ingredients from a list of names, or from the text of a pack with reading errors and other texts. */
export function readIngredientList(list: string | readonly string[]): LabelIngredient[] {
  const {
    names,
    medicines,
    strengths,
    isForPractices = false,
  }: LabelText = typeof list === 'string' ? readLabel(list) : { names: list };
  const seen = new Set<string>();
  const ingredients = names.flatMap((label, position) => {
    const known = findIngredient(label);
    const name = known?.name ?? normalizeName(label);
    if (name === '' || seen.has(name)) return [];
    seen.add(name);
    const percent = strengths?.get(name);
    return [
      {
        label,
        name,
        known,
        kinds: known?.kinds ?? kindsByName(name),
        percent,
        isMedicine:
          isMedicine(label, known) ||
          medicines?.includes(label) === true ||
          (percent ?? 0) > (known?.facts.mostInCosmetics ?? Infinity),
        isForPractices: isForPractices && position < mainIngredients,
      },
    ];
  });
  const traces = tracesIn(ingredients.map(({ name }) => name));
  return ingredients.map((ingredient) =>
    traces.has(ingredient.name) && !ingredient.percent ? asTrace(ingredient) : ingredient,
  );
}

/** An ingredient in traces, without its effects and its warning for pregnancy; it can still cause an allergy. */
function asTrace({ known, kinds: all, ...ingredient }: LabelIngredient): LabelIngredient {
  const kinds = new Set([...all].filter((kind) => kind !== 'pregnant'));
  return { ...ingredient, kinds, known: known && { ...known, kinds, classes: [], traits: [] } };
}

/** Writes an unknown name like those of the catalogue, with a capital for each word only: "Peg-40 Stearate". */
const normalizeName = (label: string) =>
  label
    .trim()
    .split(/\s+/)
    .map((word) => word.slice(0, 1).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');

/** Whether the text of a photo has a list of ingredients, and so shows the back of a pack. */
export const showsIngredients = (text: string): boolean =>
  readPack(text).list !== '' || readIngredientList(text).filter(({ known }) => known).length >= fewestInList;
