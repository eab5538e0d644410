/** Ingredients of a label for which a product can't be judged, by their positions in `ingredients_normalized`. */
export interface LabelReading {
  ingredients_normalized?: readonly string[] | null;
  unknown_ingredients?: readonly number[] | null;
  medicine_ingredients?: readonly number[] | null;
  /** Ingredients, such as acids, in a concentration that burns the skin. */
  burning_ingredients?: readonly number[] | null;
}

export type LabelDoubt = 'medicine' | 'burning' | 'halfRead';

/** The share of unknown ingredients from which on the known ones say too little about a product. */
const muchUnknown = 1 / 3;

/**
 * Why nobody can say how a product suits somebody: it holds a medicine, which is for a doctor to judge, it is strong
 * enough to burn, or too much of its label names nothing that is known.
 */
export function labelDoubt(label: LabelReading): LabelDoubt | undefined {
  if (label.medicine_ingredients?.length) return 'medicine';
  if (label.burning_ingredients?.length) return 'burning';
  const all = label.ingredients_normalized?.length ?? 0;
  const unknown = label.unknown_ingredients?.length ?? 0;
  return unknown > 0 && unknown >= all * muchUnknown ? 'halfRead' : undefined;
}
