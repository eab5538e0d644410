import {
  ingredient_classes_not_basic_full,
  ingredientClassKeys,
  ingredients_normalized_not_base,
} from '@/product-knowledge/ingredients/ingredientClasses';
import { priceConverterToEuro } from '@/product-knowledge/shopping/prices';
import { scoreValue } from '@/product-knowledge/match/scoreValue';
import { isPraise } from '@/product-knowledge/skin/lifestyleTags';

import { addExtraRegion, leastConcernScore, storeValues, unwantedClasses } from '../meiliQuery';
import type { SearchFiltersInput, UnsentField } from './searchFilters';
import { type CleanSearchFilters, minimumFields, sunTags, validateFilters } from './validateFilters';

/** The least scores that a product needs, as in a search. */
export interface FilterCheckOptions {
  threshold?: number;
  targetThreshold?: number;
  softTarget?: boolean;
}

/** Whether a product passes each filter that is set, in the order in which the reasons are shown. */
export type FilterCheckResult = { [field: string]: boolean; valid: boolean };

type Product = Readonly<Record<string, unknown>>;

/** A single text counts as a list with one item. */
const listOf = (value: unknown): readonly unknown[] =>
  Array.isArray(value) ? value : typeof value === 'string' ? [value] : [];

const lowerCase = (item: unknown) => String(item).toLowerCase();

/** Whether two lists have an item in common, regardless of letter case, as on the search server. */
function share(one: readonly unknown[], other: unknown): boolean {
  const items = new Set(listOf(other).map(lowerCase));
  return one.some((item) => items.has(lowerCase(item)));
}

/** Skips the check for a filter that is empty. */
const when = <Item>(list: readonly Item[] | null | undefined, meets: (items: readonly Item[]) => boolean) =>
  list?.length ? meets(list) : undefined;

/** The top of the price slider means "any price". */
const anyPrice = 200;

function meetsPrice(product: Product, price: readonly unknown[] | null | undefined): boolean | undefined {
  const [low, high] = (price ?? []) as number[];
  if (price?.length !== 2 || !(low! >= 0)) return undefined;
  const cost = Number(product.price_euro_affiliates ?? product.price_euro ?? 0);
  return cost >= priceConverterToEuro(low)! && (high === anyPrice || cost <= priceConverterToEuro(high)!);
}

const sunFactors: Readonly<Record<string, number>> = { tag_spf_15: 15, tag_spf_30: 30, tag_spf_50: 50 };

function meetsExtras(product: Product, tags: readonly string[]): boolean {
  const sun = tags.filter((tag) => sunTags.includes(tag));
  const others = tags.filter((tag) => !sunTags.includes(tag));
  const protects = (tag: string) =>
    product[tag] === true || (tag in sunFactors && product.spf === sunFactors[tag]);
  return (sun.length === 0 || sun.some(protects)) && others.every((tag) => product[tag] === isPraise(tag));
}

type CheckedField =
  | Exclude<keyof SearchFiltersInput, UnsentField | UncheckedField | 'skinConcerns' | 'targetConcerns'>
  | 'concerns';

/** Not checked, because only quick searches use it: this check is for routine templates. */
type UncheckedField = 'add_name_tokens';

function checkFields(
  product: Product,
  record: CleanSearchFilters,
  thresholds: Required<FilterCheckOptions>,
): Record<CheckedField, boolean | undefined> {
  // A product without a score fails every threshold, even 0.
  const scores = (field: string) => scoreValue(product[field]) ?? -1;
  const { ingredient_filter: classes, ingredients_normalized: ingredients } = product;
  const concerns = [...new Set([...(record.skinConcerns ?? []), ...(record.targetConcerns ?? [])])];
  const minimums = minimumFields.map((field) => {
    // An installation's own products have no count of shares, and pass.
    const unknown = field === 'number_of_shares' ? Infinity : 0;
    return [field, when(record[field], ([least]) => Number(product[field] ?? unknown) >= least!)];
  });
  return {
    skinType: when(record.skinType, (types) => types.every((type) => scores(type) >= thresholds.threshold)),
    ...(Object.fromEntries(minimums) as Record<(typeof minimumFields)[number], boolean | undefined>),
    brand: when(record.brand, (names) => share(names, product.brand)),
    concerns: when(concerns, (all) =>
      all.every((concern) => scores(concern) >= leastConcernScore(concern, record, thresholds)),
    ),
    sub_group: when(record.sub_group, (groups) => share(groups, product.sub_group)),
    regions: when(record.regions, (regions) => share(addExtraRegion(regions), product.regions)),
    stores: when(record.stores, (stores) => share(storeValues(stores, record.regions), product.stores)),
    consistency: when(record.consistency, (kinds) => share(kinds, product.consistency)),
    base_products_only: record.base_products_only
      ? !share(ingredient_classes_not_basic_full, classes) &&
        !share(ingredients_normalized_not_base, ingredients)
      : undefined,
    ingredient_filter: when(record.ingredient_filter, (names) =>
      share(names.flatMap(ingredientClassKeys), classes),
    ),
    exclude_ingredient_filter: when(
      record.exclude_ingredient_filter,
      () => !share(unwantedClasses(record), classes),
    ),
    include_ingredients: when(record.include_ingredients, (names) => share(names, ingredients)),
    exclude_ingredients: when(record.exclude_ingredients, (names) => !share(names, ingredients)),
    name_tokens: when(record.name_tokens, (words) => !share(words, product.name_tokens)),
    extras: when(record.extras, (tags) => meetsExtras(product, tags)),
    price: meetsPrice(product, record.price),
    duplicate:
      'duplicate' in record ? (product.duplicate === true) === (record.duplicate === 'true') : undefined,
  };
}

/** Whether a search with this filter record would find the product, field by field. */
export function validateProductByFilters(
  product: object | null | undefined,
  filters: unknown,
  { threshold = 0.6, targetThreshold = 0.8, softTarget = false }: FilterCheckOptions = {},
): FilterCheckResult {
  if (!product) return { valid: false };
  const thresholds = { threshold, targetThreshold, softTarget };
  const checks = Object.entries(checkFields(product as Product, validateFilters(filters), thresholds)).filter(
    (entry): entry is [string, boolean] => entry[1] !== undefined,
  );
  return { ...Object.fromEntries(checks), valid: checks.every(([, meets]) => meets) };
}
