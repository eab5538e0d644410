import type { SearchParams } from '@/product-search/searchParams';

import { concernButtonFilters } from './concernButtonFilters';

/** The search behind a product word in the advice for a concern or skin type. */
export function productWordSearch(word: string, concern: string): SearchParams | undefined {
  const preset = concernButtonFilters[concern]?.filter_buttons[word];
  if (!preset) return undefined;
  // Sunscreens and basic products protect, and hardly treat a concern: few of them have a high score for it.
  const onlySuits = word === 'btn_sunscreen' || preset.base_products_only;
  return {
    filters: { ...preset, targetConcerns: [concern] },
    targetThreshold: onlySuits ? 0.3 : undefined,
  };
}

export interface StepSegment {
  text: string;
  /** Only for product words: the search that the word leads to. `text` is the key of its label. */
  search?: SearchParams;
}

/** Splits a sentence into plain text and product words, such as `btn_lactic_acid`. */
export const splitStep = (step: string, concern: string): StepSegment[] =>
  step.split(/(btn_[\w-]+)/).flatMap((text) => {
    if (!text.startsWith('btn_')) return text ? [{ text }] : [];
    const search = productWordSearch(text, concern);
    return search ? [{ text, search }] : [];
  });

/** The warning about pregnancy for the products that a step recommends, as a key of `words`. */
export function pregnancyNote(
  segments: readonly StepSegment[],
): 'notInPregnancy' | 'askInPregnancy' | undefined {
  const wanted = segments.flatMap(({ search }) => search?.filters?.ingredient_filter ?? []);
  if (wanted.includes('Vitamin_A')) return 'notInPregnancy';
  return wanted.includes('BHA') ? 'askInPregnancy' : undefined;
}
