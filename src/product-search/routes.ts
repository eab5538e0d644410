import { type AddressParam, flag, json, type LinkableRoute, plain, text } from '@/routing/addressParams';
import type { FeatureRoute, FeatureRoutes } from '@/routing/featureRoute';
import { lazyScreen } from '@/routing/lazyScreen';

import type { BrandHit, InitialBrandFilters } from './brands/brandFilters';
import type { SearchParams } from './searchParams';

export type SearchRoutes = {
  HomeStack: {
    Searchbar: SearchParams | undefined;
    SearchbarCollection: SearchParams | undefined;
    BrandSearch: InitialBrandFilters | undefined;
    BrandProfile: { item: Partial<BrandHit>; fromSearchbar?: boolean };
  };
};

declare module '@/routing/routes' {
  interface FeatureParams {
    'product-search': SearchRoutes;
  }
}

const Searchbar = lazyScreen(() => import('./screens/Searchbar').then((module) => module.Searchbar));

/** The parameters that an address keeps, so that a reloaded page shows the same products. */
const search: LinkableRoute = {
  params: {
    query: text,
    typed: text,
    chosen: json,
    sunscreens: json,
    filters: json,
    disable: json,
    sortBy: json,
    threshold: json,
    targetThreshold: json,
    fromSearchbar: flag,
    addPopularBrands: flag,
    brandFilter: text,
    title: text,
  },
};

/**
 * The identity of a search screen. A notification about another collection opens a new screen instead of changing the
 * open one; what the user types or filters in a search keeps its screen.
 */
const startOf: FeatureRoute['getId'] = ({ params }) =>
  JSON.stringify({ ...params, typed: undefined, chosen: undefined, sunscreens: undefined });

/** An address holds only the name of a brand, even if the whole record is known: the screen loads the rest. */
const brand: AddressParam = {
  read: (name) => text.read(name) && { brand: name },
  write: (value) => text.write((value as { brand?: unknown } | undefined)?.brand),
};

export const searchRoutes: FeatureRoutes<SearchRoutes> = {
  HomeStack: {
    Searchbar: { screen: Searchbar, header: 'hidden', getId: startOf, address: search },
    SearchbarCollection: { screen: Searchbar, getId: startOf, address: search },
    BrandSearch: {
      screen: lazyScreen(() => import('./screens/BrandSearch').then((module) => module.BrandSearch)),
      header: 'hidden',
      address: plain,
    },
    BrandProfile: {
      screen: lazyScreen(() => import('./screens/BrandProfile').then((module) => module.BrandProfile)),
      header: 'blurred',
      address: { params: { item: brand }, required: ['item'] },
    },
  },
};
