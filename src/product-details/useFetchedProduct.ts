import { useEffect, useLayoutEffect } from 'react';

import { processProduct } from '@/product-match/currentUserMatch';
import { useGetSingleProductReviews } from '@/product-reviews/queries';
import { searchHistoryKey } from '@/product-search/queries';
import { queryClient } from '@/server-access/queryClient';

import { detailsGroupOf, type OpenedProduct } from './openedProduct';
import { useProductClick } from './queries';
import { useStore } from './resultsContext';
import { sendLog } from './sendLog';

interface Recommendation {
  fromTop?: boolean;
  recommended_cat?: string;
}

async function logClick(id: number, recommendation: Recommendation) {
  try {
    await sendLog({ ...recommendation, product: id, product_id: id });
  } catch (error) {
    console.warn('The product click was not sent:', error);
  }
  // The list of viewed products is only marked as stale: it is fetched again when it is next shown.
  await queryClient.invalidateQueries({ queryKey: searchHistoryKey, refetchType: 'none' });
}

/** Fetches the facts that the previous screen didn't pass, and stores them for the cards. */
export function useFetchedProduct(
  { id, source, getFull, saveFull }: OpenedProduct,
  { fromTop, recommended_cat }: Recommendation,
) {
  const request = useProductClick({ id, getFull, enabled: source === 'db' || getFull });
  // Prefetch: the reviews load in parallel with the product, for the cards that need them later.
  useGetSingleProductReviews(source === 'scan' ? undefined : id);
  const setGetFull = useStore((state) => state.setGetFull);
  const setProductDetails = useStore((state) => state.setProductDetails);
  const { data } = request;

  // In a layout effect, so that a cached product is complete in its first frame.
  useLayoutEffect(() => {
    if (!data) return;
    if (saveFull) {
      const product = { ...data, algorithmicGroup: detailsGroupOf(data.sub_group) };
      setGetFull(processProduct({ product, strapi_id: id, product_id: id, source: 'db' }));
    }
    setProductDetails(data);
  }, [data, id, saveFull, setGetFull, setProductDetails]);

  useEffect(() => {
    if (data && id !== undefined) void logClick(id, { fromTop, recommended_cat });
  }, [data, id, fromTop, recommended_cat]);

  return request;
}
