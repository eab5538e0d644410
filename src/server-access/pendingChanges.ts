import { hashKey, partialMatchKey, type QueryKey } from '@tanstack/react-query';

import { onLogout } from './accountScope';
import { queryClient } from './queryClient';

/** How a write changes one entry of the query cache. Entries that nobody has asked for yet are left alone. */
export interface CacheChange {
  queryKey: QueryKey;
  change: (data: unknown) => unknown;
}

/** A `CacheChange` with the type of the entry's data. */
export const changeOf = <Data>(queryKey: QueryKey, change: (data: Data) => Data): CacheChange => ({
  queryKey,
  change: change as CacheChange['change'],
});

/** A cache entry that is ahead of the server: what the server has, and the changes still on their way. */
interface AheadOfServer {
  queryKey: QueryKey;
  /** The server's data; undefined until the query's first answer has come. */
  known: unknown;
  underway: { write: symbol; change: CacheChange['change'] }[];
  /** What this file last wrote into the cache; tells whether somebody else has written since. */
  shown: unknown;
  /** Whether to fetch the entry again once all changes have arrived: an earlier answer would lack some of them. */
  refetch: boolean;
}

const ahead = new Map<string, AheadOfServer>();
onLogout(() => ahead.clear());

// The query's first answer is older than writes that were made while it was loading, so these are applied to it.
queryClient.getQueryCache().subscribe(({ query }) => {
  const entry = ahead.get(query.queryHash);
  const { data } = query.state;
  if (!entry || entry.known !== undefined || data === undefined) return;
  entry.known = data;
  showUnderway(entry);
  endWithoutChanges(entry);
});

function showUnderway(entry: AheadOfServer): void {
  const data = entry.underway.reduce((shown, { change }) => change(shown), entry.known);
  entry.shown = queryClient.setQueryData(entry.queryKey, data);
}

function endWithoutChanges({ queryKey, known, underway, refetch }: AheadOfServer): void {
  if (known === undefined || underway.length > 0) return;
  ahead.delete(hashKey(queryKey));
  if (refetch) void queryClient.invalidateQueries({ queryKey, exact: true });
}

/** Shows the changes of a write before the server has them. */
export function showChanges(write: symbol, changes: CacheChange[]): void {
  for (const { queryKey, change } of changes) {
    const query = queryClient.getQueryCache().find({ queryKey, exact: true });
    const isFetching = query !== undefined && query.state.fetchStatus !== 'idle';
    if (!query || (query.state.data === undefined && !isFetching)) continue;
    // The running refetch would overwrite this write with older data. A first fetch isn't cancelled: a screen is
    // waiting for it.
    if (isFetching && query.state.data !== undefined) void query.cancel({ revert: true });
    const data = query.state.data;
    const entry = ahead.get(query.queryHash) ?? {
      queryKey,
      known: data,
      underway: [],
      shown: data,
      refetch: false,
    };
    ahead.set(query.queryHash, entry);
    entry.refetch ||= isFetching || data !== entry.shown;
    entry.underway.push({ write, change });
    if (data !== undefined) entry.shown = queryClient.setQueryData(queryKey, change(data));
  }
}

/** After a success: applies the changes, now made with the server's answer, to the confirmed data. */
export function keepChanges(write: symbol, changes: CacheChange[]): void {
  for (const { queryKey, change } of changes) {
    const entry = ahead.get(hashKey(queryKey));
    if (entry?.known === undefined) continue;
    if (entry.underway.some((pending) => pending.write === write)) entry.known = change(entry.known);
  }
  dropChanges(write);
}

/** Rolls back one write and keeps the others. */
export function dropChanges(write: symbol): void {
  for (const entry of ahead.values()) {
    const rest = entry.underway.filter((pending) => pending.write !== write);
    if (rest.length === entry.underway.length) continue;
    entry.underway = rest;
    if (entry.known === undefined) continue;
    if (queryClient.getQueryData(entry.queryKey) === entry.shown) showUnderway(entry);
    else entry.refetch = true;
    endWithoutChanges(entry);
  }
}

/** Fetches everything under a key again; entries with changes on their way wait until these have arrived. */
export function refetchAfterChanges(queryKey: QueryKey): void {
  // Remembers to refetch: React Query ignores an invalidation while the first answer, which may be older, is on its
  // way.
  for (const query of queryClient.getQueryCache().findAll({ queryKey, fetchStatus: 'fetching' })) {
    if (query.state.data !== undefined || ahead.has(query.queryHash)) continue;
    const unknown = { known: undefined, shown: undefined, underway: [], refetch: true };
    ahead.set(query.queryHash, { queryKey: query.queryKey, ...unknown });
  }
  for (const entry of ahead.values()) entry.refetch ||= partialMatchKey(entry.queryKey, queryKey);
  void queryClient.invalidateQueries({ queryKey, predicate: (query) => !ahead.has(query.queryHash) });
}
