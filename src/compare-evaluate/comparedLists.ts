import { infiniteQueryOptions, queryOptions } from '@tanstack/react-query';

import { getCompareProductLists, getCompareProductSlug } from '@/server-access/endpoints/comparisons';
import { queryClient } from '@/server-access/queryClient';

const pageSize = 25;

/** The comparisons that users have saved, latest change first. */
export const comparedListsQuery = () =>
  infiniteQueryOptions({
    queryKey: ['comparedProductLists'],
    queryFn: async ({ pageParam }) => {
      const { data } = (await getCompareProductLists(pageParam, pageSize)).data;
      return { data, pageParam: pageParam + 1 };
    },
    initialPageParam: 1,
    getNextPageParam: (last) => (last.data.length >= pageSize ? last.pageParam : undefined),
  });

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
