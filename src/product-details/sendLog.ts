import { userDetails } from '@/account/userDetails';
import { searchbarStore } from '@/product-search/searchbarStore';
import { addProductLog } from '@/server-access/endpoints/products';

interface ProductClickLog {
  product: number;
  product_id: number;
  /** Whether the product was opened from a list of recommendations, in the category `recommended_cat`. */
  fromTop?: boolean;
  recommended_cat?: string;
}

/** Logs that the user opened a product, with the search results shown at that moment. */
export async function sendLog({ product, product_id, fromTop, recommended_cat }: ProductClickLog) {
  const { user_strapi_id, skinType, isoCountryCode } = userDetails.getState();
  const { filters, meiliFilters, product_ids, recommended_ids, randomBrands } = searchbarStore.getState();
  const { searchTerm } = filters;
  const shown = fromTop
    ? { recommended_product_ids: recommended_ids, recommended_cat, randomBrands }
    : { product_ids };
  await addProductLog({
    user_str: user_strapi_id ? String(user_strapi_id) : undefined,
    user_id: user_strapi_id,
    skinType,
    country: isoCountryCode,
    searchTerm,
    query: { searchTerm, meiliFilter: meiliFilters, ...shown },
    fromTop,
    product,
    product_id,
    recommended_cat,
  });
}
