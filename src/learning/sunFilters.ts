import type { UvFilterInfo } from '@/server-access/endpoints/products';

/** The wishes that users can tick for UV filters, each with the values that a suitable filter has. */
const checkboxesVals = {
  daily: { endocrine_disrupting: false },
  allergen: { allergen: 0 },
  chemical: { physical_or_chemical: 'chemical' },
  physical: { physical_or_chemical: 'mineral' },
  uva: { uva: true },
  uvb: { uvb: true },
  environmental: { environmental: false },
  pregnant: { pregnant: false },
} as const satisfies Record<string, Partial<UvFilterInfo>>;

export type SunAnswer = keyof typeof checkboxesVals;
export const sunAnswers = Object.keys(checkboxesVals) as SunAnswer[];

/** Ticking "chemical" unticks "physical" and the other way round, because no UV filter is both. */
const rivals: Partial<Record<SunAnswer, SunAnswer>> = { chemical: 'physical', physical: 'chemical' };

export const toggleAnswer = (selected: readonly SunAnswer[], answer: SunAnswer): SunAnswer[] =>
  selected.includes(answer)
    ? selected.filter((other) => other !== answer)
    : [...selected.filter((other) => other !== rivals[answer]), answer];

const answers = (filter: UvFilterInfo, answer: SunAnswer) =>
  Object.entries(checkboxesVals[answer]).every(
    ([field, value]) => filter[field as keyof UvFilterInfo] === value,
  );

/** Splits UV filters into those that meet all wishes, and the others. */
export function splitFilters(filters: readonly UvFilterInfo[], selected: readonly SunAnswer[]) {
  const fits = (filter: UvFilterInfo) => selected.every((answer) => answers(filter, answer));
  return {
    suitable: filters.filter(fits),
    notSuitable: filters.filter((filter) => !fits(filter)),
  };
}

/**
 * The UV filters that a suitable sunscreen may not contain. The wish for UVA or UVB protection rules none out, because
 * good sunscreens combine filters for each.
 */
export function filtersToAvoid(filters: readonly UvFilterInfo[], selected: readonly SunAnswer[]) {
  const worries = selected.filter((answer) => answer !== 'uva' && answer !== 'uvb');
  return splitFilters(filters, worries).notSuitable;
}
