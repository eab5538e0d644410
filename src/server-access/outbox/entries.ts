import { useSyncExternalStore } from 'react';

import { storage } from '@/platform/storage/storage';
import { readStoredObject } from '@/platform/storage/storedValues';

/** Something the user has said or made, kept on the device until the server has it. */
export interface Entry<Content = unknown> {
  kind: string;
  /** Tells it from others of its kind. */
  key: string;
  content: Content;
  /** Rises with every entry and every change of its content. */
  since: number;
  /** The last try to send it could not be finished: the server refused it, or was out of reach. */
  isRefused?: boolean;
  /**
   * When it was last on its way, in milliseconds, and 0 once the server has answered: until then it may still arrive.
   */
  triedAt?: number;
  /** The `since` of what was sent then. */
  triedSince?: number;
  /** Ids of what the server has of the same content, and what isn't this entry. */
  others?: unknown[];
  /** The entry that has to arrive before this one, as `kind/key`; once it has, `before` is the server's answer. */
  after?: string;
  before?: unknown;
}

export const idOf = ({ kind, key }: Pick<Entry, 'kind' | 'key'>): string => `${kind}/${key}`;

// One storage key for each entry, so that two windows can't overwrite each other's entries.
const prefix = 'outbox/';
let known: readonly Entry[] | undefined;
let knownByKind: Record<string, readonly Entry[]> = {};
storage.onChange((key) => {
  if (!key.startsWith(prefix)) return;
  known = undefined;
  knownByKind = {};
});

/** All that waits, the oldest first. */
export const allEntries = (): readonly Entry[] =>
  (known ??= storage
    .getAllKeys()
    .filter((key) => key.startsWith(prefix))
    .flatMap((key) => readStoredObject<Entry>(key) ?? [])
    .sort((one, other) => one.since - other.since));

export const entriesOf = <Content>(kind: string): readonly Entry<Content>[] =>
  (knownByKind[kind] ??= allEntries().filter((entry) => entry.kind === kind)) as readonly Entry<Content>[];

export const useEntriesOf = <Content>(kind: string): readonly Entry<Content>[] =>
  useSyncExternalStore(storage.onChange, () => entriesOf<Content>(kind));

export const entryOf = <Content>(kind: string, key: string): Entry<Content> | undefined =>
  entriesOf<Content>(kind).find((entry) => entry.key === key);

const store = (entry: Entry): unknown => storage.set(prefix + idOf(entry), JSON.stringify(entry));

export type NewEntry = Omit<Entry, 'since'>;

/** Replaces the content of an entry with the same key, but keeps `triedAt`: the old content may have arrived. */
export function keepEntry(entry: NewEntry): void {
  const since = Math.max(Date.now(), 1 + (allEntries().at(-1)?.since ?? 0));
  store({ ...entryOf(entry.kind, entry.key), others: undefined, ...entry, since });
}

/** Does nothing when the entry has gone meanwhile. */
export function changeEntry({ kind, key }: Pick<Entry, 'kind' | 'key'>, changes: Partial<Entry>): void {
  const entry = entryOf(kind, key);
  if (entry) store({ ...entry, ...changes });
}

export const dropEntry = (entry: Pick<Entry, 'kind' | 'key'>): void => storage.remove(prefix + idOf(entry));
