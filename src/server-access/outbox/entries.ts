import { useSyncExternalStore } from 'react';

import { storage } from '@/platform/storage/storage';
import { readStoredObject } from '@/platform/storage/storedValues';

import { isRecord } from '../isRecord';

/** Something the user has said or made, kept on the device until the server has it. */
export interface Entry<Content = unknown> {
  kind: string;
  /** Identifies the entry among those of its kind. */
  key: string;
  content: Content;
  /** A version number, which rises with every new entry and every change of a content. */
  since: number;
  /** Whether the last try to send the entry has failed: the server refused it, or was out of reach. */
  isRefused?: boolean;
  /**
   * When the entry was last sent, in milliseconds; 0 once the server has answered. Until then it may still arrive.
   */
  triedAt?: number;
  /** The `since` of the version that was sent at `triedAt`. */
  triedSince?: number;
  /** Ids of the server's records that have the same content, but aren't this entry. */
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

/** Type guard against damaged storage: one broken entry would crash the app at every start. */
const isEntry = (stored: Entry | undefined): stored is Entry =>
  typeof stored?.kind === 'string' && typeof stored.key === 'string' && isRecord(stored.content);

/** All waiting entries, the oldest first. */
export const allEntries = (): readonly Entry[] =>
  (known ??= storage
    .getAllKeys()
    .filter((key) => key.startsWith(prefix))
    .map((key) => readStoredObject<Entry>(key))
    .filter(isEntry)
    .sort((one, other) => one.since - other.since));

export const entriesOf = <Content>(kind: string): readonly Entry<Content>[] =>
  (knownByKind[kind] ??= allEntries().filter((entry) => entry.kind === kind)) as readonly Entry<Content>[];

export const useEntriesOf = <Content>(kind: string): readonly Entry<Content>[] =>
  useSyncExternalStore(storage.onChange, () => entriesOf<Content>(kind));

export const entryOf = <Content>(kind: string, key: string): Entry<Content> | undefined =>
  entriesOf<Content>(kind).find((entry) => entry.key === key);

/** Calls back with each entry that another window of the browser has sent or dropped. */
export function onGoneElsewhere<Content>(kind: string, listener: (entry: Entry<Content>) => void): void {
  let before = entriesOf<Content>(kind);
  storage.onChange((key, isForeign) => {
    if (!key.startsWith(`${prefix}${kind}/`)) return;
    const gone = before.filter((entry) => !entryOf(kind, entry.key));
    before = entriesOf(kind);
    if (isForeign) gone.forEach(listener);
  });
}

const store = (entry: Entry): unknown => storage.set(prefix + idOf(entry), JSON.stringify(entry));

export type NewEntry = Omit<Entry, 'since'>;

/** Replaces the content of an entry with the same key, but keeps `triedAt`: the old content may have arrived. */
export function keepEntry(entry: NewEntry): void {
  const since = Math.max(Date.now(), 1 + (allEntries().at(-1)?.since ?? 0));
  store({ ...entryOf(entry.kind, entry.key), others: undefined, ...entry, since });
}

/** Changes a stored entry, unless it has been sent or discarded meanwhile. */
export function changeEntry({ kind, key }: Pick<Entry, 'kind' | 'key'>, changes: Partial<Entry>): void {
  const entry = entryOf(kind, key);
  if (entry) store({ ...entry, ...changes });
}

export const dropEntry = (entry: Pick<Entry, 'kind' | 'key'>): void => storage.remove(prefix + idOf(entry));
