import { storage } from './storage';
import { readStoredObject } from './storedValues';

const keyOf = (place: string) => `draft/${place}`;

/** What somebody has written in this place and not sent yet: neither a reload nor a look elsewhere takes it away. */
export const readDraft = <Draft extends object>(place: string): Partial<Draft> =>
  readStoredObject<Partial<Draft>>(keyOf(place)) ?? {};

export const changeDraft = <Draft extends object>(place: string, change: Partial<Draft>): unknown =>
  storage.set(keyOf(place), JSON.stringify({ ...readDraft<Draft>(place), ...change }));

export const dropDraft = (place: string): void => storage.remove(keyOf(place));
