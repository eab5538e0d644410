import type { QueryFunctionContext } from '@tanstack/react-query';

import { queryClient } from './queryClient';

/** What a screen needs to know of a query. The result of `useQuery` can be used as it is. */
export interface Reading<Data> {
  data: Data | undefined;
  /** Why the latest attempt failed; further ones may follow. */
  failureReason: Error | null;
  /** Whether the data are those of the previous query, shown until the new ones have come. */
  isPlaceholderData?: boolean;
  refetch: () => Promise<unknown>;
}

/**
 * Reads all fields of a query result. React Query re-renders a component only for fields that it has read, so a
 * result that is handed on to a closed dialog would never update.
 */
export const readNow = <Data>({
  data,
  failureReason,
  isPlaceholderData,
  refetch,
}: Reading<Data>): Reading<Data> => ({ data, failureReason, isPlaceholderData, refetch });

type Readings<Data extends readonly unknown[]> = { [Index in keyof Data]: Reading<Data[Index]> };

/** Joins queries to one, with data once all of them have some: `together(lists, products)` has `[lists, products]`. */
export function together<Data extends readonly unknown[]>(...parts: Readings<Data>): Reading<Data> {
  const readings = parts as readonly Reading<unknown>[];
  const data = readings.map(dataOf);
  const missing = readings.filter((reading) => dataOf(reading) === undefined);
  // With all data there, only a failed refetch is left to report.
  const awaited = missing.length > 0 ? missing : readings;
  return {
    data: missing.length === 0 ? (data as unknown as Data) : undefined,
    failureReason: awaited.find(({ failureReason }) => failureReason)?.failureReason ?? null,
    refetch: () => Promise.all(readings.map(({ refetch }) => refetch())),
  };
}

/** Placeholder data are dropped when the query fails. */
export const dataOf = <Data>({ data, isPlaceholderData, failureReason }: Reading<Data>): Data | undefined =>
  isPlaceholderData && failureReason ? undefined : data;

/** The error to show in place of data: already after the first failure, while the query is still retrying. */
export const failureOf = (reading: Reading<unknown>): Error | null =>
  dataOf(reading) === undefined ? reading.failureReason : null;

/** Refetches all queries on the screen that have failed: they mostly have the same cause. */
export function askForAllThatFailed(): void {
  const failed = queryClient.getQueryCache().findAll({
    type: 'active',
    predicate: ({ state }) => state.data === undefined && state.fetchFailureCount > 0,
  });
  for (const { queryKey } of failed) void queryClient.resetQueries({ queryKey, exact: true });
}

/** Refetches at once, also while the query waits for its next retry. */
export async function askAgain({ refetch }: Pick<Reading<unknown>, 'refetch'>): Promise<void> {
  askForAllThatFailed();
  await refetch();
}

/**
 * Whether a query was cancelled while its answer was on the way. Called after the request: React Query cancels a
 * `queryFn` that has read `signal` earlier when its last screen closes, and the next screen would ask again.
 */
export const wasCancelled = (request: Pick<QueryFunctionContext, 'signal'>): boolean =>
  request.signal.aborted;
