import { readStoredObject } from '@/platform/storage/storedValues';
import { storage } from '@/platform/storage/storage';

import type { FaceRegion } from '@/photos/faceRegions';

export interface NewPhoto {
  /** Of the picture on the device. */
  local_uri: string;
  region: FaceRegion;
}

export interface UnfinishedPhoto extends NewPhoto {
  created_at: string;
}

const storageKey = 'photosUnderway';

/** Photos on their way to the cloud, by their ids; the device remembers them if the app ends. */
export const unfinishedPhotos = (): Record<string, UnfinishedPhoto> => readStoredObject(storageKey) ?? {};

export function keepUnfinished(id: string, photo: UnfinishedPhoto): void {
  storage.set(storageKey, JSON.stringify({ ...unfinishedPhotos(), [id]: photo }));
}

export function dropUnfinished(id: string): void {
  const { [id]: _finished, ...others } = unfinishedPhotos();
  storage.set(storageKey, JSON.stringify(others));
}
