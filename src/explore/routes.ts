import { index, type LinkableRoute } from '@/routing/addressParams';
import type { FeatureRoutes } from '@/routing/featureRoute';
import { lazyScreen } from '@/routing/lazyScreen';

/** `initialIndex` is 0 for the collections, 1 for the things to read. */
type ExploreParams = { initialIndex?: number };

export type ExploreRoutes = {
  ExploreStack: { ExplorePage: ExploreParams | undefined };
  Tabs: { ExploreTab: ExploreParams | undefined };
};

declare module '@/routing/routes' {
  interface FeatureParams {
    explore: ExploreRoutes;
  }
}

const ExplorePage = lazyScreen(() => import('./screens/ExplorePage').then((module) => module.ExplorePage));

const address: LinkableRoute = { params: { initialIndex: index } };

export const exploreRoutes: FeatureRoutes<ExploreRoutes> = {
  ExploreStack: { ExplorePage: { screen: ExplorePage, header: 'hidden', address } },
  Tabs: { ExploreTab: { screen: ExplorePage, address } },
};
