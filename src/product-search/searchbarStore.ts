import { create } from 'zustand';

import { storage } from '@/platform/storage/storage';
import { pickFields } from '@/product-knowledge/pickFields';
import { onLogout } from '@/server-access/accountScope';

import { createDefaultSort, type SearchSort } from './defaultSort';
import { generateMeiliQuery } from './meiliQuery';
import { emptySearchFilters, type SearchFilters, type SearchFiltersInput } from './filters/searchFilters';

export type SortMode = 'matches' | 'popular' | 'new' | 'freeForm';

export interface NewSearch {
  filters: SearchFiltersInput;
  sortBy?: SearchSort | readonly string[] | null;
  defaultFilters?: Partial<SearchFilters>;
  searchThreshold?: number;
  /** The least score for target concerns, in force until the filters are changed. */
  targetThreshold?: number;
}

export interface SearchbarValues {
  /** The search that filled this store; screens compare it with their own. */
  running: NewSearch | undefined;
  /** The filters that "Match My Profile" restores. */
  defaultFilters: Partial<SearchFilters>;
  filters: SearchFilters;
  /** The choice in the sunscreen picker; `filters` has the ingredients and tags that follow from it. */
  sunscreenProperties: readonly string[];
  /** The search server's filter list for `filters`; null means no filter. */
  meiliFilters: readonly string[] | null;
  meiliFiltersDefault: string | undefined;
  randomBrands: Readonly<Record<string, unknown>>;
  sortBy: SearchSort | null;
  /** The number of results; null if the search failed. */
  totalResults: number | null | undefined;
  init: boolean;
  /** Every product the search has listed, for the log of product clicks. No screen subscribes to it. */
  product_ids: readonly number[];
  recommended_ids: Readonly<Record<string, readonly number[]>>;
  searchThreshold: number;
  query: null;
  selectedFilters: number;
}

export interface SearchbarState extends SearchbarValues {
  initializeNewSearch: (search: NewSearch) => void;
  setTotalResults: (total: number | null) => void;
  calcMeiliQuery: () => void;
  resetFilters: () => void;
  resetToDefault: () => void;
  restoreFilters: () => void;
  setValues: (values: Partial<SearchFilters>) => void;
  setQueryTerm: (term: string) => void;
  setProductIds: (ids: readonly number[]) => void;
  setSunscreenProperties: (properties: readonly string[]) => void;
  setRecommendedProductIds: (ids: readonly number[], key: string) => void;
  setSortBy: (mode: SortMode, sort?: readonly string[] | null, keepFilters?: boolean) => void;
}

export const initialStateFilter: SearchbarValues = {
  running: undefined,
  defaultFilters: {},
  filters: emptySearchFilters,
  sunscreenProperties: [],
  meiliFilters: null,
  meiliFiltersDefault: '',
  randomBrands: {},
  sortBy: null,
  totalResults: undefined,
  init: false,
  product_ids: [],
  recommended_ids: {},
  searchThreshold: 0.6,
  query: null,
  selectedFilters: 0,
};

const meiliFiltersOf = (filters: SearchFiltersInput, targetThreshold?: number) =>
  generateMeiliQuery({ getFilters: filters, targetThreshold });

const sortOf = ({ skinType, skinConcerns, price }: SearchFiltersInput) =>
  createDefaultSort(skinType?.[0], skinConcerns, price);

/** Filters with the query and the sort order that are derived from them, so that they always agree. */
const withRecord = (filters: SearchFilters) => ({
  filters,
  meiliFilters: meiliFiltersOf(filters),
  sortBy: sortOf(filters),
});

/** Only the values that have changed: equal filters keep their identity, so the results stay cached. */
function changed<Values extends Partial<SearchbarValues>>(
  state: SearchbarValues,
  values: Values,
): Partial<Values> {
  const entries = Object.entries(values) as [keyof SearchbarValues, unknown][];
  return Object.fromEntries(
    entries.filter(([field, value]) => JSON.stringify(state[field]) !== JSON.stringify(value)),
  ) as Partial<Values>;
}

const careFields = ['extras', 'exclude_ingredient_filter', 'exclude_ingredients'] as const;

const popularSort = { sort: ['number_of_reviews:desc', 'number_of_shares:desc'] };
const newestSort = { sort: ['createdAt:desc'] };

/** The one product search of the app: every search screen shows it, and opening one starts it anew. */
export const searchbarStore = create<SearchbarState>()((set, get) => ({
  ...initialStateFilter,

  initializeNewSearch: (running) => {
    const { filters: given, sortBy, defaultFilters, searchThreshold, targetThreshold } = running;
    const filters: SearchFilters = { ...emptySearchFilters, ...given };
    const sort = Array.isArray(sortBy)
      ? { sort: sortBy }
      : ((sortBy as SearchSort | null | undefined) ?? sortOf(given));
    set((state) => ({
      running,
      init: true,
      searchThreshold: searchThreshold || state.searchThreshold,
      ...changed(state, { filters, sortBy: sort, meiliFilters: meiliFiltersOf(filters, targetThreshold) }),
      ...(defaultFilters &&
        changed(state, { defaultFilters, meiliFiltersDefault: meiliFiltersOf(defaultFilters)?.join(',') })),
    }));
  },

  setTotalResults: (totalResults) => set({ totalResults }),

  calcMeiliQuery: () => set(({ filters }) => ({ meiliFilters: meiliFiltersOf(filters) })),

  resetFilters: () =>
    set({ meiliFilters: null, filters: emptySearchFilters, product_ids: [], sunscreenProperties: [] }),

  resetToDefault: () =>
    set(({ defaultFilters }) => ({
      ...withRecord({ ...emptySearchFilters, ...defaultFilters }),
      product_ids: [],
      sunscreenProperties: [],
    })),

  restoreFilters: () =>
    set(({ defaultFilters, filters: { searchTerm } }) => {
      const filters = { ...emptySearchFilters, ...defaultFilters, searchTerm };
      // A typed search covers every category and every popularity.
      const wide = searchTerm.length >= 2 ? { sub_group: [], number_of_shares: [] } : {};
      return { ...withRecord({ ...filters, ...wide }), product_ids: [] };
    }),

  setValues: (values) => set(({ filters }) => withRecord({ ...filters, ...values })),

  setQueryTerm: (searchTerm) =>
    set(({ filters, meiliFilters }) =>
      meiliFilters === null
        ? { filters: { ...filters, searchTerm } }
        : { filters: { ...emptySearchFilters, searchTerm }, meiliFilters: null },
    ),

  setProductIds: (ids) => {
    if (ids.length > 0) set(({ product_ids }) => ({ product_ids: [...product_ids, ...ids] }));
  },

  setSunscreenProperties: (sunscreenProperties) => set({ sunscreenProperties }),

  setRecommendedProductIds: (ids, key) =>
    set(({ recommended_ids }) => ({ recommended_ids: { ...recommended_ids, [key]: ids } })),

  setSortBy: (mode, sort, keepFilters = false) => {
    const { filters, defaultFilters, meiliFilters } = get();
    // A sorted list still leaves out what the user should avoid; a typed name finds everything.
    const care = filters.searchTerm ? {} : pickFields(defaultFilters, careFields);
    const filtersLeft = keepFilters ? {} : { meiliFilters: meiliFiltersOf(care) };
    if (mode === 'popular') set({ sortBy: popularSort, ...filtersLeft });
    else if (mode === 'new') set({ sortBy: newestSort, ...filtersLeft });
    else if (mode === 'freeForm') set({ sortBy: { sort: sort ?? [] } });
    else if (mode === 'matches' && meiliFilters) set({ sortBy: sortOf(filters) });
    else if (mode === 'matches') {
      const { skinType, skinConcerns, name_tokens } = defaultFilters;
      set({
        sortBy: createDefaultSort(skinType?.[0], skinConcerns, undefined),
        meiliFilters: meiliFiltersOf({ name_tokens, ...care }),
      });
    }
  },
}));

// The price filter is in the user's currency, so a new currency changes the query.
storage.onChange((key) => {
  const { filters, calcMeiliQuery } = searchbarStore.getState();
  if (key === 'app.currency' && filters.price) calcMeiliQuery();
});

onLogout(() => searchbarStore.setState(initialStateFilter));
