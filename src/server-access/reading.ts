import { queryClient } from './queryClient';

/** What a screen needs to know of a query. The result of `useQuery` is one as it stands. */
export interface Reading<Data> {
  data: Data | undefined;
  /** Why the latest attempt failed; further ones may follow. */
  failureReason: Error | null;
  /** The data are those of the query before, in sight until the new ones are there. */
  isPlaceholderData?: boolean;
  refetch: () => Promise<unknown>;
}

/**
 * For a query that is handed to something that opens later, a dialog for instance: a component is told only of
 * changes to what was read of its query, and a closed dialog reads nothing.
 */
export const readNow = <Data>({
  data,
  failureReason,
  isPlaceholderData,
  refetch,
}: Reading<Data>): Reading<Data> => ({ data, failureReason, isPlaceholderData, refetch });

type Readings<Data extends readonly unknown[]> = { [Index in keyof Data]: Reading<Data[Index]> };

/** Several queries as one, there when all of them are: `together(lists, products)` holds `[lists, products]`. */
export function together<Data extends readonly unknown[]>(...parts: Readings<Data>): Reading<Data> {
  const readings = parts as readonly Reading<unknown>[];
  const data = readings.map(dataOf);
  const missing = readings.filter((reading) => dataOf(reading) === undefined);
  // Once all are there, a failure is one to bring news of them.
  const awaited = missing.length > 0 ? missing : readings;
  return {
    data: missing.length === 0 ? (data as unknown as Data) : undefined,
    failureReason: awaited.find(({ failureReason }) => failureReason)?.failureReason ?? null,
    refetch: () => Promise.all(readings.map(({ refetch }) => refetch())),
  };
}

/** What stood in for an answer goes when the answer doesn't come. */
export const dataOf = <Data>({ data, isPlaceholderData, failureReason }: Reading<Data>): Data | undefined =>
  isPlaceholderData && failureReason ? undefined : data;

/** Why there is nothing to show. Told with the first failure, although the cache goes on trying for a while. */
export const failureOf = (reading: Reading<unknown>): Error | null =>
  dataOf(reading) === undefined ? reading.failureReason : null;

/** Asks at once for whatever the screens lack: what failed together mostly comes back together. */
export function askForAllThatFailed(): void {
  const failed = queryClient.getQueryCache().findAll({
    type: 'active',
    predicate: ({ state }) => state.data === undefined && state.fetchFailureCount > 0,
  });
  for (const { queryKey } of failed) void queryClient.resetQueries({ queryKey, exact: true });
}

/** Asks at once, where a query that failed would wait for its next attempt. */
export async function askAgain({ refetch }: Pick<Reading<unknown>, 'refetch'>): Promise<void> {
  askForAllThatFailed();
  await refetch();
}
