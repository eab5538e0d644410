import { windowId } from '../windows/windowId';
import { storage } from './storage';
import { readStoredObject } from './storedValues';

/** In a browser each window keeps its own, so that two can't overwrite each other's, and a new one finds the latest. */
const keysOf = (place: string) => ({ own: `draft/${windowId}${place}`, latest: `draft/${place}` });

/** What somebody has written in this place and not sent yet: neither a reload nor a look elsewhere takes it away. */
export function readDraft<Draft extends object>(place: string): Partial<Draft> {
  const { own, latest } = keysOf(place);
  return readStoredObject<Partial<Draft>>(own) ?? readStoredObject<Partial<Draft>>(latest) ?? {};
}

export function changeDraft<Draft extends object>(place: string, change: Partial<Draft>): void {
  const { own, latest } = keysOf(place);
  const draft = JSON.stringify({ ...readDraft<Draft>(place), ...change });
  storage.set(latest, draft);
  if (own !== latest) storage.set(own, draft);
}

export function dropDraft(place: string): void {
  const { own, latest } = keysOf(place);
  const draft = storage.getString(own);
  // What another window has written since stays.
  if (!draft || draft === storage.getString(latest)) storage.remove(latest);
  storage.remove(own);
}
