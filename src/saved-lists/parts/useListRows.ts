import { useMemo } from 'react';

import type { RowsReading } from '@/design-system/components/PagedList';
import { useToday } from '@/platform/clock/useToday';
import { together } from '@/server-access/reading';
import { shelfOrder, type ShelfRow } from '@/saved-products/expiry';
import { useGetSavedLists, useGetSavedProducts } from '@/saved-products/queries';
import { savedProductIndex } from '@/saved-products/savedProductIndex';
import { listIds } from '@/saved-products/temporaryIds';

import type { ListParams } from '../routes';

const nothing: ShelfRow[] = [];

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
  const rows = useMemo(() => (name === 'shelf' && today ? shelfOrder(saved) : saved), [name, saved, today]);
  const both = together(lists, products);
  const query: RowsReading<ShelfRow> = {
    ...both,
    data: both.data && rows,
    isFetching: lists.isFetching || products.isFetching,
  };
  return { list, saved, query };
}
