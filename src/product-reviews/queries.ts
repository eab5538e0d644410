import { infiniteQueryOptions, queryOptions, useQuery } from '@tanstack/react-query';

import { getSingleProduct } from '@/server-access/endpoints/products';
import {
  getRecentReviews,
  getReview,
  getSingleProductReviews,
  getSingleProductReviewsNoCache,
  getUserReviews,
  type AccumulatedReviews,
  type ProductReview,
} from '@/server-access/endpoints/reviews';
import type { SavedItem } from '@/server-access/endpoints/savedProducts';
import { queryClient } from '@/server-access/queryClient';

import type { ReviewedItem } from './routes';

export const ownReviewsKey = ['reviews'] as const;
export const recentReviewsKey = ['reviewsRecent'] as const;

export const readOwnReviews = async (): Promise<ProductReview[]> =>
  (await getUserReviews()).data.product_reviews ?? [];

/** The reviews of the signed-in user. */
export const useGetAllReviews = (enabled = true) =>
  useQuery({ queryKey: ownReviewsKey, queryFn: readOwnReviews, enabled });

/** One review of the user: the caller's, if there is one, else the server's. */
export const reviewQuery = (id: number | undefined, initialData?: ProductReview) =>
  queryOptions({
    queryKey: ['review', id],
    queryFn: async () => (await getReview(id!)).data.data,
    initialData,
    // Not cached, because the screen that reads it also changes it.
    gcTime: 0,
    enabled: id !== undefined && !initialData,
  });

/** The whole record of a product of which a link knows only the id. */
export function reviewedProductQuery(item: ReviewedItem | undefined) {
  const initialData = item && 'name' in item ? (item as SavedItem) : undefined;
  return queryOptions({
    queryKey: ['reviewedProduct', item?.id],
    queryFn: async (): Promise<SavedItem> => (await getSingleProduct(item!.id, true)).data.data,
    initialData,
    enabled: item !== undefined && !initialData,
  });
}

const pageSize = 25;

/** The latest reviews of all users, newest first. */
export const recentReviewsQuery = () =>
  infiniteQueryOptions({
    queryKey: recentReviewsKey,
    queryFn: async ({ pageParam }) => {
      const { data } = (await getRecentReviews(pageParam, pageSize)).data;
      return { data, pageParam: pageParam + 1 };
    },
    initialPageParam: 1,
    getNextPageParam: (last) => (last.data.length >= pageSize ? last.pageParam : undefined),
  });

type ProductId = number | string | null | undefined;

/** An id written as text and the same id as a number share one entry. */
const accumulatedKey = (productId: ProductId) =>
  productId ? ['product-reviews-single', Number(productId)] : ['product-reviews-single'];

/** What users say of a product, by groups of reviewers. */
export const useGetSingleProductReviews = (productId: ProductId) =>
  useQuery({
    queryKey: accumulatedKey(productId),
    queryFn: async () => (await getSingleProductReviews(Number(productId))).data,
    enabled: Boolean(productId),
  });

/** Has the server count a product's reviews anew; every reader sees them. A failure reaches the caller. */
export async function enforceReviews(productId: number): Promise<void> {
  const { data } = await getSingleProductReviewsNoCache(productId);
  queryClient.setQueryData<AccumulatedReviews>(accumulatedKey(productId), data);
}

/** The average rating of all reviewers with one decimal; null while it is on its way. */
export function useGetUserReviewScore(productId: ProductId): number | null {
  const { data, isFetching } = useGetSingleProductReviews(productId);
  const everybody = Array.isArray(data) ? data.find(({ skinType }) => skinType === 'overall') : undefined;
  if (isFetching || typeof everybody?.overall !== 'number') return null;
  return Math.round(everybody.overall * 10) / 10;
}
