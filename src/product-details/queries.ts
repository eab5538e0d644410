import { queryOptions, useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { transformScans } from '@/product-scanning/productScans';
import {
  getIngredientInfo,
  getProductAffiliates,
  getSingleProduct,
} from '@/server-access/endpoints/products';
import {
  type AccumulatedReviews,
  getSingleProductReviews,
  getSingleProductReviewsNoCache,
} from '@/server-access/endpoints/reviews';
import { getScan } from '@/server-access/endpoints/scans';
import { queryClient } from '@/server-access/queryClient';

import { ownCountryFirst } from './offers';
import type { ProductReference } from './openedProduct';

const oneHour = 3_600_000;

interface ProductClick {
  id: number | undefined;
  /** The catalogue record too, not its analysis alone. */
  getFull: boolean;
  /** Otherwise it is only fetched on demand. */
  enabled: boolean;
}

/** What the server knows of an opened product. */
export const useProductClick = ({ id, getFull, enabled }: ProductClick) =>
  useQuery({
    queryKey: ['productClick', id, getFull],
    queryFn: async () => (await getSingleProduct(id!, getFull)).data.data,
    staleTime: oneHour,
    gcTime: oneHour,
    enabled: enabled && id !== undefined,
  });

/** One of the user's scans as the list of scans, or else the scanner, hands it over. */
export const useOwnScan = (id: number | undefined) =>
  useQuery({
    queryKey: ['productScan', id],
    queryFn: async (): Promise<ProductReference> => {
      const scan = (await getScan(id!)).data.data;
      return scan.publishedAt ? transformScans(scan).product_details : scan;
    },
    // The next time it may have another name.
    gcTime: 0,
    enabled: id !== undefined,
  });

/**
 * What the server knows of an ingredient; null when it doesn't know it. Asked and kept by the normalized name: labels
 * print one name for different ingredients.
 */
export const useIngredientInfo = (queryName: string) =>
  useQuery({
    queryKey: ['ingredientInfo', queryName],
    queryFn: async () => (await getIngredientInfo(queryName)).data.data[0] ?? null,
    enabled: queryName !== '',
  });

/** Where the product is sold; what the user's own country offers comes first. */
export const useProductAffiliates = (product_id: number, countryCode: string | null | undefined) =>
  useQuery({
    queryKey: ['product-affiliates', product_id],
    queryFn: async () => (await getProductAffiliates(product_id)).data.data.affiliates ?? [],
    select: (offers) => ownCountryFirst(offers, countryCode),
    enabled: Boolean(product_id),
  });

type ProductId = number | string | null | undefined;

/** An id written as text and the same id as a number share one entry. */
const reviewsKey = (productId: ProductId) =>
  productId ? ['product-reviews-single', Number(productId)] : ['product-reviews-single'];

const reviewsQuery = (productId: ProductId, isCountedAnew = false) =>
  queryOptions({
    queryKey: reviewsKey(productId),
    queryFn: async () => {
      const read = isCountedAnew ? getSingleProductReviewsNoCache : getSingleProductReviews;
      return (await read(Number(productId))).data;
    },
    enabled: Boolean(productId),
  });

/** What users say of a product, by groups of reviewers. */
export const useGetSingleProductReviews = (productId: ProductId, isCountedAnew = false) =>
  useQuery(reviewsQuery(productId, isCountedAnew));

/** Has the server count a product's reviews anew; every reader sees them. A failure reaches the caller. */
export function useEnforceReviews(productId?: ProductId): (productId?: ProductId) => Promise<void> {
  return useMemo(() => {
    let latest = productId;
    return async (other) => {
      latest = other ?? latest;
      const key = reviewsKey(latest);
      const { data } = await getSingleProductReviewsNoCache(Number(latest));
      queryClient.setQueryData<AccumulatedReviews>(key, data);
    };
  }, [productId]);
}

/** The average rating of all reviewers with one decimal; null while it is on its way. */
export function useGetUserReviewScore(productId: ProductId, isCountedAnew = false): number | null {
  const { data, isFetching } = useGetSingleProductReviews(productId, isCountedAnew);
  const everybody = Array.isArray(data) ? data.find(({ skinType }) => skinType === 'overall') : undefined;
  if (isFetching || typeof everybody?.overall !== 'number') return null;
  return Math.round(everybody.overall * 10) / 10;
}
