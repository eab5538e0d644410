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
}

/** Reads a label's text, with whatever else stands on the pack and a photo's reading errors, or a list of names. */
export function readIngredientList(list: string | readonly string[]): LabelIngredient[] {
  const { names, unknownActives, strengths }: LabelText =
    typeof list === 'string' ? readLabel(list) : { names: list };
  const seen = new Set<string>();
  return names.flatMap((label) => {
    const known = findIngredient(label);
    const name = known?.name ?? normalizeName(label);
    if (name === '' || seen.has(name)) return [];
    seen.add(name);
    return [
      {
        label,
        name,
        known,
        kinds: known?.kinds ?? kindsByName(name),
        percent: strengths?.get(name),
        isMedicine: isMedicine(label, known) || unknownActives?.includes(label) === true,
      },
    ];
  });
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
