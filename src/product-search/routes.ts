import { flag, index, json, type LinkableRoute, plain, text } from '@/app-shell/navigation/addressParams';
import type { FeatureRoutes } from '@/app-shell/navigation/featureRoute';
import { lazyScreen } from '@/app-shell/navigation/lazyScreen';

import type { SearchParams } from './searchParams';

export type SearchRoutes = {
  HomeStack: {
    Searchbar: SearchParams | undefined;
    SearchbarCollection: SearchParams | undefined;
    BrandSearch: Record<string, unknown> | undefined;
    BrandProfile: { item: unknown; fromSearchbar?: boolean };
  };
  ExploreStack: { ExplorePage: { initialIndex?: number } | undefined };
  Tabs: { ExploreTab: undefined };
};

const Searchbar = lazyScreen(() => import('./screens/Searchbar').then((module) => module.Searchbar));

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

export const searchRoutes: FeatureRoutes<SearchRoutes> = {
  HomeStack: {
    Searchbar: { screen: Searchbar, header: 'hidden', address: search },
    SearchbarCollection: { screen: Searchbar, address: search },
    BrandSearch: { header: 'hidden', address: plain },
    BrandProfile: { header: 'blurred' },
  },
  ExploreStack: {
    // Until the explore page is built it opens the search, and so does its tab.
    ExplorePage: { screen: Searchbar, header: 'hidden', address: { params: { initialIndex: index } } },
  },
  Tabs: { ExploreTab: { screen: Searchbar, address: plain } },
};
