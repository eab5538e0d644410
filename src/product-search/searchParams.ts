import { skin_concerns, skinTypes } from '@/product-knowledge/skin/skinModel';

import { emptySearchFilters, type SearchFiltersInput } from './filters/searchFilters';
import { minimumFields } from './filters/validateFilters';

/** The filter fields that a search fills from the user's profile unless its route disables them. */
export type PersonalField = 'regions' | 'sub_group' | 'skinType' | 'skinConcerns' | 'name_tokens';

export type BrandOrigin = 'korean' | 'japanese' | 'european';

/** What the routes "Searchbar" and "SearchbarCollection" can be opened with. */
export interface SearchParams {
  /** The search term; with `fromSearchbar` a brand's name. */
  query?: string;
  /** The term typed after the search was opened, without filters; kept so that a reloaded page shows the same. */
  typed?: string;
  /** The filters changed after the search was opened, kept for reloads as well. */
  chosen?: SearchFiltersInput;
  /**
   * The chosen sunscreen properties, kept for reloads; `chosen` only has the ingredients and tags that follow from
   * them.
   */
  sunscreens?: readonly string[];
  filters?: SearchFiltersInput;
  /** The fields that aren't filled from the user's profile; only `regions` by default. */
  disable?: readonly PersonalField[];
  sortBy?: readonly string[];
  threshold?: number;
  /** The least score for target concerns, for links to products that the default would hide. */
  targetThreshold?: number;
  fromSearchbar?: boolean;
  addPopularBrands?: boolean;
  brandFilter?: BrandOrigin;
  autoFocus?: boolean;
  /** A collection's title, as a text or a text key. */
  title?: string;
  /** Whether a routine template opened the search: a tapped product then fills one of its steps. */
  fromTemplates?: boolean;
  /** The name of the template's step to fill. */
  step?: string;
  /** The schedule of the template's step, not yet checked. */
  schedule?: unknown;
  /** The concerns that the template is about. */
  user_filters?: readonly string[];
}

const isText = (value: unknown): value is string => typeof value === 'string';
const texts = (value: unknown) => (Array.isArray(value) ? value.filter(isText) : undefined);

const extraFields: Record<string, unknown> = { routines_products: [], popular_brand_filter: '' };
const looseFlags = ['duplicate', 'base_products_only', 'blacklisted'];

/** The lists that the results are sorted by: the search server refuses to sort by an unknown value. */
const sortingValues: Record<string, readonly unknown[]> = {
  skinType: skinTypes,
  skinConcerns: skin_concerns,
};

function hasFieldsForm(field: string, value: unknown): boolean {
  if (looseFlags.includes(field)) return typeof value === 'boolean' || value === 'true' || value === 'false';
  if (field === 'sub_categories') return isText(value);
  if (field === 'price') return Array.isArray(value);
  const known = sortingValues[field];
  if (known) return Array.isArray(value) && value.every((item) => known.includes(item));
  const example = { ...emptySearchFilters, ...extraFields }[field];
  return Array.isArray(example)
    ? Array.isArray(value) && value.every((item) => isText(item) || typeof item === 'number')
    : isText(example) && isText(value);
}

/** Drops filter fields of a wrong type, which would crash the filter sheet. */
function readFilters(filters: unknown): SearchFiltersInput {
  if (!filters || typeof filters !== 'object') return {};
  return Object.fromEntries(
    Object.entries(filters).filter(([field, value]) => {
      const fits = hasFieldsForm(field, value);
      if (!fits && value !== undefined && value !== null) console.warn(`Search filter left out: ${field}`);
      return fits;
    }),
  );
}

/** The fields that the search server sorts by; it refuses any other. */
const sortFields: ReadonlySet<string> = new Set([
  ...skinTypes,
  ...skin_concerns,
  ...minimumFields,
  'price_euro_affiliates',
  'efficiency',
  'base_score',
  'createdAt',
  'name',
  'brand',
]);

function isSortable(order: string): boolean {
  const [field = '', direction = ''] = order.split(':');
  return sortFields.has(field) && ['asc', 'desc'].includes(direction);
}

/** Parameters may come from a link or from the assistant's answer: what doesn't fit is left out. */
export function readSearchParams(params: unknown): SearchParams {
  const given = (params ?? {}) as Record<string, unknown>;
  const origins: unknown[] = ['korean', 'japanese', 'european'] satisfies BrandOrigin[];
  return {
    query: isText(given.query) ? given.query : undefined,
    typed: isText(given.typed) ? given.typed : undefined,
    chosen: given.chosen === undefined ? undefined : readFilters(given.chosen),
    sunscreens: texts(given.sunscreens),
    filters: given.filters === undefined ? undefined : readFilters(given.filters),
    disable: texts(given.disable) as PersonalField[] | undefined,
    sortBy: texts(given.sortBy)?.filter(isSortable),
    threshold: typeof given.threshold === 'number' ? given.threshold : undefined,
    targetThreshold: typeof given.targetThreshold === 'number' ? given.targetThreshold : undefined,
    fromSearchbar: given.fromSearchbar === true,
    addPopularBrands: given.addPopularBrands === true,
    brandFilter: origins.includes(given.brandFilter) ? (given.brandFilter as BrandOrigin) : undefined,
    autoFocus: given.autoFocus === true,
    title: isText(given.title) ? given.title : undefined,
    fromTemplates: given.fromTemplates === true,
    step: isText(given.step) ? given.step : undefined,
    schedule: given.schedule,
    user_filters: texts(given.user_filters),
  };
}
