import { faceRegions, type FaceRegion } from '@/photos/faceRegions';
import type { DayPhotos } from './photoDocuments';

/** A photo of the journal as the screens see it. */
export interface PhotoLog {
  id: string;
  region: string;
  /** An address in the cloud, or on the device while the photo is being uploaded; empty when it is unknown. */
  photo_url: string;
  created_at: string;
  /** The name of the photo's file in the cloud. */
  firebase_name?: string;
}

/** The id of a photo, which also names its file and its field in the day's document. */
export const photoIdOf = (region: string, created_at: string): string =>
  `${region}_${created_at.replace(/[.:~]/g, '-')}`;

/** The photos of a day by region, in the order in which the regions were first photographed. */
export function photoLogsOf(photos: DayPhotos): PhotoLog[] {
  const regions = new Map<string, PhotoLog[]>();
  // Sorted by time, because the database promises no order of a document's fields.
  const inTime = Object.entries(photos).sort(([, one], [, other]) =>
    (one.created_at ?? '').localeCompare(other.created_at ?? ''),
  );
  for (const [id, { region = 'unknown', firebase_uri, created_at, firebase_name }] of inTime) {
    const log = { id, region, photo_url: firebase_uri ?? '', created_at: created_at ?? '', firebase_name };
    regions.set(region, [...(regions.get(region) ?? []), log]);
  }
  return [...regions.values()].flat();
}

export interface PhotoDay {
  /** "YYYY-MM-DD" */
  date: string;
  photos: PhotoLog[];
}

/** The days that have photos, newest first. */
export const photoDaysOf = (days: Record<string, DayPhotos>): PhotoDay[] =>
  Object.entries(days)
    .map(([date, photos]) => ({ date, photos: photoLogsOf(photos) }))
    .filter(({ photos }) => photos.length > 0)
    .sort((one, other) => other.date.localeCompare(one.date));

export interface PhotoBoxes {
  photos: PhotoLog[];
  /** Regions without a photo. */
  empty: FaceRegion[];
}

/** What the card of a day shows: region after region, the newest photo of each first. */
export function photoBoxesOf(day: DayPhotos): PhotoBoxes {
  const shown = photoLogsOf(day).filter(({ photo_url }) => photo_url);
  const ofRegion = (region: FaceRegion) =>
    shown
      .filter((photo) => photo.region === region)
      .sort((one, other) => other.created_at.localeCompare(one.created_at));
  return {
    photos: faceRegions.flatMap(ofRegion),
    empty: faceRegions.filter((region) => ofRegion(region).length === 0),
  };
}
