import { id, plain, text } from '@/routing/addressParams';
import type { FeatureRoutes } from '@/routing/featureRoute';
import { lazyScreen } from '@/routing/lazyScreen';

type Review = {
  ReviewProduct:
    { item?: unknown; review_id?: number; review_data?: unknown; saved_product_id?: number } | undefined;
};

export interface ListParams {
  /** For the built-in lists. */
  listName?: string;
  /** The id of one of the user's own. */
  list?: number;
  /** The saved product whose reminder was pressed. */
  fromNotification?: unknown;
}

export type ListsRoutes = {
  ProductListsStack: Review & {
    List: ListParams | undefined;
    AllLists: undefined;
    SearchProductList: undefined;
    /** The user's saved comparisons. */
    Compared: undefined;
    Scans: undefined;
    StoreModeSavedLogs: undefined;
    SubmittedProducts: undefined;
    ProductSearchHistory: undefined;
  };
  ExploreStack: Review & { ReviewsSlide: undefined; ReviewsScreen: { product_id: number } };
};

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
    StoreModeSavedLogs: { title: 'storeMode.screenNameHistory', address: plain },
    SubmittedProducts: { title: 'submitted', address: plain },
    ProductSearchHistory: { title: 'productSearch.searchHistory', address: plain },
    ReviewProduct: { opens: 'sheet' },
  },
  ExploreStack: {
    ReviewProduct: {},
    ReviewsSlide: { title: 'navbar.recentReview', address: plain },
    ReviewsScreen: { opens: 'sheet', address: { params: { product_id: id }, required: ['product_id'] } },
  },
};
