import type { SavedProduct } from '@/server-access/endpoints/savedProducts';

/** Saved products for an evaluation, with the user's rating of each. */
export const ratedProducts = (saved: readonly SavedProduct[]) =>
  saved.flatMap(({ product_details, personal_rating }) =>
    product_details ? { ...product_details, personal_rating } : [],
  );
