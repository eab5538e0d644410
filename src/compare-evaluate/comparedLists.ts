import { infiniteQueryOptions, type InfiniteData, queryOptions } from '@tanstack/react-query';

import {
  type ComparedList,
  type ComparedListFields,
  getCompareProductLists,
  getCompareProductSlug,
  getCompareUserProductLists,
  updateCompareProductList,
} from '@/server-access/endpoints/comparisons';
import type { Answer, Single } from '@/server-access/endpoints/answers';
import { getSingleProduct } from '@/server-access/endpoints/products';
import { getScan } from '@/server-access/endpoints/scans';
import { statusOf } from '@/server-access/httpClient';
import { createOutbox } from '@/server-access/outbox/createOutbox';
import { changeOf, refetchAfterChanges } from '@/server-access/pendingChanges';
import { writeOptimistically } from '@/server-access/useOptimisticWrite';
import { showFailure } from '@/server-access/toasts/showFailure';

type Ask = (page: number, pageSize: number) => ReturnType<typeof getCompareProductLists>;

const listsQuery = (key: string, pageSize: number, ask: Ask) =>
  infiniteQueryOptions({
    queryKey: [key],
    queryFn: async ({ pageParam }) => {
      const { data } = (await ask(pageParam, pageSize)).data;
      return { data, pageParam: pageParam + 1 };
    },
    initialPageParam: 1,
    getNextPageParam: (last) => (last.data.length >= pageSize ? last.pageParam : undefined),
  });

/** The comparisons that users have saved, latest change first. */
export const comparedListsQuery = () => listsQuery('comparedProductLists', 25, getCompareProductLists);

/** The comparisons that the user has saved. */
export const ownComparisonsQuery = (userId: number | null) =>
  listsQuery('comparedLogSelf', 30, (page, pageSize) => getCompareUserProductLists(page, pageSize, userId));

/** The saved comparison behind a shared link; null when there is none. */
export const comparedListQuery = (slug: string) =>
  queryOptions({
    queryKey: ['comparedProduct', slug],
    queryFn: async () => (await getCompareProductSlug(slug)).data.data[0] ?? null,
  });

const isId = (value: unknown): value is number => Number.isSafeInteger(value);
const idsIn = (value: unknown): number[] => (Array.isArray(value) ? value.filter(isId) : []);

/** An empty list when the record has been deleted. */
async function unlessGone<Found>(answer: Answer<Single<Found>>): Promise<Found[]> {
  try {
    return [(await answer).data.data];
  } catch (error) {
    if (statusOf(error) === 404) return [];
    throw error;
  }
}

/** The products and scans whose ids stand in an address. */
export const comparedItemsQuery = (ids: unknown) =>
  queryOptions({
    queryKey: ['comparedItems', ids],
    queryFn: async () => {
      const { products, product_scans } = ids as Record<string, unknown>;
      const [found, scans] = await Promise.all([
        Promise.all(idsIn(products).map((id) => unlessGone(getSingleProduct(id, true)))),
        Promise.all(idsIn(product_scans).map((id) => unlessGone(getScan(id)))),
      ]);
      return { products: found.flat(), product_scans: scans.flat() };
    },
  });

const keys = [['comparedLogSelf'], ['comparedProductLists'], ['comparedProduct']];

/** Refetches saved comparisons: the user's, everybody's, and those opened by a link. */
export const refreshComparedLists = (): void => keys.forEach(refetchAfterChanges);

type Pages = InfiniteData<{ data: readonly ComparedList[] }>;

type ListPlace = Pick<ComparedList, 'id' | 'slug'>;

/**
 * The optimistic change of a list: without it, one that is opened again before the server has answered would show its
 * old state, and the next change would save that.
 */
function showChange({ id, slug }: ListPlace, shown: Partial<ComparedList>) {
  const inPages = ({ pages, ...rest }: Pages): Pages => ({
    ...rest,
    pages: pages.map((page) => ({
      ...page,
      data: page.data.map((list) => (list.id === id ? { ...list, ...shown } : list)),
    })),
  });
  return [
    changeOf<Pages>(['comparedLogSelf'], inPages),
    changeOf<Pages>(['comparedProductLists'], inPages),
    changeOf<ComparedList | null>(['comparedProduct', slug], (list) => list && { ...list, ...shown }),
  ];
}

const queueOf = ({ id }: ListPlace) => `comparison ${id}`;

export const renameComparedList = (list: ListPlace, listName: string): Promise<unknown> =>
  writeOptimistically(
    {
      send: () => updateCompareProductList(list.id, { listName }),
      changes: () => showChange(list, { listName }),
      refetch: keys,
      queue: () => queueOf(list),
      // The caller shows the error, because it knows what the user can do about it.
      failure: null,
    },
    undefined,
  );

interface ComparedItems {
  list: ListPlace;
  ids: ComparedListFields;
  shown: Partial<ComparedList>;
}

/** Changes of saved comparisons by their owners. A refused change stays on the screen, and waits to be sent again. */
const comparedItems = createOutbox<ComparedItems, unknown>({
  kind: 'comparedItems',
  send: ({ list, ids }) => updateCompareProductList(list.id, ids),
  queue: ({ list }) => queueOf(list),
  changes: ({ list, shown }) => showChange(list, shown),
  refetch: () => keys,
  onRefusal: showFailure,
});

export const keepComparedItems = (items: ComparedItems): Promise<unknown> =>
  comparedItems.add(items, { key: String(items.list.id) }).catch(() => undefined);
