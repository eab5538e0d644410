import { quality } from './quality';

const names = [
  'positive_percent',
  'negative_percent',
  'neutral_percent',
  'questionable_percent',
  'positive_count',
  'negative_count',
  'neutral_count',
  'questionable_count',
] as const;

export type Qualities = Record<(typeof names)[number], number>;

/** How many of a product's ingredients are good, bad, neutral or questionable. */
export function summarizeQualities(ingredientQualities: readonly number[] | null | undefined): Qualities {
  const numbers = quality(ingredientQualities);
  return Object.fromEntries(names.map((name, place) => [name, numbers[place]])) as Qualities;
}
