import { readStoredObject } from '@/platform/storage/storedValues';
import { storage } from '@/platform/storage/storage';

const storageKey = 'unfinishedPhotos';

/** The days of photos that are on their way to the cloud, by photo; the device remembers them if the app ends. */
export const unfinishedPhotos = (): Record<string, string> => readStoredObject(storageKey) ?? {};

export function keepUnfinished(id: string, day: string): void {
  storage.set(storageKey, JSON.stringify({ ...unfinishedPhotos(), [id]: day }));
}

export function dropUnfinished(id: string): void {
  const { [id]: _finished, ...others } = unfinishedPhotos();
  storage.set(storageKey, JSON.stringify(others));
}
