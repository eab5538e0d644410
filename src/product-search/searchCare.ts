import { age_15_19, age_below_15 } from '@/product-knowledge/ageLists';
import { ingredient_classes, ingredientClassKeys } from '@/product-knowledge/ingredients/ingredientClasses';
import { ageList, type Care, reactedTo } from '@/product-knowledge/productWarning';
import { classesThatBurn, isIrritable, strongClasses } from '@/product-knowledge/ingredients/strongClasses';

import type { SearchFiltersInput } from './filters/searchFilters';

const { retinoids, peroxide } = strongClasses;
const likeRetinol = [...retinoids, 'Vitamin_A_Ester', 'Bakuchiol'];

/** Ingredient classes that aren't suggested during pregnancy or to young users, who should ask a doctor first. */
const notFor = {
  isPregnant: [...likeRetinol, ...peroxide, 'BHA', 'Tea-tree Oil'],
  // The same lists as for the warnings on product pages.
  isTeenager: age_15_19,
  isBelow15: age_below_15,
} as const satisfies Partial<Record<keyof Care, readonly string[]>>;

/** The ingredient classes to leave out when routines and collections are built for this user. */
export function classesToAvoid(care: Care): ReadonlySet<string> {
  const burning = classesThatBurn(care.skinConcerns ?? []);
  return new Set([
    ...(Object.keys(notFor) as (keyof typeof notFor)[]).flatMap((who) => (care[who] ? notFor[who] : [])),
    ...(burning.length > 0 ? [...burning, 'PHA', 'Plant_based_BHA'] : []),
    ...(care.blacklisted ?? []).flatMap((name) => ingredient_classes[name] ?? []),
  ]);
}

/**
 * The lifestyle choices that every search applies: those about health. With all of them, few products would be left.
 */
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

/** Adds the user's avoided ingredients to those that a search excludes, and marks the search as having them. */
export const withoutAvoided = (
  { exclude_ingredients = [], blacklisted }: SearchFiltersInput,
  { blacklisted: avoided }: Pick<Care, 'blacklisted'>,
): SearchFiltersInput =>
  avoided?.length && !blacklisted
    ? { exclude_ingredients: [...exclude_ingredients, ...avoided], blacklisted: true }
    : {};

/** Removes ingredient classes that this user should avoid from a search, unless it asks for nothing else. */
function wantedWithCare({ ingredient_filter: wanted, targetConcerns }: SearchFiltersInput, care: Care) {
  const avoided = classesToAvoid(care);
  const allowed = wanted?.filter((name) => !ingredientClassKeys(name).some((key) => avoided.has(key)));
  return allowed?.length || targetConcerns?.length ? allowed : wanted;
}

/** A search without products that could harm this user. */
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
 * The least score for the concerns of a search. It is lower for young users and for ingredients that the user avoids,
 * because only mild products are left there.
 */
export function thresholdForSearch(
  { isBelow15, isTeenager, blacklisted = [] }: Care,
  { ingredient_filter: wanted = [] }: SearchFiltersInput = {},
): number | undefined {
  if (isBelow15 || wanted.some((name) => blacklisted.includes(name))) return 0.5;
  return isTeenager ? 0.6 : undefined;
}

/**
 * The least score for products that are suggested for a routine step. It is lower for users who have much to avoid, or
 * nothing would be found.
 */
export function thresholdForStep(care: Care): number | undefined {
  if (care.isBelow15 || care.blacklisted?.some((name) => name in ingredient_classes)) return 0.5;
  const isCareful = classesToAvoid(care).size + careExtras(care).length > 0;
  return isCareful ? 0.6 : undefined;
}

/** Patterns that find strong ingredient classes in texts of advice, in all languages of the app. */
const wordsOfClasses: Readonly<Record<string, RegExp>> = {
  Vitamin_A: /retin/i,
  // Only links to vitamin C serums count, which young skin doesn't need; a mention of the vitamin does no harm.
  Vitamin_C: /btn_vitamin_c/i,
  Bakuchiol: /bakuchiol/i,
  BHA: /salic|\bbha\b/i,
  // "A mild exfoliant" usually means an acid, too.
  AHA: /\baha\b|gl[iy][ck][oó]l|lactic|láctic|milchs|m[aá]nd[eé]l|(?:mild|gentle) \**exfoliant|exfoliante\** suave|(?:mild|sanft)es \**peeling/i,
  'Dibenzoyl Peroxide': /benzo[yií]l/i,
};

/** Whether advice suits this user: in pregnancy, for example, nobody is told to begin with retinol. */
export function isAdviceFor(advice: string, care: Care): boolean {
  const avoided = classesToAvoid(care);
  return !Object.entries(wordsOfClasses).some(([name, words]) => avoided.has(name) && words.test(advice));
}

/**
 * Removes unsuitable advice from a text, with all sentences between the first and the last piece of it, which refer to
 * it.
 */
export function adviceFor(text: string, care: Care): string {
  const sentences = text.split(/(?<=[.!?]) /);
  const isWrong = sentences.map((sentence) => !isAdviceFor(sentence, care));
  const [first, last] = [isWrong.indexOf(true), isWrong.lastIndexOf(true)];
  return sentences.filter((_, place) => place < first || place > last).join(' ');
}
