import { algorithmicGroupOf } from '@/product-knowledge/match/algorithmicGroups';
import type {
  CatalogueProduct,
  ExplanationTuple,
  ProductDetails,
  SurfactantInformation,
  UvFilterInformation,
} from '@/product-knowledge/catalogueProduct';
import { dangerClass, labelDoubt, type LabelReading } from '@/product-knowledge/ingredients/labelDoubt';
import { sup_groups_to_super_groups } from '@/product-knowledge/productCategories';
import { product_catalog_fields_tags, tagIngredientLists } from '@/product-knowledge/productFields';
import { notInPregnancy } from '@/product-knowledge/productWarning';

import { mostFruitAcid } from './ingredients/activeFamilies';
import { kindsThatShow } from './labels/kindsByName';
import { type LabelIngredient, readIngredientList } from './labels/readIngredientList';
import { doseAt, scoreFormula } from './scoreFormula';

/** A product's analysis from its label: the fields for lists and searches, and the details. */
export interface LabelAnalysis {
  product: Omit<CatalogueProduct, 'id' | 'product_details'>;
  details: Omit<ProductDetails, 'id'>;
  reading: LabelReading;
}

/**
 * A product's analysis in one record. Lists that a user pastes or photographs are analysed like those of the catalogue.
 */
export function analyseIngredients(
  list: string | readonly string[],
  sub_group: string | undefined,
  consistency: string | undefined,
) {
  const { product, details, reading } = analyseLabel(list, sub_group, consistency);
  return { ...details, ...product, ...reading, algorithmic_group: algorithmicGroupOf(sub_group) };
}

export function analyseLabel(
  list: string | readonly string[],
  sub_group: string | undefined,
  consistency: string | undefined,
): LabelAnalysis {
  const ingredients = readIngredientList(list);
  const names = ingredients.map(({ name }) => name);
  const reading = {
    unknown_ingredients: positionsWhere(ingredients, ({ known }) => !known),
    medicine_ingredients: positionsWhere(ingredients, ({ isMedicine }) => isMedicine),
    burning_ingredients: positionsWhere(ingredients, (ingredient) => isBurning(ingredient, ingredients)),
  };
  const { unknown_ingredients } = reading;
  // A product without a list of ingredients counts as one whose list couldn't be read.
  const isHalfRead =
    names.length === 0 || labelDoubt({ unknown_ingredients, ingredients_normalized: names }) === 'halfRead';
  const isInDoubt = isHalfRead || labelDoubt({ ...reading, ingredients_normalized: names }) !== undefined;
  const { scores, explanations } = isInDoubt
    ? { scores: {}, explanations: {} }
    : scoreFormula(ingredients, sub_group, consistency);
  const { base_score, efficiency, baseIngredients } = judgeFormula(ingredients, isInDoubt);
  const qualities = ingredients.map(({ known }) => known?.quality ?? 0);
  const { tags, tagIngredients } = readTags(ingredients, isHalfRead, reading.burning_ingredients);

  return {
    reading,
    product: {
      ...scores,
      ...tags,
      sub_group,
      super_group: sub_group === undefined ? undefined : sup_groups_to_super_groups[sub_group],
      consistency,
      base_score,
      efficiency,
      ingredients_normalized: names,
      ingredient_filter: [
        ...new Set(ingredients.flatMap(classesOf)),
        ...reading.medicine_ingredients.map((position) => dangerClass('medicine', names[position]!)),
        ...reading.burning_ingredients.map((position) => dangerClass('burning', names[position]!)),
      ],
    },
    details: {
      ...tagIngredients,
      ...levelsOf(ingredients),
      personal_score: { ...explanations, baseIngredients },
      ingredients: ingredients.map(({ label }) => label),
      ingredients_normalized: names,
      ingredient_qualities: qualities,
      positive_ingredients: positionsWhere(qualities, (quality) => quality > 0),
      questionable_ingredients: positionsWhere(qualities, (quality) => quality === -2),
      negative_ingredients: positionsWhere(qualities, (quality) => quality < -2),
      noteworthy_ingredients: Object.fromEntries(
        ingredients.flatMap(({ name, known }) =>
          known && known.quality >= 3 ? [[name, { quality: known.quality, classes: known.classes }]] : [],
        ),
      ),
      surfactant_ingredients_information: informationBy(ingredients, surfactantInformation),
      uv_filter_ingredients_information: informationBy(ingredients, uvFilterInformation),
    },
  };
}

function classesOf({ known, kinds }: LabelIngredient): readonly string[] {
  const isRuledOut = kinds.has('pregnant') && known?.facts.pregnant === 3;
  return [...(known?.classes ?? []), ...(isRuledOut ? [notInPregnancy] : [])];
}

/** Whether an ingredient is strong enough to burn the skin. The amounts of acids with the same limit are added up. */
function isBurning(
  { known, percent: own, isForPractices }: LabelIngredient,
  all: readonly LabelIngredient[],
): boolean {
  const most = known?.facts.mostAtHome;
  if (most === undefined) return false;
  // Ingredients are listed by weight: an acid before water is more than half of the two. Peels without amounts are
  // recognised by this.
  const isAboveWater = all[0]?.known === known && all.some(({ name }) => name === 'Water');
  if (isAboveWater && most === mostFruitAcid && own === undefined) return true;
  if (isForPractices && own === undefined) return true;
  const together = all.filter((other) => other.known?.facts.mostAtHome === most);
  return most === 0 || together.reduce((sum, { percent = 0 }) => sum + percent, 0) > most;
}

type Facts = NonNullable<LabelIngredient['known']>['facts'];

const surfactantInformation = ({ surfactant }: Facts): SurfactantInformation | undefined =>
  surfactant && {
    Surfactant_type: surfactant.type,
    Pros: surfactant.pros,
    Cons: surfactant.cons,
    Irritation_level: surfactant.irritation,
  };

const uvFilterInformation = ({ uvFilter }: Facts): UvFilterInformation | undefined =>
  uvFilter && {
    UVA_protection: uvFilter.uva,
    UVB_protection: uvFilter.uvb,
    physical_or_chemical: uvFilter.type,
    Pros: uvFilter.pros,
    Cons: uvFilter.cons,
    Comment: uvFilter.comment,
  };

function positionsWhere<Entry>(list: readonly Entry[], fits: (entry: Entry) => boolean): number[] {
  return list.flatMap((entry, position) => (fits(entry) ? [position] : []));
}

function informationBy<Information>(
  ingredients: readonly LabelIngredient[],
  read: (facts: Facts) => Information | undefined,
): Record<string, Information> {
  return Object.fromEntries(
    ingredients.flatMap(({ known }, position) => {
      const information = known && read(known.facts);
      return information ? [[String(position), information]] : [];
    }),
  );
}

/**
 * A product's tags, and the positions of the ingredients that set them. With unknown ingredients, a tag that isn't set
 * stays undefined, because the label can't be called safe. Cruelty-free is a property of the brand.
 */
function readTags(ingredients: readonly LabelIngredient[], isHalfRead: boolean, burning: readonly number[]) {
  const tagIngredients = Object.fromEntries(
    tagIngredientLists.map((list) => [list, [] as number[]]),
  ) as Record<(typeof tagIngredientLists)[number], number[]>;
  ingredients.forEach(({ kinds }, position) => {
    // Strong peels aren't for pregnancy, even if their acid is harmless in a toner.
    const all = burning.includes(position) ? new Set([...kinds, 'pregnant']) : kinds;
    for (const kind of all) tagIngredients[`tag_${kind}_ingredients` as TagList]?.push(position);
  });
  const isAllKnown = ingredients.length > 0 && ingredients.every(({ known }) => known);
  const valueOf = (tag: string) => {
    if (tagIngredients[`${tag}_ingredients` as TagList].length > 0) return true;
    const isClear = isAllKnown || (!isHalfRead && kindsThatShow.has(tag.replace('tag_', '')));
    return isClear ? false : undefined;
  };
  return { tagIngredients, tags: Object.fromEntries(tagsFromLabel.map((tag) => [tag, valueOf(tag)])) };
}

type TagList = (typeof tagIngredientLists)[number];

const tagsFromLabel = [
  'tag_uv_filter',
  ...product_catalog_fields_tags.filter((tag) => tag !== 'tag_cruelty_free'),
];

function levelsOf(ingredients: readonly LabelIngredient[]) {
  if (ingredients.length === 0) return { lvl_allergen: -1, lvl_fragrance: -1, lvl_preservative: -1 };
  const countOf = (kind: string) => ingredients.filter(({ kinds }) => kinds.has(kind)).length;
  const none = ingredients.every(({ known }) => known) ? 0 : -1;
  const worst = (read: (ingredient: LabelIngredient) => number) => Math.max(0, ...ingredients.map(read));
  const scents = countOf('fragrance');
  const harshPreservative = worst(({ known }) => (known?.kinds.has('preservative') ? -known.quality : 0));
  return {
    lvl_allergen: worst(({ known }) => known?.facts.allergen ?? 0) || none,
    lvl_fragrance: (scents > 4 ? 3 : scents > 1 ? 2 : scents) || none,
    lvl_preservative:
      (harshPreservative >= 3 ? 3 : Math.min(2, Math.ceil(countOf('preservative') / 2))) || none,
  };
}

const cautions: readonly [kind: string, reason: string, cost: number][] = [
  ['eu_banned', 'c_EU Banned', 3],
  ['endocrine_disrupting', 'c_Endocrine Disrupting', 1],
  ['petroleum_product', 'c_Petroleum Product', 0.3],
  ['cheap_filler', 'c_Cheap filler', 0.5],
];

/** Scores a formula: its efficiency from 0 to 1, and its quality from 0 to 3, or -1 if unknown. */
function judgeFormula(ingredients: readonly LabelIngredient[], isInDoubt: boolean) {
  const positive: ExplanationTuple[] = [];
  const negative: ExplanationTuple[] = [];
  const tell = (list: ExplanationTuple[], positions: number[], reason: string) => {
    if (positions.length > 0) list.push([positions.length > 1 ? 'Pl' : 'Sg', positions, reason]);
  };

  let lacking = 0.75;
  for (const quality of [3, 2, 1]) {
    const positions = positionsWhere(ingredients, (ingredient) => ingredient.known?.quality === quality);
    for (const position of positions) {
      const dose = doseAt(position, ingredients[position]!.known!.facts.active ?? false);
      lacking *= 1 - dose * [0, 0.04, 0.09, 0.16][quality]!;
    }
    tell(positive, positions, `nQuality_${quality}`);
  }
  let marks = 3.4;
  for (const [kind, reason, cost] of cautions) {
    const positions = positionsWhere(ingredients, ({ kinds }) => kinds.has(kind));
    if (positions.length > 0) marks -= cost;
    tell(negative, positions, reason);
  }
  const allergens = positionsWhere(ingredients, (ingredient) => (ingredient.known?.facts.allergen ?? 0) >= 3);
  tell(negative, allergens, 'c_Allergen_3');
  const isScent = ({ kinds, known }: LabelIngredient) => kinds.has('fragrance') && known?.quality === -2;
  const firstScent = ingredients.find(isScent);
  for (const ingredient of ingredients) {
    // In the EU, each part of a perfume is listed; they count once, like "Parfum" elsewhere.
    if (isScent(ingredient) && ingredient !== firstScent) continue;
    const quality = ingredient.known?.quality ?? 0;
    marks -= quality <= -3 ? 0.7 : quality === -2 ? 0.25 : 0;
  }

  const isUnknown = isInDoubt || ingredients.length === 0;
  return {
    efficiency: isUnknown ? 0 : Math.round((1 - lacking) * 100) / 100,
    base_score: isUnknown ? -1 : Math.max(0, Math.min(3, Math.floor(marks))),
    baseIngredients: {
      efficiency: { positive, negative: [] },
      base_score: { positive, negative },
    },
  };
}
