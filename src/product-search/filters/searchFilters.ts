/** The lowest and the highest price in the user's display currency; either may be missing. */
export type PriceRange = readonly (number | null | undefined)[];

/** A flag that is a text if it comes from a link or a server. */
export type LooseFlag = boolean | 'true' | 'false';

/**
 * What a product search asks for. The order of the fields is the order of the search server's filter list,
 * and records are compared as JSON text, so new fields go where they belong in `emptySearchFilters` too.
 */
export interface SearchFilters {
  duplicate: LooseFlag;
  brand: readonly string[];
  skinType: readonly string[];
  categories: readonly string[];
  /** The chosen quick search, only to mark it in the list; it filters nothing itself. */
  sub_categories: string | null;
  sub_group: readonly string[];
  /** The user's own concerns: products only have to suit them. */
  skinConcerns: readonly string[];
  /** Concerns the search is about: products have to be good at them. */
  targetConcerns: readonly string[];
  /** Lifestyle tags and sunscreen tags. */
  extras: readonly string[];
  ingredient_filter: readonly string[];
  exclude_ingredient_filter: readonly string[];
  exclude_ingredients: readonly string[];
  /** Whether the user's avoided ingredients are among `exclude_ingredients`. */
  blacklisted: boolean;
  include_ingredients: readonly string[];
  countries: readonly string[];
  regions: readonly string[];
  price: PriceRange | undefined;
  stores: readonly string[];
  searchTerm: string;
  consistency: readonly string[];
  /** Words that a product's name must not hold. */
  name_tokens: readonly string[];
  /** Words of which a product's name must hold one. */
  add_name_tokens: readonly string[];
  base_products_only: LooseFlag | undefined;
  number_of_shares: readonly number[];
  number_of_reviews: readonly number[];
  review_score: readonly number[];
  number_of_comparisons: readonly number[];
}

/** Some of the search filters, and two more fields that only routes and the assistant use. */
export type SearchFiltersInput = Partial<SearchFilters> & {
  routines_products?: readonly number[];
  popular_brand_filter?: string;
};

/** Fields that aren't sent to the search server as filters: the app converts them or only shows them. */
export type UnsentField =
  | 'searchTerm'
  | 'categories'
  | 'sub_categories'
  | 'blacklisted'
  | 'countries'
  | 'popular_brand_filter';

export const emptySearchFilters: SearchFilters = {
  duplicate: false,
  brand: [],
  skinType: [],
  categories: [],
  sub_categories: null,
  sub_group: [],
  skinConcerns: [],
  targetConcerns: [],
  extras: [],
  ingredient_filter: [],
  exclude_ingredient_filter: [],
  exclude_ingredients: [],
  blacklisted: false,
  include_ingredients: [],
  countries: [],
  regions: [],
  price: undefined,
  stores: [],
  searchTerm: '',
  consistency: [],
  name_tokens: [],
  add_name_tokens: [],
  base_products_only: undefined,
  number_of_shares: [],
  number_of_reviews: [],
  review_score: [],
  number_of_comparisons: [],
};

/** The filters that have changed since the search was opened, to be kept in the address. */
export function changedFilters(
  filters: SearchFilters,
  start: SearchFiltersInput,
): SearchFiltersInput | undefined {
  const before: SearchFiltersInput = { ...emptySearchFilters, ...start };
  const changes = Object.entries(filters).filter(
    ([field, value]) =>
      value != null && JSON.stringify(value) !== JSON.stringify(before[field as keyof SearchFilters]),
  );
  return changes.length > 0 ? Object.fromEntries(changes) : undefined;
}

/** The excluded ingredients, with the user's avoided ones if the search excludes these as well. */
export const withAvoided = (
  names: readonly string[],
  { blacklisted }: SearchFilters,
  avoided: readonly string[],
): readonly string[] => (blacklisted ? [...names, ...avoided] : names);

const notCounted: ReadonlySet<string> = new Set([
  'searchTerm',
  'brand',
  'skinConcerns',
  'name_tokens',
  'add_name_tokens',
  'base_products_only',
  'number_of_shares',
  'number_of_reviews',
  'number_of_comparisons',
  'review_score',
]);

/** The number on the Filters button. A field with several values counts once. */
export function countSelectedFilters(filters: SearchFilters): number {
  return Object.entries(filters).filter(
    ([field, value]) =>
      !notCounted.has(field) && (Array.isArray(value) || typeof value === 'string') && value.length > 0,
  ).length;
}
