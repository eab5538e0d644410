import { categoryBases } from './categoryBases';
import type { SearchFilters } from './searchFilters';
import { surfactantsData } from './surfactantsData';

/** Each quick search resets these fields, so that nothing is left of the one before. */
const categoryReset = {
  ingredient_filter: [],
  exclude_ingredient_filter: [],
  searchTerm: '',
  consistency: [],
  exclude_ingredients: [],
  include_ingredients: [],
  brand: [],
  add_name_tokens: [],
  base_products_only: undefined,
} as const satisfies Partial<SearchFilters>;

/** The quick searches of the filter sheet, in the order in which it offers them. */
export const mainCategoriesFilters: Readonly<Record<string, Partial<SearchFilters>>> = {
  'gentle cleanser': {
    ...categoryReset,
    ...categoryBases.cleanser,
    base_products_only: 'true',
    exclude_ingredients: [...surfactantsData[2], ...surfactantsData[3]],
  },
  cleanser: { ...categoryReset, sub_group: categoryBases.cleanser.sub_group },
  'oil cleanser': { ...categoryReset, ...categoryBases.oil_cleansers, add_name_tokens: ['oil'] },
  actives: { ...categoryReset, ...categoryBases.serums },
  'light moisturizer': { ...categoryReset, ...categoryBases.moisturizer.light },
  'heavy moisturizer': { ...categoryReset, ...categoryBases.moisturizer.heavy },
};
