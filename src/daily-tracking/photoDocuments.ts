import { userCollection } from '@/platform/cloud/userPlaces';
import { localDate } from '@/platform/clock/dayClock';
import { readDocument, writeDocuments } from '@/platform/cloud/documents';
import { readDayPage, type DayPage, type PageOptions } from '@/daily-stats/dayPages';

/** A photo of the journal as the database stores it. */
export interface PhotoEntry {
  /** The moment at which the photo was taken. */
  created_at: string;
  created_at_utc?: string;
  region: string;
  /** The photo's id, which is also the name of its field in the day's document. */
  file_name: string;
  firebase_uri: string;
  firebase_name: string;
}

/** The photos of a day by their ids. */
export type DayPhotos = Record<string, PhotoEntry>;

const photosCollection = (uid: string) => userCollection('photos', uid);
const photosPath = (uid: string, day: string) => `${photosCollection(uid)}/${day}`;

export async function addPhoto(
  photo: PhotoEntry,
  uid: string,
  day = localDate(photo.created_at),
): Promise<void> {
  const created_at_utc = new Date(photo.created_at).toISOString().slice(0, 10);
  const merge = { [photo.file_name]: { ...photo, created_at_utc } };
  await writeDocuments([{ path: photosPath(uid, day), merge }]);
}

/** Deletes a photo, and the day's document with the last one. Rejects when the day has no such photo. */
export async function deletePhoto(uid: string, date: Date | string, fileName: string): Promise<void> {
  const day = localDate(date);
  const path = photosPath(uid, day);
  if (!Object.hasOwn((await readDocument(path)) ?? {}, fileName)) {
    throw new Error(`Photo ${fileName} not found on ${day}`);
  }
  await writeDocuments([{ path, removeField: fileName }]);
  const left = await readDocument(path);
  if (left && Object.keys(left).length === 0) await writeDocuments([{ path, remove: true }]);
}

export const getPhotos = async (uid: string, date?: Date | string): Promise<DayPhotos> =>
  (await readDocument(photosPath(uid, localDate(date)))) ?? {};

/** The days with photos, newest first. */
export const getPhotosPage = (uid: string, page?: PageOptions): Promise<DayPage<DayPhotos>> =>
  readDayPage(photosCollection(uid), (photos) => photos as DayPhotos, page);
