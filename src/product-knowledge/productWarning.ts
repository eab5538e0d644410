import { age_15_19, age_below_15 } from './ageLists';
import type { CatalogueProduct } from './catalogueProduct';
import { staysOnFace } from './productCategories';
import { isCleanser, isSunCare } from './routine-steps/routineStepOfProduct';
import { classesThatBurn, isIrritable, strongClasses } from './ingredients/strongClasses';
import { isPraise } from './skin/lifestyleTags';

/** Why some products are offered to nobody like this person, however well they suit the skin. */
export interface Care {
  isPregnant: boolean;
  isTeenager: boolean;
  isBelow15: boolean;
  skinConcerns?: readonly string[];
  /** Tags of what the person avoids. */
  lifestyleChoices?: readonly string[] | null;
  /** Names of ingredients that the person avoids. */
  blacklisted?: readonly string[];
}

const strong: readonly string[] = Object.values(strongClasses).flat();

/** Whether the strong classes alone keep such a product from the young, who need sunscreen as much as anybody. */
export const isMildForYoung = (sub_group: string | null | undefined): boolean =>
  !staysOnFace(sub_group) || isSunCare(sub_group);

/** Everybody knows that a perfume is perfumed, and toothpaste isn't for the skin. */
const scentedAnyway: readonly unknown[] = ['perfume', 'oral care'];

/** Young skin can do without these, so no search offers them. They don't harm it, so there is nothing to warn of. */
const needless: readonly string[] = [
  'Peptide',
  'PHA',
  'Plant_based_BHA',
  'Vitamin_C_Derivative',
  'Zinc Gluconate',
];

/** The ingredient classes that aren't for somebody's age, in products of some kinds or, without any, of all. */
export function ageList(
  { isTeenager, isBelow15 }: Pick<Care, 'isTeenager' | 'isBelow15'>,
  sub_groups: readonly (string | null | undefined)[] = [],
): readonly string[] {
  const classes = isBelow15 ? age_below_15 : isTeenager ? age_15_19 : [];
  const isMild = sub_groups.length > 0 && sub_groups.every(isMildForYoung);
  return isMild ? classes.filter((name) => strong.includes(name)) : classes;
}

export type ProductWarning = 'pregnancy' | 'askInPregnancy' | 'age' | 'burning';

/** What a person should know of a product that may suit them all the same. */
export type Objection = 'avoided' | 'perfumed' | 'notAsChosen';
export type CardWarning = ProductWarning | Objection;

export const isObjection = (warning: CardWarning | undefined): warning is Objection =>
  warning === 'avoided' || warning === 'perfumed' || warning === 'notAsChosen';

/** What merely breaks with a choice, such as "eco-friendly", harms nobody: red is kept for the rest. */
export const isSerious = (warning: CardWarning | undefined): boolean =>
  warning !== undefined && warning !== 'notAsChosen';

/** Nobody doubts that these wait until after pregnancy; of the rest a doctor allows much. */
const notInPregnancy = [...strongClasses.retinoids, 'Vitamin_A_Ester'];

type WarnedProduct = Pick<Partial<CatalogueProduct>, 'tag_pregnant' | 'ingredient_filter' | 'sub_group'>;

/** Why a product isn't for a person, the gravest reason first. */
export function warningsFor(product: WarnedProduct | null | undefined, care: Care): ProductWarning[] {
  const { tag_pregnant, ingredient_filter, sub_group } = product ?? {};
  const holds = (classes: readonly string[]) =>
    classes.length > 0 && !!ingredient_filter?.some((name) => classes.includes(name));
  const isForNow = !care.isPregnant || tag_pregnant !== true;
  const warnings: [ProductWarning, boolean][] = [
    ['pregnancy', !isForNow && holds(notInPregnancy)],
    ['askInPregnancy', !isForNow && !holds(notInPregnancy)],
    ['age', holds(ageList(care, [sub_group]).filter((name) => !needless.includes(name)))],
    ['burning', !isCleanser(sub_group) && holds(classesThatBurn(care.skinConcerns ?? []))],
  ];
  return warnings.flatMap(([warning, isMeant]) => (isMeant ? [warning] : []));
}

const holdsAvoided = (
  product: Partial<CatalogueProduct> | null | undefined,
  { blacklisted }: Pick<Care, 'blacklisted'>,
): boolean => !!product?.ingredients_normalized?.some((name) => blacklisted?.includes(name));

/** Choices that are seldom a matter of taste. */
export const reactedTo: readonly string[] = ['tag_fragrance', 'tag_allergen'];

/** The choices of how to live that a product breaks with. It may suit the skin all the same. */
const brokenChoices = (
  product: Partial<CatalogueProduct> | null | undefined,
  { lifestyleChoices }: Pick<Care, 'lifestyleChoices'>,
): readonly string[] =>
  (lifestyleChoices ?? []).filter((tag) => !isPraise(tag) && fieldOf(product, tag) === true);

export const isPerfumeReactedTo = (
  product: Partial<CatalogueProduct> | null | undefined,
  { skinConcerns }: Pick<Care, 'skinConcerns'>,
): boolean =>
  product?.tag_fragrance === true &&
  !scentedAnyway.includes(product.sub_group) &&
  isIrritable(skinConcerns ?? []);

/** Whether the person's skin is of the kind that the product makes worse. */
export const isIrritating = (product: Partial<CatalogueProduct> | null | undefined, care: Care): boolean =>
  isPerfumeReactedTo(product, care) || warningsFor(product, care).includes('burning');

/** What a card says against a product: why it isn't for the person, or else what they should know of it. */
export function cardWarning(
  product: Partial<CatalogueProduct> | null | undefined,
  care: Care,
): CardWarning | undefined {
  const [warning] = warningsFor(product, care);
  if (warning) return warning;
  if (holdsAvoided(product, care)) return 'avoided';
  if (isPerfumeReactedTo(product, care)) return 'perfumed';
  const broken = brokenChoices(product, care);
  if (broken.some((choice) => reactedTo.includes(choice))) return 'avoided';
  return broken.length > 0 ? 'notAsChosen' : undefined;
}

const fieldOf = (product: object | null | undefined, field: string) =>
  (product as Readonly<Record<string, unknown>> | null | undefined)?.[field];
