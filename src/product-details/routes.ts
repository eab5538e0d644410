import { id, type LinkableRoute, record, text } from '@/app-shell/navigation/addressParams';
import { lazyScreen } from '@/app-shell/navigation/lazyScreen';

import type { ProductDetailsParams } from './openedProduct';

export type DetailsRoutes = {
  ProductDetails: ProductDetailsParams;
  ReviewsScreen: { product_id: number };
  AffiliateScreen: { product_id: number };
};

export const detailsScreens = {
  ProductDetailsNav: lazyScreen(() =>
    import('./screens/ProductDetailsNav').then((module) => module.ProductDetailsNav),
  ),
};

export const detailsAddresses: Partial<Record<keyof DetailsRoutes, LinkableRoute>> = {
  ProductDetails: { params: { item: record, mode: text }, required: ['item'] },
  ReviewsScreen: { params: { product_id: id }, required: ['product_id'] },
  AffiliateScreen: { params: { product_id: id }, required: ['product_id'] },
};
