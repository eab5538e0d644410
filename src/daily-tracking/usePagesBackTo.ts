import type { UseInfiniteQueryResult } from '@tanstack/react-query';
import { useEffect } from 'react';

type PagedQuery = Pick<UseInfiniteQueryResult, 'hasNextPage' | 'isFetching' | 'isError' | 'fetchNextPage'>;

/**
 * Reads on, page by page, until the oldest day that was read is no later than the wanted one. A list that failed
 * is left alone.
 */
export function usePagesBackTo(
  wanted: string,
  oldest: string | undefined,
  { hasNextPage, isFetching, isError, fetchNextPage }: PagedQuery,
): void {
  useEffect(() => {
    const isMissing = oldest !== undefined && oldest > wanted;
    if (isMissing && hasNextPage && !isFetching && !isError) void fetchNextPage();
  }, [wanted, oldest, hasNextPage, isFetching, isError, fetchNextPage]);
}
