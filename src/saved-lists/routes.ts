import { id, plain, text } from '@/app-shell/navigation/addressParams';
import type { FeatureRoutes } from '@/app-shell/navigation/featureRoute';

type Review = {
  ReviewProduct:
    { item?: unknown; review_id?: number; review_data?: unknown; saved_product_id?: number } | undefined;
};

export type ListsRoutes = {
  ProductListsStack: Review & {
    List: { listName?: string; id?: number; fromNotification?: unknown } | undefined;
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
    List: { address: { params: { listName: text, id } } },
    AllLists: { title: 'navbar.allLists', address: plain },
    SearchProductList: { title: 'navbar.searchProductList', address: plain },
    Compared: { title: 'navbar.comparedList', address: plain },
    Scans: { title: 'scans', address: plain },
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
