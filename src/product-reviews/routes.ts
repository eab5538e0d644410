import { id, plain } from '@/routing/addressParams';
import type { FeatureRoutes } from '@/routing/featureRoute';

type Review = {
  ReviewProduct:
    { item?: unknown; review_id?: number; review_data?: unknown; saved_product_id?: number } | undefined;
};

export type ReviewRoutes = {
  ProductListsStack: Review;
  ExploreStack: Review & { ReviewsSlide: undefined; ReviewsScreen: { product_id: number } };
};

declare module '@/routing/routes' {
  interface FeatureParams {
    'product-reviews': ReviewRoutes;
  }
}

export const reviewRoutes: FeatureRoutes<ReviewRoutes> = {
  ProductListsStack: { ReviewProduct: { opens: 'sheet' } },
  ExploreStack: {
    ReviewProduct: {},
    ReviewsSlide: { title: 'navbar.recentReview', address: plain },
    ReviewsScreen: { opens: 'sheet', address: { params: { product_id: id }, required: ['product_id'] } },
  },
};
