import type { SavedProduct } from '@/server-access/endpoints/savedProducts';

/** What an evaluation knows of saved products: them, and how much the user likes each. */
export const ratedProducts = (saved: readonly SavedProduct[]) =>
  saved.flatMap(({ product_details, personal_rating }) =>
    product_details ? { ...product_details, personal_rating } : [],
  );
