import { tracesIn } from '@/product-knowledge/ingredients/traces';

import type { Ingredient } from '../ingredients/ingredientTable';
import { findIngredient } from './findIngredient';
import { kindsByName } from './kindsByName';
import { readPack } from './packText';
import { fewestInList, isMedicine, type LabelText, readLabel } from './readLabel';

export interface LabelIngredient {
  /** As printed. */
  label: string;
  /** As in every product's `ingredients_normalized`. */
  name: string;
  /** Undefined for a name that the catalogue has never seen. */
  known: Ingredient | undefined;
  /** The product tags it sets, without "tag_". */
  kinds: ReadonlySet<string>;
  /** How much of it there is, where the label says so. */
  percent?: number;
  isMedicine: boolean;
  /** One of the main ingredients of something that the pack keeps for practices. */
  isForPractices: boolean;
}

/** Further down, an acid only sets how sour a product is. */
const mainIngredients = 5;

/** Reads a label's text, with whatever else stands on the pack and a photo's reading errors, or a list of names. */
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

/** It may still cause an allergy, and does nothing else. */
function asTrace({ known, kinds: all, ...ingredient }: LabelIngredient): LabelIngredient {
  const kinds = new Set([...all].filter((kind) => kind !== 'pregnant'));
  return { ...ingredient, kinds, known: known && { ...known, kinds, classes: [], traits: [] } };
}

/** "Peg-40 Stearate": every word begins with a capital and has no other. */
const normalizeName = (label: string) =>
  label
    .trim()
    .split(/\s+/)
    .map((word) => word.slice(0, 1).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');

/** Whether a photo's text is the back of a pack. */
export const showsIngredients = (text: string): boolean =>
  readPack(text).list !== '' || readIngredientList(text).filter(({ known }) => known).length >= fewestInList;
