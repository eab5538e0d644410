import type { UvFilterInfo } from '@/server-access/endpoints/products';

/** What somebody may ask of a UV filter, and how its record answers. */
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

/** A filter is of one type or the other. */
const rivals: Partial<Record<SunAnswer, SunAnswer>> = { chemical: 'physical', physical: 'chemical' };

export const toggleAnswer = (selected: readonly SunAnswer[], answer: SunAnswer): SunAnswer[] =>
  selected.includes(answer)
    ? selected.filter((other) => other !== answer)
    : [...selected.filter((other) => other !== rivals[answer]), answer];

const answers = (filter: UvFilterInfo, answer: SunAnswer) =>
  Object.entries(checkboxesVals[answer]).every(
    ([field, value]) => filter[field as keyof UvFilterInfo] === value,
  );

/** The filters that answer everything as asked, and the others. */
export function splitFilters(filters: readonly UvFilterInfo[], selected: readonly SunAnswer[]) {
  const fits = (filter: UvFilterInfo) => selected.every((answer) => answers(filter, answer));
  return {
    suitable: filters.filter(fits),
    notSuitable: filters.filter((filter) => !fits(filter)),
  };
}

/**
 * The filters that no product may hold besides a suitable one. Those that merely protect from one kind of rays aren't
 * among them: every good sunscreen has one for each.
 */
export function filtersToAvoid(filters: readonly UvFilterInfo[], selected: readonly SunAnswer[]) {
  const worries = selected.filter((answer) => answer !== 'uva' && answer !== 'uvb');
  return splitFilters(filters, worries).notSuitable;
}
