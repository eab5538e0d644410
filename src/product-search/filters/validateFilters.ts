import { consistencies } from '@/product-knowledge/consistencies';
import {
  ingredient_classes,
  ingredient_classes_full,
} from '@/product-knowledge/ingredients/ingredientClasses';
import { all_sub_groups } from '@/product-knowledge/productCategories';
import { product_catalog_fields_tags } from '@/product-knowledge/productFields';
import { regionStoreMapper, storeChoices } from '@/product-knowledge/shopping/shops';
import { skin_concerns, skinTypes } from '@/product-knowledge/skin/skinModel';

import type { SearchFiltersInput } from './searchFilters';

/** Search filters with valid values only; a field without any is null or missing. */
export type CleanSearchFilters = { [Field in keyof SearchFiltersInput]: SearchFiltersInput[Field] | null };

export const sunTags: readonly string[] = ['tag_spf_15', 'tag_spf_30', 'tag_spf_50', 'tag_uv_filter'];

export const minimumFields = [
  'number_of_reviews',
  'number_of_shares',
  'review_score',
  'number_of_comparisons',
  'routines_products',
] as const;

/** The valid values of each list field, in the order of the checks; `undefined` allows any text. */
const allowedValues: readonly (readonly [keyof SearchFiltersInput, ReadonlySet<string> | undefined])[] = [
  ['regions', new Set(Object.keys(regionStoreMapper))],
  ['stores', new Set(storeChoices)],
  ['consistency', new Set(consistencies)],
  ['skinConcerns', new Set(skin_concerns)],
  ['targetConcerns', new Set(skin_concerns)],
  ['skinType', new Set(skinTypes)],
  ['extras', new Set([...sunTags, ...product_catalog_fields_tags])],
  ['ingredient_filter', new Set([...ingredient_classes_full, ...Object.keys(ingredient_classes)])],
  ['exclude_ingredient_filter', new Set([...ingredient_classes_full, ...Object.keys(ingredient_classes)])],
  ['include_ingredients', undefined],
  ['exclude_ingredients', undefined],
  ['name_tokens', undefined],
  ['add_name_tokens', undefined],
];

const subGroups: ReadonlySet<string> = new Set(all_sub_groups);

function cleanList(field: string, value: unknown, allowed: ReadonlySet<string> | undefined): unknown {
  if (!value) return value;
  if (!Array.isArray(value)) {
    console.warn(`Field ${field} should be an array but got: ${typeof value}`);
    return null;
  }
  if (value.length === 0) return value;
  const items = [...new Set<unknown>(value)];
  if (!allowed) return items;
  const known = items.filter((item) => {
    const isKnown = typeof item === 'string' && allowed.has(item);
    if (!isKnown) console.warn(`Invalid value for ${field}: ${String(item)}`);
    return isKnown;
  });
  return known.length > 0 ? known : null;
}

/**
 * Cleans a filter record, which may come from a link or from the assistant, against the product vocabularies.
 * What it can't use is dropped with a log line; keys it doesn't know pass through.
 */
export function validateFilters(filters: unknown): CleanSearchFilters {
  if (!filters || typeof filters !== 'object' || Array.isArray(filters)) {
    console.warn('Invalid filters object provided to validateFilters');
    return {};
  }
  const record: Record<string, unknown> = { ...filters };

  if (record.sub_group) record.sub_group = cleanList('sub_group', record.sub_group, subGroups);
  if (record.brand && !Array.isArray(record.brand)) {
    console.warn(`brand should be an array, got: ${typeof record.brand}`);
    record.brand = [];
  }
  for (const [field, allowed] of allowedValues) {
    if (field in record) record[field] = cleanList(field, record[field], allowed);
  }

  if ('price' in record) {
    if (record.price && !Array.isArray(record.price)) {
      console.warn(`Price filter should be an array, got: ${typeof record.price}`);
    }
    record.price = Array.isArray(record.price) ? [...record.price] : undefined;
  }
  for (const field of minimumFields) {
    if (!(field in record)) continue;
    const value = record[field];
    if (!Array.isArray(value)) {
      console.warn(`${field} should be an array, got: ${typeof value}`);
      delete record[field];
    } else if (value.length > 0 && (typeof value[0] !== 'number' || Number.isNaN(value[0]))) {
      console.warn(`${field} should contain a numeric value, got: ${String(value[0])}`);
      delete record[field];
    }
  }
  if ('base_products_only' in record) {
    record.base_products_only = record.base_products_only === true || record.base_products_only === 'true';
  }
  if ('duplicate' in record) record.duplicate = String(record.duplicate) === 'true' ? 'true' : 'false';
  return record as CleanSearchFilters;
}
