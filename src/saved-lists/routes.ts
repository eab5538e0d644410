import { id, plain, text } from '@/routing/addressParams';
import type { FeatureRoutes } from '@/routing/featureRoute';
import { lazyScreen } from '@/routing/lazyScreen';

export interface ListParams {
  /** The name of a built-in list. */
  listName?: string;
  /** The id of one of the user's own lists. */
  list?: number;
  /** The saved product whose reminder was pressed. */
  fromNotification?: unknown;
}

export type ListsRoutes = {
  ProductListsStack: {
    List: ListParams | undefined;
    AllLists: undefined;
    SearchProductList: undefined;
    /** The user's saved comparisons. */
    Compared: undefined;
    Scans: undefined;
    StoreModeSavedLogs: undefined;
    ProductSearchHistory: undefined;
  };
};

declare module '@/routing/routes' {
  interface FeatureParams {
    'saved-lists': ListsRoutes;
  }
}

export const listsRoutes: FeatureRoutes<ListsRoutes> = {
  ProductListsStack: {
    List: {
      screen: lazyScreen(() => import('./screens/ProductList').then((module) => module.ProductList)),
      address: { params: { listName: text, list: id } },
      preload: 'soon',
    },
    AllLists: {
      screen: lazyScreen(() => import('./screens/ProductListsAll').then((module) => module.ProductListsAll)),
      title: 'navbar.allLists',
      address: plain,
      preload: 'soon',
    },
    SearchProductList: {
      screen: lazyScreen(() =>
        import('./screens/SearchProductList').then((module) => module.SearchProductList),
      ),
      title: 'navbar.searchProductList',
      address: plain,
      preload: 'soon',
    },
    Compared: {
      screen: lazyScreen(() => import('./screens/SavedCompares').then((module) => module.SavedCompares)),
      title: 'navbar.comparedList',
      address: plain,
    },
    Scans: {
      screen: lazyScreen(() => import('./screens/Scans').then((module) => module.Scans)),
      title: 'scans',
      address: plain,
    },
    StoreModeSavedLogs: {
      screen: lazyScreen(() =>
        import('./screens/StoreModeSavedLogs').then((module) => module.StoreModeSavedLogs),
      ),
      title: 'storeMode.screenNameHistory',
      address: plain,
    },
    ProductSearchHistory: {
      screen: lazyScreen(() =>
        import('./screens/ProductSearchHistory').then((module) => module.ProductSearchHistory),
      ),
      title: 'productSearch.searchHistory',
      address: plain,
    },
  },
};
