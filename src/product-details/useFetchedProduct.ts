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
  // The list may lie below this screen: it asks for news when it comes back.
  await queryClient.invalidateQueries({ queryKey: searchHistoryKey, refetchType: 'none' });
}

/** Asks the server for what the opening screen didn't know, and hands it to the screen's cards. */
export function useFetchedProduct(
  { id, source, getFull, saveFull }: OpenedProduct,
  { fromTop, recommended_cat }: Recommendation,
) {
  const request = useProductClick({ id, getFull, enabled: source === 'db' || getFull });
  // On their way together with the product, not after it.
  useGetSingleProductReviews(source === 'scan' ? undefined : id);
  const setGetFull = useStore((state) => state.setGetFull);
  const setProductDetails = useStore((state) => state.setProductDetails);
  const { data } = request;

  // Before the next frame, so that a remembered product is whole when it appears.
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
