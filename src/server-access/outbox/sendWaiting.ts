import { sendBeforeLogout } from '../refusedWrites';
import { allEntries, idOf, type Entry } from './entries';

/** Imports the file that creates the outbox of a kind, once an entry of that kind waits. */
export interface OutgoingKind {
  load: () => Promise<unknown>;
}

const outgoing = new Map<string, OutgoingKind>();
const senders = new Map<string, (key: string) => Promise<unknown>>();

export const declareOutgoing = (kinds: Record<string, OutgoingKind>): void =>
  Object.entries(kinds).forEach(([kind, made]) => outgoing.set(kind, made));

export const declareSender = (kind: string, send: (key: string) => Promise<unknown>): unknown =>
  senders.set(kind, send);

async function loadSenders(): Promise<void> {
  const kinds = new Set(allEntries().map(({ kind }) => kind));
  await Promise.all([...kinds].map((kind) => outgoing.get(kind)?.load()));
}

/** Sends one entry, unless it has arrived already. */
export async function sendEntry(id: string): Promise<void> {
  const entry = allEntries().find((waiting) => idOf(waiting) === id);
  if (!entry) return;
  await loadSenders();
  await senders.get(entry.kind)?.(entry.key);
}

/** Sends all waiting entries. Rejects when some of them still wait, of which the user has been told. */
export async function sendWaiting(isMeant: (entry: Entry) => boolean = () => true): Promise<void> {
  await loadSenders();
  await Promise.allSettled(
    allEntries()
      .filter(isMeant)
      .map(({ kind, key }) => senders.get(kind)?.(key)),
  );
  if (allEntries().length > 0) throw new Error('Not everything has reached the server');
}
sendBeforeLogout(() => sendWaiting());
