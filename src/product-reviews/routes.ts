import { id, plain, record } from '@/routing/addressParams';
import type { FeatureRoute, FeatureRoutes } from '@/routing/featureRoute';
import { lazyScreen } from '@/routing/lazyScreen';
import type { ProductReview } from '@/server-access/endpoints/reviews';
import type { SavedItem } from '@/server-access/endpoints/savedProducts';

/** The product to review; a link only knows its id. */
export type ReviewedItem = SavedItem | { id: number };

export interface ReviewParams {
  item?: ReviewedItem;
  /** The id of the user's review that is being changed; `review_data` is the review itself, where it is known. */
  review_id?: number;
  review_data?: ProductReview;
}

type Review = { ReviewProduct: ReviewParams | undefined };

export type ReviewRoutes = {
  ProductListsStack: Review;
  ExploreStack: Review & { ReviewsSlide: undefined; ReviewsScreen: { product_id: number } };
};

declare module '@/routing/routes' {
  interface FeatureParams {
    'product-reviews': ReviewRoutes;
  }
}

const reviewProduct: FeatureRoute = {
  screen: lazyScreen(() => import('./screens/ReviewProduct').then((module) => module.ReviewProduct)),
  address: { params: { item: record, review_id: id } },
};

export const reviewRoutes: FeatureRoutes<ReviewRoutes> = {
  ProductListsStack: { ReviewProduct: { ...reviewProduct, opens: 'sheet' } },
  ExploreStack: {
    ReviewProduct: reviewProduct,
    ReviewsSlide: {
      screen: lazyScreen(() => import('./screens/ReviewsSlide').then((module) => module.ReviewsSlide)),
      title: 'navbar.recentReview',
      address: plain,
    },
    ReviewsScreen: {
      screen: lazyScreen(() => import('./screens/ReviewsScreen').then((module) => module.ReviewsScreen)),
      title: 'reviewed',
      opens: 'sheet',
      address: { params: { product_id: id }, required: ['product_id'] },
    },
  },
};
