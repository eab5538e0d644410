import { userDetails } from '@/account/userDetails';
import { searchbarStore } from '@/product-search/searchbarStore';
import { addProductLog } from '@/server-access/endpoints/products';

/** Notes that the user opened a product, and what the search showed at that moment. */
export async function sendLog(product: number) {
  const { user_strapi_id, skinType, isoCountryCode } = userDetails.getState();
  const { filters, meiliFilters, product_ids } = searchbarStore.getState();
  const { searchTerm } = filters;
  await addProductLog({
    user_str: user_strapi_id ? String(user_strapi_id) : undefined,
    user_id: user_strapi_id,
    skinType,
    country: isoCountryCode,
    searchTerm,
    query: { searchTerm, meiliFilter: meiliFilters, product_ids },
    product,
    product_id: product,
  });
}
