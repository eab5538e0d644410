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
import { changeOf, refetchAfterChanges } from '@/server-access/pendingChanges';
import { writeOptimistically } from '@/server-access/useOptimisticWrite';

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

/** Those of the user alone. */
export const ownComparisonsQuery = (userId: number | null) =>
  listsQuery('comparedLogSelf', 30, (page, pageSize) => getCompareUserProductLists(page, pageSize, userId));

/** One of them by its link; null when there is none. */
export const comparedListQuery = (slug: string) =>
  queryOptions({
    queryKey: ['comparedProduct', slug],
    queryFn: async () => (await getCompareProductSlug(slug)).data.data[0] ?? null,
  });

const isId = (value: unknown): value is number => Number.isSafeInteger(value);
const idsIn = (value: unknown): number[] => (Array.isArray(value) ? value.filter(isId) : []);

/** Nothing for what has been deleted since. */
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

/** After a list was made or changed: of one's own, of everybody's, and behind its link. */
export const refreshComparedLists = (): void => keys.forEach(refetchAfterChanges);

type Pages = InfiniteData<{ data: readonly ComparedList[] }>;

/**
 * Writes to a list of the user's own. `shown` is the optimistic change: without it, a list that is opened again
 * before the server has answered would show its old state, and the next change would save that.
 */
export function changeComparedList(
  { id, slug }: Pick<ComparedList, 'id' | 'slug'>,
  fields: ComparedListFields,
  shown: Partial<ComparedList>,
): Promise<unknown> {
  const inPages = ({ pages, ...rest }: Pages): Pages => ({
    ...rest,
    pages: pages.map((page) => ({
      ...page,
      data: page.data.map((list) => (list.id === id ? { ...list, ...shown } : list)),
    })),
  });
  return writeOptimistically(
    {
      send: () => updateCompareProductList(id, fields),
      changes: () => [
        changeOf<Pages>(['comparedLogSelf'], inPages),
        changeOf<Pages>(['comparedProductLists'], inPages),
        changeOf<ComparedList | null>(['comparedProduct', slug], (list) => list && { ...list, ...shown }),
      ],
      refetch: keys,
      thing: () => `comparison ${id}`,
      // The caller knows what the user can do about it.
      failure: null,
    },
    undefined,
  );
}
