import { algorithmicGroupOf } from '@/product-knowledge/match/algorithmicGroups';
import { concernsThresholds } from '@/product-knowledge/match/concernsThresholds';
import { EU_COUNTRIES } from '@/product-knowledge/shopping/countries';
import {
  ingredient_classes_not_basic_full,
  ingredientClassKeys,
  ingredients_normalized_not_base,
} from '@/product-knowledge/ingredients/ingredientClasses';
import { priceConverterToEuro } from '@/product-knowledge/shopping/prices';
import { storeRegionMapper } from '@/product-knowledge/shopping/shops';
import { isPraise } from '@/product-knowledge/skin/lifestyleTags';

import type { UnsentField } from './filters/searchFilters';
import { type CleanSearchFilters, sunTags, validateFilters } from './filters/validateFilters';

export interface MeiliQueryOptions {
  /** The filters of a search, a `SearchFilters` record or a part of one; anything else gives no filter. */
  getFilters: unknown;
  /** The least score, 0 to 1, that a product needs for the user's skin type. */
  threshold?: number;
  /** Takes the least scores for target concerns from the concern table instead of `targetThreshold`. */
  softTarget?: boolean;
  targetThreshold?: number;
}

type Thresholds = Required<Omit<MeiliQueryOptions, 'getFilters'>>;

/**
 * The items of a list in the search server's filter language. Brands, ingredient names and name words come from
 * links, the assistant and the user, so a quote in one of them must not end the text and rewrite the filter.
 */
function quoted(items: readonly unknown[], separator = ', '): string {
  const texts = items.map((item) => `"${String(item).replace(/["\\]/g, '\\$&')}"`);
  return `[${texts.join(separator)}]`;
}

/** The regions from which a product can reach someone in one of the given regions. */
export function addExtraRegion(regions: readonly string[]): string[] {
  const isInEurope = regions.some((region) => EU_COUNTRIES.includes(region));
  return [...new Set([...regions, 'INT', ...(isInEurope ? ['EU'] : [])])];
}

/** The search server's values for shops, one for each shop and region that it sells in, such as "Sephora_ES". */
export function constructStoreNames(stores: readonly string[], regions: readonly string[]): string[] {
  return stores.flatMap((store) => {
    const sellsIn = storeRegionMapper[store] ?? [];
    const chosen = regions.length > 0 ? regions.filter((region) => sellsIn.includes(region)) : sellsIn;
    return chosen.map((region) => `${store}_${region}`);
  });
}

/** The search server's values for shops, limited to regions that deliver to the user, if any are given. */
export function storeValues(
  stores: readonly string[],
  regions: readonly string[] | null | undefined,
): string[] {
  const reachable = regions?.length ? addExtraRegion(regions) : undefined;
  return stores.flatMap((store) =>
    (storeRegionMapper[store] ?? [])
      .filter((region) => !reachable || reachable.includes(region))
      .map((region) => `${store}_${region}`),
  );
}

/** The least score that a product needs for a concern of the search. */
export function leastConcernScore(
  concern: string,
  { targetConcerns, sub_group }: CleanSearchFilters,
  { threshold, softTarget, targetThreshold }: Thresholds,
): number {
  const groups = sub_group?.length ? [...new Set(sub_group.map(algorithmicGroupOf))] : undefined;
  const rows = (groups ?? ['default'])
    .map((group) => concernsThresholds[group]?.skinConcerns[concern])
    .filter((row) => row !== undefined);
  const upper = Math.max(...rows.map(([, high]) => high));
  if (targetConcerns?.includes(concern)) return softTarget && rows.length > 0 ? upper : targetThreshold;
  if (rows.length === 0) return threshold;
  // With chosen categories, a product only must not harm the concern; in a search of all categories it has to help.
  return groups ? Math.max(...rows.map(([low]) => low)) : upper;
}

const concernExpression = (
  concerns: readonly string[],
  record: CleanSearchFilters,
  thresholds: Thresholds,
): string =>
  concerns.map((concern) => `${concern} >= ${leastConcernScore(concern, record, thresholds)}`).join(' AND ');

/** The excluded ingredient classes, without those that the search also asks for. */
export function unwantedClasses({
  ingredient_filter,
  exclude_ingredient_filter,
}: CleanSearchFilters): string[] {
  const wanted = (ingredient_filter ?? []).flatMap(ingredientClassKeys);
  return (exclude_ingredient_filter ?? [])
    .flatMap(ingredientClassKeys)
    .filter((name) => !wanted.includes(name));
}

function extrasExpression(tags: readonly string[]): string {
  const sun = tags.filter((tag) => sunTags.includes(tag)).map((tag) => `${tag}=true`);
  const lifestyle = tags.filter((tag) => !sunTags.includes(tag)).map((tag) => `${tag}=${isPraise(tag)}`);
  const anySun = sun.join(' OR ');
  return [sun.length > 0 && lifestyle.length > 0 ? `(${anySun})` : anySun, lifestyle.join(' AND ')]
    .filter(Boolean)
    .join(' AND ');
}

function priceExpression(price: readonly unknown[]): string | undefined {
  const [first, second] = [price[0], price[1]].map((bound) =>
    typeof bound === 'number' ? priceConverterToEuro(bound) || undefined : undefined,
  );
  if (first && second) {
    // A price range is valid with its bounds swapped, too.
    return `price_euro_affiliates ${Math.min(first, second)} TO ${Math.max(first, second)}`;
  }
  if (first) return `price_euro_affiliates >= ${first}`;
  return second ? `price_euro_affiliates <= ${second}` : undefined;
}

const basicProducts =
  `ingredient_filter NOT IN ${quoted(ingredient_classes_not_basic_full, ',')}` +
  ` AND ingredients_normalized NOT IN ${quoted(ingredients_normalized_not_base, ',')}`;

function expression(
  field: keyof CleanSearchFilters,
  record: CleanSearchFilters,
  thresholds: Thresholds,
): string | undefined {
  if (field === 'duplicate') return record.duplicate === 'true' ? 'duplicate = true' : 'duplicate != true';
  if (field === 'base_products_only') return record.base_products_only ? basicProducts : undefined;

  const values = record[field];
  if (!Array.isArray(values) || values.length === 0) return undefined;
  const items: readonly string[] = values;
  switch (field) {
    case 'skinType':
      return items.map((skinType) => `${skinType} >= ${thresholds.threshold}`).join(' AND ');
    case 'skinConcerns':
    case 'targetConcerns':
      return concernExpression(items, record, thresholds);
    case 'brand':
    case 'sub_group':
    case 'consistency':
      return `${field} IN ${quoted(items)}`;
    case 'regions':
      return `regions IN ${quoted(addExtraRegion(items))}`;
    case 'stores':
      return `stores IN ${quoted(storeValues(items, record.regions))}`;
    case 'ingredient_filter':
      return `ingredient_filter IN ${quoted(items.flatMap(ingredientClassKeys), ',')}`;
    case 'exclude_ingredient_filter':
      return `ingredient_filter NOT IN ${quoted(unwantedClasses(record), ',')}`;
    case 'include_ingredients':
      return `ingredients_normalized IN ${quoted(items)}`;
    case 'exclude_ingredients':
      return `ingredients_normalized NOT IN ${quoted(items)}`;
    case 'name_tokens':
      return `name_tokens NOT IN ${quoted(items)}`;
    case 'add_name_tokens':
      return `name_tokens IN ${quoted(items)}`;
    case 'extras':
      return extrasExpression(items);
    case 'price':
      return priceExpression(values);
    case 'number_of_shares':
      // An installation's own products have no count of shares: they pass, or every search would be empty.
      return `${field} >= ${items[0]} OR ${field} NOT EXISTS OR ${field} IS NULL`;
    case 'number_of_reviews':
    case 'number_of_comparisons':
    case 'review_score':
    case 'routines_products':
      return `${field} >= ${items[0]}`;
    default:
      // Exhaustiveness check: a new filter field that has no case here doesn't compile.
      field satisfies UnsentField;
      return undefined;
  }
}

/**
 * One filter expression of the search server for each field that asks for something, in the order of the record;
 * the server wants all of them to hold. Null means no filter.
 */
export function generateMeiliQuery({
  getFilters,
  threshold = 0.6,
  softTarget = false,
  targetThreshold = 0.8,
}: MeiliQueryOptions): string[] | null {
  const record = validateFilters(getFilters);
  const expressions = (Object.keys(record) as (keyof CleanSearchFilters)[])
    .map((field) => expression(field, record, { threshold, softTarget, targetThreshold }))
    .filter((text) => text !== undefined);
  return expressions.length > 0 ? expressions : null;
}
