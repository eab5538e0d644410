import { storage } from './storage';
import { readStoredObject } from './storedValues';
import { readEntry, removeEntry, writeEntry } from './windowEntries';

/** The key of the latest draft from any window. Each window also keeps its own, which no other can overwrite. */
const latest = (place: string) => `draft/${place}`;

const ownDraft = <Draft extends object>(place: string) => readEntry<Partial<Draft>>(place, Infinity);

/**
 * What somebody has written in this place and not sent yet: neither a reload nor a look elsewhere takes it away, and a
 * new window finds the latest.
 */
export const readDraft = <Draft extends object>(place: string): Partial<Draft> =>
  ownDraft<Draft>(place) ?? readStoredObject<Partial<Draft>>(latest(place)) ?? {};

export function changeDraft<Draft extends object>(place: string, change: Partial<Draft>): void {
  const draft = { ...readDraft<Draft>(place), ...change };
  writeEntry(place, draft);
  storage.set(latest(place), JSON.stringify(draft));
}

export function dropDraft(place: string): void {
  const own = ownDraft(place);
  // A newer draft from another window stays.
  if (!own || JSON.stringify(own) === storage.getString(latest(place))) storage.remove(latest(place));
  removeEntry(place);
}
