import type { PhotoRecord } from '@/design-system/zoom/PreviewPhotos';
import { id, record, text } from '@/routing/addressParams';
import type { FeatureRoutes } from '@/routing/featureRoute';
import { lazyScreen } from '@/routing/lazyScreen';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';

import type { IngredientsParams } from './ingredientRows';
import type { ProductDetailsParams } from './openedProduct';

export type DetailsRoutes = {
  ExploreStack: {
    ProductDetails: ProductDetailsParams;
    ScoreExplanation: { product: Partial<CatalogueProduct> };
    PreviewPhotosScreen: { photos: readonly PhotoRecord[] };
    IngredientsScreen: IngredientsParams;
    AffiliateScreen: { product_id: number };
  };
};

declare module '@/routing/routes' {
  interface FeatureParams {
    'product-details': DetailsRoutes;
  }
}

export const detailsRoutes: FeatureRoutes<DetailsRoutes> = {
  ExploreStack: {
    ProductDetails: {
      screen: lazyScreen(() =>
        import('./screens/ProductDetailsNav').then((module) => module.ProductDetailsNav),
      ),
      header: 'blurred',
      // The identity of a product screen: a notification about another product opens a new screen above this one.
      getId: ({ params }) => {
        const { mode, item } = (params ?? {}) as Partial<ProductDetailsParams>;
        return `${mode === 'scan' ? 'scan' : 'product'} ${item?.id}`;
      },
      address: { params: { item: record, mode: text }, required: ['item'] },
      // Loaded early, because products are opened from nearly every screen.
      preload: 'soon',
    },
    ScoreExplanation: {
      screen: lazyScreen(() =>
        import('./screens/ScoreExplanation').then((module) => module.ScoreExplanation),
      ),
      opens: 'sheet',
    },
    PreviewPhotosScreen: {
      screen: lazyScreen(() =>
        import('./screens/PreviewPhotosScreen').then((module) => module.PreviewPhotosScreen),
      ),
      opens: 'sheet',
    },
    IngredientsScreen: {
      screen: lazyScreen(() =>
        import('./screens/IngredientsScreen').then((module) => module.IngredientsScreen),
      ),
      opens: 'sheet',
      preload: 'soon',
    },
    AffiliateScreen: {
      screen: lazyScreen(() => import('./screens/AffiliateScreen').then((module) => module.AffiliateScreen)),
      opens: 'sheet',
      address: { params: { product_id: id }, required: ['product_id'] },
    },
  },
};
