import { infiniteQueryOptions, queryOptions } from '@tanstack/react-query';

import {
  getCompareProductLists,
  getCompareProductSlug,
  getCompareUserProductLists,
} from '@/server-access/endpoints/comparisons';
import { queryClient } from '@/server-access/queryClient';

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

/** After a list was made or changed: of one's own, of everybody's, and behind its link. */
export function refreshComparedLists(): void {
  for (const key of ['comparedLogSelf', 'comparedLogSelfCount', 'comparedProductLists', 'comparedProduct']) {
    void queryClient.invalidateQueries({ queryKey: [key] });
  }
}
