import { flag, json, type LinkableRoute, plain, text } from '@/app-shell/navigation/addressParams';
import { lazyScreen } from '@/app-shell/navigation/lazyScreen';

import type { SearchParams } from './searchParams';

export type SearchRoutes = {
  Searchbar: SearchParams | undefined;
  SearchbarCollection: SearchParams | undefined;
  BrandSearch: Record<string, unknown> | undefined;
};

export const searchScreens = {
  Searchbar: lazyScreen(() => import('./screens/Searchbar').then((module) => module.Searchbar)),
};

/** Everything that decides which products a search or a collection shows: reloaded, it shows the same. */
const search: LinkableRoute = {
  params: {
    query: text,
    filters: json,
    disable: json,
    sortBy: json,
    fromSearchbar: flag,
    addPopularBrands: flag,
    brandFilter: text,
  },
};

export const searchAddresses: Partial<Record<keyof SearchRoutes, LinkableRoute>> = {
  Searchbar: search,
  SearchbarCollection: search,
  BrandSearch: plain,
};
