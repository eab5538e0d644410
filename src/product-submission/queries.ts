import { useInfiniteQuery, type InfiniteData } from '@tanstack/react-query';

import { getSubmittedProducts, type SubmittedProduct } from '@/server-access/endpoints/scans';
import { allRows } from '@/server-access/pagedQueries';

export const submittedProductsKey = ['submittedProducts'] as const;

/** Reads a page of submissions. When the answer has no total, there is a next page as long as this one isn't empty. */
async function readPage(page: number, pageSize: number) {
  const { data = [], meta } = (await getSubmittedProducts(page, pageSize)).data;
  const pageCount = meta?.pagination?.pageCount ?? (data.length > 0 ? page + 1 : page);
  return { data, pageParam: page + 1, isLast: page >= pageCount };
}

const newestFirst = (pages: InfiniteData<{ data: readonly SubmittedProduct[] }>) =>
  allRows(pages).toReversed();

/** The products that the user has submitted. */
export const useGetAllSubmittedInfinite = (pageSize = 20) =>
  useInfiniteQuery({
    queryKey: [...submittedProductsKey, 'infinite', pageSize],
    queryFn: ({ pageParam }) => readPage(pageParam, pageSize),
    initialPageParam: 1,
    getNextPageParam: ({ isLast, pageParam }) => (isLast ? undefined : pageParam),
    select: newestFirst,
    retry: 1,
  });
