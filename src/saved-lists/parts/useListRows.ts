import { useMemo } from 'react';

import type { RowsReading } from '@/design-system/page/PagedList';
import { useToday } from '@/platform/clock/useToday';
import { together } from '@/server-access/reading';
import { shelfOrder, type ShelfRow } from '@/saved-products/expiry';
import { useGetSavedLists, useGetSavedProducts } from '@/saved-products/queries';
import { savedProductIndex } from '@/saved-products/savedProductIndex';
import { listIds } from '@/saved-products/temporaryIds';

import { useGetAllReviews } from '@/product-reviews/queries';
import type { ProductReview } from '@/server-access/endpoints/reviews';

import type { ListParams } from '../routes';

/** A product of the list "reviewed" comes with its review. */
export type ListRow = ShelfRow & { review?: ProductReview };

const nothing: ListRow[] = [];

function reviewedRows(saved: readonly ShelfRow[], reviews: readonly ProductReview[]): ListRow[] {
  const byReview = new Map(saved.map((product) => [product.review_id, product]));
  return reviews.flatMap((review) => {
    const product = byReview.get(review.id);
    return product ? [{ ...product, review }] : [];
  });
}

/** The list that a route names, once it is there, and its products in the order in which they are shown. */
export function useListRows({ listName, list: id }: ListParams) {
  const lists = useGetSavedLists();
  const products = useGetSavedProducts();
  const today = useToday();
  const list = lists.data?.find((one) =>
    listName ? one.listName === listName : id !== undefined && listIds.areSame(one.id, id),
  );
  const name = list?.listName;
  const saved = (name && products.data && savedProductIndex(products.data).lists[name]) || nothing;
  const isReviewed = (name ?? listName) === 'reviewed';
  const reviews = useGetAllReviews(isReviewed);
  const { data: written } = reviews;
  const rows = useMemo(() => {
    if (isReviewed) return written && reviewedRows(saved, written);
    return name === 'shelf' && today ? shelfOrder(saved) : saved;
  }, [isReviewed, written, name, saved, today]);
  const all = isReviewed ? together(lists, products, reviews) : together(lists, products);
  const query: RowsReading<ListRow> = {
    ...all,
    data: all.data && rows,
    isFetching: lists.isFetching || products.isFetching || reviews.isFetching,
  };
  return { list, saved, query };
}
