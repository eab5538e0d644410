import { emptySearchFilters, type SearchFiltersInput } from './filters/searchFilters';

/** What a search takes from the user's profile unless a route says otherwise. */
export type PersonalField = 'regions' | 'sub_group' | 'skinType' | 'skinConcerns' | 'name_tokens';

export type BrandOrigin = 'korean' | 'japanese' | 'european';

/** What the routes "Searchbar" and "SearchbarCollection" can be opened with. */
export interface SearchParams {
  /** The search term; with `fromSearchbar` a brand's name. */
  query?: string;
  /** What the user has typed since, which searches everything: a reloaded page goes on with it. */
  typed?: string;
  /** The filters that the user has changed since, for the same reason. */
  chosen?: SearchFiltersInput;
  /** The properties of sunscreens among them, which the filters hold only by what they ask of a product. */
  sunscreens?: readonly string[];
  filters?: SearchFiltersInput;
  /** Fields to leave empty instead of filling them for the user; `regions` when absent. */
  disable?: readonly PersonalField[];
  sortBy?: readonly string[];
  threshold?: number;
  /** How well a product must suit the target concerns, where the usual demand would hide what led to the search. */
  targetThreshold?: number;
  fromSearchbar?: boolean;
  addPopularBrands?: boolean;
  brandFilter?: BrandOrigin;
  autoFocus?: boolean;
  /** What a collection is called, as a text or its key. */
  title?: string;
  /** A tapped product fills a step of the routine template that opened the search. */
  fromTemplates?: boolean;
  /** Its name. */
  step?: string;
  /** Its plan, checked by whoever fills the step. */
  schedule?: unknown;
  /** The concerns that the template is about. */
  user_filters?: readonly string[];
}

const isText = (value: unknown): value is string => typeof value === 'string';
const texts = (value: unknown) => (Array.isArray(value) ? value.filter(isText) : undefined);

const extraFields: Record<string, unknown> = { routines_products: [], popular_brand_filter: '' };
const looseFlags = ['duplicate', 'base_products_only', 'blacklisted'];

function hasFieldsForm(field: string, value: unknown): boolean {
  if (looseFlags.includes(field)) return typeof value === 'boolean' || value === 'true' || value === 'false';
  if (field === 'sub_categories') return isText(value);
  if (field === 'price') return Array.isArray(value);
  const example = { ...emptySearchFilters, ...extraFields }[field];
  return Array.isArray(example)
    ? Array.isArray(value) && value.every((item) => isText(item) || typeof item === 'number')
    : isText(example) && isText(value);
}

/** The fields of a filter record that have their right form; the rest would break the sheet that shows them. */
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
    sortBy: texts(given.sortBy),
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
