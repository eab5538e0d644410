import { productCategories } from '@/product-knowledge/productCategories';
import {
  processIngredientData,
  specialIngredientsDict,
} from '@/product-knowledge/ingredients/ingredientUsage';
import { halfOfDay, timesBorne } from '@/product-knowledge/routine-steps/halfOfDay';
import { isSunCare } from '@/product-knowledge/routine-steps/routineStepOfProduct';

import { specialIngredients } from '../ingredients/ingredientRecords';
import { ingredientTable } from '../ingredients/ingredientTable';
import { contentLocales, type Texts } from '../languages';
import type { SeededRandom } from '../seededRandom';
import type { ProductDraft } from './completeProduct';
import type { Hero } from './heroTable';
import type { ProductKind } from './productKindTable';
import type { Theme } from './themeTable';

const textureWords: readonly [RegExp, readonly string[]][] = [
  [/stick/i, ['stick']],
  [/toothpaste/i, ['cream']],
  [/mouthwash/i, ['liquid']],
  [/mist|spray/i, ['mist', 'spray']],
  [/balm|butter/i, ['balm', 'butter', 'heavy cream']],
  [/\boil/i, ['oil']],
  [/foam|mousse/i, ['foam', 'mousse']],
  [/gel/i, ['gel']],
  [/milk/i, ['milk']],
  [/fluid|emulsion/i, ['fluid', 'lotion']],
  [/lotion/i, ['lotion']],
  [/cream/i, ['cream', 'light cream', 'heavy cream']],
  [/powder/i, ['powder']],
];

const texturesIn = (title: string) => textureWords.find(([word]) => word.test(title))?.[1];

/** Whether a product's title suits its texture; without a texture, any title does. */
export const isTextureOf = (title: string, consistency: string | undefined) =>
  !consistency || (texturesIn(title)?.includes(consistency) ?? true);

/** Chooses a texture that suits the title: a "Sun Gel" is a gel. */
export function consistencyOf(title: string, kind: ProductKind, random: SeededRandom): string {
  const told = texturesIn(title) ?? [];
  const fitting = kind.consistencies.filter((consistency) => told.includes(consistency));
  return random.pick(fitting.length > 0 ? fitting : kind.consistencies);
}

const stayOnFace = [
  'moisturizing gel',
  'moisturizing lotion',
  'day cream',
  'day cream spf',
  'night cream',
  'face balm and butter',
  'eye cream',
  'toner',
  'serum',
  'treatment',
  'face oil',
  'peeling exfoliator',
];

/**
 * Whether the usage advice of a theme suits a product. It doesn't if the product is washed off, or if the app derives
 * another time or frequency from the ingredients.
 */
function isUsedLikeTheme(
  { sub_group }: ProductKind,
  { key, half, timesPerWeek }: Theme,
  ingredients: readonly string[],
): boolean {
  if (!stayOnFace.includes(sub_group)) return false;
  // Products against tired eyes can be for the whole face; the advice is only for eye creams.
  if (key === 'eyes') return sub_group === 'eye cream';
  // Sunscreen is for every day, and doesn't hold on damp skin.
  if (isSunCare(sub_group) && (half || timesPerWeek || key === 'hydrate')) return false;
  const usage = processIngredientData(specialIngredientsDict(ingredients, specialIngredients));
  const borne = timesBorne(sub_group, usage);
  if (timesPerWeek && (borne === 0 || borne > timesPerWeek)) return false;
  return !half || halfOfDay(sub_group, usage) === half;
}

/** The benefit of a theme, as far as this kind of product can have it. */
function purposeOf({ sub_group }: ProductKind, { does, doesAs }: Theme): Texts {
  const category = productCategories.find(({ data }) => data.includes(sub_group));
  return doesAs?.[sub_group] ?? doesAs?.[category?.title ?? ''] ?? does;
}

const joints: Texts = ['with', 'con', 'mit'];
const ands: Texts = ['and', 'y', 'und'];
const notInPregnancy: Texts = [
  'Not during pregnancy.',
  'No usar durante el embarazo.',
  'Nicht in der Schwangerschaft.',
];
const askInPregnancy: Texts = [
  'Pregnant? Ask your doctor first.',
  '¿Embarazo? Pregunta antes a tu médico.',
  'Schwanger? Frag vorher deinen Arzt.',
];
const unscented: Texts = ['Fragrance-free.', 'Sin perfume.', 'Ohne Parfüm.'];

/** The family of an ingredient. Only one of each is named, to avoid "peptides and copper peptides". */
const familyOf = ({ en }: Hero) => /vitamin \w$|^retin|peptides$|enzyme/i.exec(en)?.[0].toLowerCase() ?? en;

/** Writes a product's description: what it is, what it does, and what to know before buying it. */
export function describeProduct(
  kind: ProductKind,
  heroes: readonly Hero[],
  theme: Theme,
  ingredients: readonly string[],
): ProductDraft['descriptions'] {
  const known = ingredients.flatMap((name) => ingredientTable.get(name) ?? []);
  const pregnant = Math.max(0, ...known.map(({ facts }) => facts.pregnant ?? 0));
  const sentences = [
    purposeOf(kind, theme),
    ...(theme.use && isUsedLikeTheme(kind, theme, ingredients) ? [theme.use] : []),
    ...(pregnant >= 3 ? [notInPregnancy] : pregnant === 2 ? [askInPregnancy] : []),
    ...(known.every(({ kinds }) => !kinds.has('fragrance')) ? [unscented] : []),
  ];
  const told = heroes.filter(
    (hero, at) => heroes.findIndex((one) => familyOf(one) === familyOf(hero)) === at,
  );
  const inLanguage = (at: 0 | 1 | 2) => {
    const language = contentLocales[at];
    const names = told.map((hero) => hero[language]).join(` ${ands[at]} `);
    return [`${kind[language]} ${joints[at]} ${names}.`, ...sentences.map((texts) => texts[at])].join(' ');
  };
  return {
    mini_description_en: inLanguage(0),
    mini_description_es: inLanguage(1),
    mini_description_de: inLanguage(2),
  };
}
