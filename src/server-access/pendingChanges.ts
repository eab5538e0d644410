import { hashKey, partialMatchKey, type QueryKey } from '@tanstack/react-query';

import { onLogout } from './accountScope';
import { queryClient } from './queryClient';

/** How a write changes one entry of the query cache. Entries that nobody fetched yet are left alone. */
export interface CacheChange {
  queryKey: QueryKey;
  change: (data: unknown) => unknown;
}

/** Says what the entry under a key holds. */
export const changeOf = <Data>(queryKey: QueryKey, change: (data: Data) => Data): CacheChange => ({
  queryKey,
  change: change as CacheChange['change'],
});

/** A cache entry that is ahead of the server: what the server has, and the changes still on their way. */
interface AheadOfServer {
  queryKey: QueryKey;
  known: unknown;
  underway: { write: symbol; change: CacheChange['change'] }[];
  /** What this file last put into the cache; anything else there came from somebody else. */
  shown: unknown;
  /** Fetched again when the last change has arrived: any earlier answer would lack the others. */
  refetch: boolean;
}

const ahead = new Map<string, AheadOfServer>();
onLogout(() => ahead.clear());

/** Shows the changes of a write before the server has them. */
export function showChanges(write: symbol, changes: CacheChange[]): void {
  for (const { queryKey, change } of changes) {
    const query = queryClient.getQueryCache().find({ queryKey, exact: true });
    if (query?.state.data === undefined) continue;
    const isFetching = query.state.fetchStatus !== 'idle';
    // Its answer left the server before this write and would hide it.
    if (isFetching) void query.cancel({ revert: true });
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
    entry.shown = queryClient.setQueryData(queryKey, change(data));
  }
}

/** The server has the write: its changes, made anew with the server's answer, are no longer a guess. */
export function keepChanges(write: symbol, changes: CacheChange[]): void {
  for (const { queryKey, change } of changes) {
    const entry = ahead.get(hashKey(queryKey));
    if (entry?.underway.some((pending) => pending.write === write)) entry.known = change(entry.known);
  }
  dropChanges(write);
}

/** Takes the changes of a refused write back, and no others. */
export function dropChanges(write: symbol): void {
  for (const [hash, entry] of ahead) {
    const rest = entry.underway.filter((pending) => pending.write !== write);
    if (rest.length === entry.underway.length) continue;
    entry.underway = rest;
    if (queryClient.getQueryData(entry.queryKey) === entry.shown) {
      const data = rest.reduce((shown, { change }) => change(shown), entry.known);
      entry.shown = queryClient.setQueryData(entry.queryKey, data);
    } else {
      entry.refetch = true;
    }
    if (rest.length > 0) continue;
    ahead.delete(hash);
    if (entry.refetch) void queryClient.invalidateQueries({ queryKey: entry.queryKey, exact: true });
  }
}

/** Fetches everything under a key again; entries with changes on their way wait until these have arrived. */
export function refetchAfterChanges(queryKey: QueryKey): void {
  for (const entry of ahead.values()) entry.refetch ||= partialMatchKey(entry.queryKey, queryKey);
  void queryClient.invalidateQueries({ queryKey, predicate: (query) => !ahead.has(query.queryHash) });
}
