import { age_15_19, age_below_15 } from '@/product-knowledge/ageLists';
import { ingredient_classes, ingredientClassKeys } from '@/product-knowledge/ingredients/ingredientClasses';
import { ageList, type Care, reactedTo } from '@/product-knowledge/productWarning';
import { classesThatBurn, isIrritable, strongClasses } from '@/product-knowledge/ingredients/strongClasses';

import type { SearchFiltersInput } from './filters/searchFilters';

const { retinoids, peroxide } = strongClasses;
const likeRetinol = [...retinoids, 'Vitamin_A_Ester', 'Bakuchiol'];

/** What nobody should take up without asking: in pregnancy, and while skin is still growing up. */
const notFor = {
  isPregnant: [...likeRetinol, ...peroxide, 'BHA', 'Tea-tree Oil'],
  // The page of a product warns of the same.
  isTeenager: age_15_19,
  isBelow15: age_below_15,
} as const satisfies Partial<Record<keyof Care, readonly string[]>>;

/** The classes of ingredients that no routine or collection is built upon for this person. */
export function classesToAvoid(care: Care): ReadonlySet<string> {
  const burning = classesThatBurn(care.skinConcerns ?? []);
  return new Set([
    ...(Object.keys(notFor) as (keyof typeof notFor)[]).flatMap((who) => (care[who] ? notFor[who] : [])),
    ...(burning.length > 0 ? [...burning, 'PHA', 'Plant_based_BHA'] : []),
    ...(care.blacklisted ?? []).flatMap((name) => ingredient_classes[name] ?? []),
  ]);
}

/** The lifestyle choices that a search keeps to when nobody has asked it to. Few products meet all the others. */
export const careExtras = ({
  isPregnant,
  skinConcerns,
  lifestyleChoices,
}: Pick<Care, 'isPregnant' | 'skinConcerns' | 'lifestyleChoices'>): readonly string[] => [
  ...new Set([
    ...(isPregnant ? ['tag_pregnant'] : []),
    ...(isIrritable(skinConcerns ?? []) ? ['tag_fragrance'] : []),
    ...(lifestyleChoices ?? []).filter((choice) => reactedTo.includes(choice)),
  ]),
];

/** The ingredients that a search leaves out by name, and that it does so for the user. */
export const withoutAvoided = (
  { exclude_ingredients = [], blacklisted }: SearchFiltersInput,
  { blacklisted: avoided }: Pick<Care, 'blacklisted'>,
): SearchFiltersInput =>
  avoided?.length && !blacklisted
    ? { exclude_ingredients: [...exclude_ingredients, ...avoided], blacklisted: true }
    : {};

/** Of the classes that a search is about, those for this person. Who asks for nothing but one to avoid still finds it. */
function wantedWithCare({ ingredient_filter: wanted, targetConcerns }: SearchFiltersInput, care: Care) {
  const avoided = classesToAvoid(care);
  const allowed = wanted?.filter((name) => !ingredientClassKeys(name).some((key) => avoided.has(key)));
  return allowed?.length || targetConcerns?.length ? allowed : wanted;
}

/** A search that offers this person nothing to stay away from. */
export const withCare = (filters: SearchFiltersInput, care: Care): SearchFiltersInput => ({
  ...filters,
  ...withoutAvoided(filters, care),
  ...(filters.ingredient_filter && { ingredient_filter: wantedWithCare(filters, care) }),
  extras: [...new Set([...(filters.extras ?? []), ...careExtras(care)])],
  exclude_ingredient_filter: [
    ...new Set([
      ...(filters.exclude_ingredient_filter ?? []),
      ...ageList(care, filters.sub_group),
      ...classesThatBurn(care.skinConcerns ?? []),
    ]),
  ],
});

/**
 * How well a product must do what a search is about. Little is left for the young, and where the search is about
 * something that the user avoids: there the mild will do.
 */
export function thresholdForSearch(
  { isBelow15, isTeenager, blacklisted = [] }: Care,
  { ingredient_filter: wanted = [] }: SearchFiltersInput = {},
): number | undefined {
  if (isBelow15 || wanted.some((name) => blacklisted.includes(name))) return 0.5;
  return isTeenager ? 0.6 : undefined;
}

/** The same for the step of a routine, where whoever leaves something effective out soon finds nothing. */
export function thresholdForStep(care: Care): number | undefined {
  if (care.isBelow15 || care.blacklisted?.some((name) => name in ingredient_classes)) return 0.5;
  const isCareful = classesToAvoid(care).size + careExtras(care).length > 0;
  return isCareful ? 0.6 : undefined;
}

/** How advice speaks of the strong classes, in any of the app's languages. */
const wordsOfClasses: Readonly<Record<string, RegExp>> = {
  Vitamin_A: /retin/i,
  // Young skin needs no serum with it; as one word among others it does no harm.
  Vitamin_C: /btn_vitamin_c/i,
  Bakuchiol: /bakuchiol/i,
  BHA: /salic|\bbha\b/i,
  // "A mild exfoliant" is mostly an acid, too.
  AHA: /\baha\b|gl[iy][ck][oó]l|lactic|láctic|milchs|m[aá]nd[eé]l|(?:mild|gentle) \**exfoliant|exfoliante\** suave|(?:mild|sanft)es \**peeling/i,
  'Dibenzoyl Peroxide': /benzo[yií]l/i,
};

/** Whether a sentence of advice is for this person: nobody pregnant is told to begin with retinol. */
export function isAdviceFor(advice: string, care: Care): boolean {
  const avoided = classesToAvoid(care);
  return !Object.entries(wordsOfClasses).some(([name, words]) => avoided.has(name) && words.test(advice));
}

/** A text without the advice that isn't for this person, nor what stands between: that goes on about the same. */
export function adviceFor(text: string, care: Care): string {
  const sentences = text.split(/(?<=[.!?]) /);
  const isWrong = sentences.map((sentence) => !isAdviceFor(sentence, care));
  const [first, last] = [isWrong.indexOf(true), isWrong.lastIndexOf(true)];
  return sentences.filter((_, place) => place < first || place > last).join(' ');
}
