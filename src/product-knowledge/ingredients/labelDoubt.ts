/** Ingredients of a label for which a product can't be judged, by their positions in `ingredients_normalized`. */
export interface LabelReading {
  ingredients_normalized?: readonly string[] | null;
  /** Names medicines and burning ingredients too, see `dangerClass`. */
  ingredient_filter?: readonly string[] | null;
  unknown_ingredients?: readonly number[] | null;
  medicine_ingredients?: readonly number[] | null;
  /** Ingredients, such as acids, in a concentration that burns the skin. */
  burning_ingredients?: readonly number[] | null;
}

export type Danger = 'medicine' | 'burning';
export type LabelDoubt = Danger | 'halfRead';

/**
 * The ingredient class that names a medicine or a burning ingredient. Lists, searches and pages all load the classes, so
 * products of the catalogue need no further field for their warnings.
 */
export const dangerClass = (danger: Danger, name: string): string => `${danger}: ${name}`;

/** The names of a product's medicines, or of its burning ingredients. */
export function dangerousIngredients(label: LabelReading | null | undefined, danger: Danger): string[] {
  const prefix = dangerClass(danger, '');
  const named = (label?.ingredient_filter ?? []).filter((name) => name.startsWith(prefix));
  if (named.length > 0) return named.map((name) => name.slice(prefix.length));
  // Older scans lack the names, and only have the positions.
  return (label?.[`${danger}_ingredients`] ?? []).map((at) => label?.ingredients_normalized?.[at] ?? '');
}

/** The names of a product's poisons: bleaching creams can hold mercury, which no doctor prescribes for skin. */
export const poisonsIn = (label: LabelReading | null | undefined): string[] =>
  dangerousIngredients(label, 'medicine').filter((name) => /mercur/i.test(name));

/** The share of unknown ingredients from which on the known ones say too little about a product. */
const muchUnknown = 1 / 3;

/**
 * Why nobody can say how a product suits somebody: it holds a medicine, which is for a doctor to judge, it is strong
 * enough to burn, or too much of its label names nothing that is known.
 */
export function labelDoubt(label: LabelReading): LabelDoubt | undefined {
  if (dangerousIngredients(label, 'medicine').length > 0) return 'medicine';
  if (dangerousIngredients(label, 'burning').length > 0) return 'burning';
  const all = label.ingredients_normalized?.length ?? 0;
  const unknown = label.unknown_ingredients?.length ?? 0;
  return unknown > 0 && unknown >= all * muchUnknown ? 'halfRead' : undefined;
}
