import { age_15_19, age_below_15 } from './ageLists';
import type { CatalogueProduct } from './catalogueProduct';
import { staysOnFace } from './productCategories';
import { isCleanser, isSunCare } from './routine-steps/routineStepOfProduct';
import { dangerousIngredients, type LabelReading, poisonsIn } from './ingredients/labelDoubt';
import { allStrongClasses, classesThatBurn, isIrritable, strongClasses } from './ingredients/strongClasses';
import { isPraise } from './skin/lifestyleTags';

/** What must be considered for a person besides their skin: some products aren't offered to them at all. */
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

/** Kinds of products, such as sunscreen, that the young may use unless they contain strong ingredients. */
export const isMildForYoung = (sub_group: string | null | undefined): boolean =>
  !staysOnFace(sub_group) || isSunCare(sub_group);

/** Kinds of products without a warning of perfume: it is expected in them, or doesn't touch the skin. */
const scentedAnyway: readonly unknown[] = ['perfume', 'oral care'];

/** Ingredients that young skin doesn't need, but that don't harm it: not offered by searches, and without a warning. */
const needless: readonly string[] = [
  'Peptide',
  'PHA',
  'Plant_based_BHA',
  'Vitamin_C_Derivative',
  'Zinc Gluconate',
];

/** The ingredient classes that aren't for a person's age, in products of the given kinds, by default of all kinds. */
export function ageList(
  { isTeenager, isBelow15 }: Pick<Care, 'isTeenager' | 'isBelow15'>,
  sub_groups: readonly (string | null | undefined)[] = [],
): readonly string[] {
  const classes = isBelow15 ? age_below_15 : isTeenager ? age_15_19 : [];
  const isMild = sub_groups.length > 0 && sub_groups.every(isMildForYoung);
  return isMild ? classes.filter((name) => allStrongClasses.includes(name)) : classes;
}

export type ProductWarning =
  | 'poison'
  | 'tooStrong'
  | 'pregnancy'
  | 'askInPregnancy'
  | 'age'
  | 'burning'
  | 'medicine';

/** Mild warnings about products that may suit a person all the same. */
export type Objection = 'avoided' | 'perfumed' | 'notAsChosen';
export type CardWarning = ProductWarning | Objection;

export const isObjection = (warning: CardWarning | undefined): warning is Objection =>
  warning === 'avoided' || warning === 'perfumed' || warning === 'notAsChosen';

/** Whether a warning is shown in red. A product that merely breaks a choice, such as "eco-friendly", harms nobody. */
export const isSerious = (warning: CardWarning | undefined): boolean =>
  warning !== undefined && warning !== 'notAsChosen';

/** All forms of vitamin A. */
export const retinoids: readonly string[] = [...strongClasses.retinoids, 'Vitamin_A_Ester'];

/** The class of every ingredient that is ruled out in pregnancy; many others are allowed after asking a doctor. */
export const notInPregnancy = 'Avoid_during_pregnancy_and_breastfeeding';

export const hasRetinoid = ({
  ingredient_filter,
}: Pick<Partial<CatalogueProduct>, 'ingredient_filter'>): boolean =>
  !!ingredient_filter?.some((name) => retinoids.includes(name));

type WarnedProduct = Pick<Partial<CatalogueProduct>, 'tag_pregnant' | 'sub_group'> & LabelReading;

/** The reasons why a product isn't for a person, the gravest first. */
export function warningsFor(product: WarnedProduct | null | undefined, care: Care): ProductWarning[] {
  const { tag_pregnant, ingredient_filter, sub_group } = product ?? {};
  const holds = (classes: readonly string[]) =>
    classes.length > 0 && !!ingredient_filter?.some((name) => classes.includes(name));
  const isForNow = !care.isPregnant || tag_pregnant !== true;
  // Retinoids are listed too, because scans that were saved earlier lack the class for pregnancy.
  const isRuledOut = holds([notInPregnancy, ...retinoids]);
  const warnings: [ProductWarning, boolean][] = [
    ['poison', poisonsIn(product).length > 0],
    ['tooStrong', dangerousIngredients(product, 'burning').length > 0],
    ['pregnancy', !isForNow && isRuledOut],
    ['askInPregnancy', !isForNow && !isRuledOut],
    ['age', holds(ageList(care, [sub_group]).filter((name) => !needless.includes(name)))],
    ['burning', !isCleanser(sub_group) && holds(classesThatBurn(care.skinConcerns ?? []))],
  ];
  return warnings.flatMap(([warning, isMeant]) => (isMeant ? [warning] : []));
}

const holdsAvoided = (
  product: Partial<CatalogueProduct> | null | undefined,
  { blacklisted }: Pick<Care, 'blacklisted'>,
): boolean => !!product?.ingredients_normalized?.some((name) => blacklisted?.includes(name));

/** Lifestyle choices that are mostly made because of a reaction, and seldom as a matter of taste. */
export const reactedTo: readonly string[] = ['tag_fragrance', 'tag_allergen'];

/** The person's lifestyle choices that a product breaks with; it may suit their skin all the same. */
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

/** Whether a product irritates the person's skin, which is sensitive to its perfume or strong ingredients. */
export const isIrritating = (product: Partial<CatalogueProduct> | null | undefined, care: Care): boolean =>
  isPerfumeReactedTo(product, care) || warningsFor(product, care).includes('burning');

/** The warning on a product's card: the gravest reason why it isn't for the person, or else a mild warning. */
export function cardWarning(
  product: (Partial<CatalogueProduct> & LabelReading) | null | undefined,
  care: Care,
): CardWarning | undefined {
  const [warning] = warningsFor(product, care);
  if (warning) return warning;
  if (dangerousIngredients(product, 'medicine').length > 0) return 'medicine';
  if (holdsAvoided(product, care)) return 'avoided';
  if (isPerfumeReactedTo(product, care)) return 'perfumed';
  const broken = brokenChoices(product, care);
  if (broken.some((choice) => reactedTo.includes(choice))) return 'avoided';
  return broken.length > 0 ? 'notAsChosen' : undefined;
}

const fieldOf = (product: object | null | undefined, field: string) =>
  (product as Readonly<Record<string, unknown>> | null | undefined)?.[field];
