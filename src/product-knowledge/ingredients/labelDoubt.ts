/** What an analysed label leaves open. Positions count from 0 in `ingredients_normalized`. */
export interface LabelReading {
  ingredients_normalized?: readonly string[] | null;
  unknown_ingredients?: readonly number[] | null;
  medicine_ingredients?: readonly number[] | null;
  /** Acids and the like of which the label names more than skin bears. */
  burning_ingredients?: readonly number[] | null;
}

export type LabelDoubt = 'medicine' | 'burning' | 'halfRead';

/** From this share of unknown names on, the others tell too little. */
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
