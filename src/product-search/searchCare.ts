import { ingredientClassKeys } from '@/product-knowledge/ingredientClasses';
import { strongClasses } from '@/product-knowledge/strongClasses';

import { age_15_19, age_below_15 } from './ageLists';
import type { SearchFiltersInput } from './searchFilters';

/** Why some products are offered to nobody like this person, however well they suit the skin. */
export interface Care {
  isPregnant: boolean;
  isTeenager: boolean;
  isBelow15: boolean;
}

export const ageList = ({ isTeenager, isBelow15 }: Pick<Care, 'isTeenager' | 'isBelow15'>) =>
  isBelow15 ? age_below_15 : isTeenager ? age_15_19 : [];

const { retinoids, peroxide } = strongClasses;
const likeRetinol = [...retinoids, 'Vitamin_A_Ester', 'Bakuchiol'];

/** What nobody should take up without asking: in pregnancy, and while skin is still growing up. */
const notFor = {
  isPregnant: [...likeRetinol, ...peroxide, 'BHA', 'Tea-tree Oil'],
  // The page of a product warns of the same.
  isTeenager: age_15_19,
  isBelow15: age_below_15,
} as const satisfies Record<keyof Care, readonly string[]>;

/** The classes of ingredients that no routine or collection is built upon for this person. */
export const classesToAvoid = (care: Care): ReadonlySet<string> =>
  new Set((Object.keys(notFor) as (keyof Care)[]).flatMap((who) => (care[who] ? notFor[who] : [])));

/** The lifestyle choices that a search keeps to when nobody has asked it to. */
export const careExtras = ({ isPregnant }: Pick<Care, 'isPregnant'>): readonly string[] =>
  isPregnant ? ['tag_pregnant'] : [];

/** Of the classes that a search is about, those for this person. Who asks for nothing but one to avoid still finds it. */
function wantedWithCare({ ingredient_filter: wanted, targetConcerns }: SearchFiltersInput, care: Care) {
  const avoided = classesToAvoid(care);
  const allowed = wanted?.filter((name) => !ingredientClassKeys(name).some((key) => avoided.has(key)));
  return allowed?.length || targetConcerns?.length ? allowed : wanted;
}

/** A search that offers this person nothing to stay away from. */
export const withCare = (filters: SearchFiltersInput, care: Care): SearchFiltersInput => ({
  ...filters,
  ...(filters.ingredient_filter && { ingredient_filter: wantedWithCare(filters, care) }),
  extras: [...new Set([...(filters.extras ?? []), ...careExtras(care)])],
  exclude_ingredient_filter: [
    ...new Set([
      ...(filters.exclude_ingredient_filter ?? []),
      ...(care.isTeenager ? classesToAvoid({ ...care, isPregnant: false }) : []),
    ]),
  ],
});

/** How well a product must do what a search is about: where the strong are left out, the mild will do. */
export const thresholdWithCare = ({ isPregnant, isTeenager, isBelow15 }: Care) =>
  isBelow15 ? 0.5 : isPregnant || isTeenager ? 0.6 : undefined;

/** How advice speaks of the strong classes, in any of the app's languages. */
const wordsOfClasses: Readonly<Record<string, RegExp>> = {
  Vitamin_A: /retin/i,
  // Young skin needs no serum with it; as one word among others it does no harm.
  Vitamin_C: /btn_vitamin_c/i,
  Bakuchiol: /bakuchiol/i,
  BHA: /salic|\bbha\b/i,
  AHA: /\baha\b|gl[iy][ck][oó]l|lactic|láctic|milchs|m[aá]nd[eé]l/i,
  'Dibenzoyl Peroxide': /benzo[yií]l/i,
};

/** Whether a sentence of advice is for this person: nobody pregnant is told to begin with retinol. */
export function isAdviceFor(advice: string, care: Care): boolean {
  const avoided = classesToAvoid(care);
  return !Object.entries(wordsOfClasses).some(([name, words]) => avoided.has(name) && words.test(advice));
}
