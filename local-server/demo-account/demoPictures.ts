import dayjs, { type Dayjs } from 'dayjs';

import { drawFacePhoto, type FaceCondition } from '../pictures/facePhotos';
import { drawProduct } from '../pictures/productPictures';
import type { DemoDay } from './demoDays';
import { scannedFinds, submittedFinds, type DemoFind } from './demoFinds';
import type { PhotoRegion } from './demoStory';
import { faceScans } from './faceScans';

export const demoUid = 'demo-user';

/** The download token is no secret, because every installation draws the same pictures. */
export const pictureToken = 'drawn-for-the-demo-account';

/** Where a picture can be downloaded, below the address of the server. */
export const addressOf = (path: string) =>
  `/v0/b/velora-local/o/${encodeURIComponent(path)}?alt=media&token=${pictureToken}`;

export interface DemoPicture {
  path: string;
  time: Dayjs;
  draw(): string;
}

const inName = (time: Dayjs) => time.toISOString().replace(/[.:]/g, '-');

/** Photos of the journal, each named as the app names them. */
export function journalPhotos({ start, date, photos, rating }: DemoDay) {
  return photos.map((region, at) => {
    const time = start
      .hour(8)
      .minute(5)
      .second(at * 20);
    const id = `${region}_${inName(time)}`;
    const draw = () => drawFacePhoto(region, conditionAt(rating));
    return { id, region, time, path: `photo_journal/${demoUid}/${date}/${id}.png`, draw };
  });
}

const scanRegions: readonly PhotoRegion[] = ['full_front', 'left_side', 'right_side'];

/** The photos of a face scan, in the order in which they are sent. */
export function scanPhotos(today: Dayjs, daysAgo: number, rating: number): DemoPicture[] {
  const evening = today.subtract(daysAgo, 'day').hour(18).minute(30);
  return scanRegions.map((region, at) => {
    const time = evening.second(at * 20).millisecond(0);
    const draw = () => drawFacePhoto(region, conditionAt(rating));
    return { path: `faceScanner/${demoUid}/photo_log_${inName(time)}.png`, time, draw };
  });
}

/** The days on which the first tracker asked for photos, and how the skin was on them, from 1 to 6. */
export const trackerDays = [
  { daysAgo: 161, rating: 1 },
  { daysAgo: 154, rating: 2 },
  { daysAgo: 147, rating: 4 },
];

const trackerRegions: readonly PhotoRegion[] = ['full_front', 'forehead', 'nose_mouth'];

export function trackerPhotos(day: Dayjs, rating: number) {
  const name = day.format('YYYY-MM-DD');
  return trackerRegions.map((region, at) => {
    const time = day.startOf('day').hour(19).minute(at);
    const draw = () => drawFacePhoto(region, conditionAt(rating));
    return { region, time, path: `photo_logs/${demoUid}/${region}_${name}.png`, draw };
  });
}

/** A pack as it stood in the bathroom when it was scanned. */
export function findPhoto(today: Dayjs, find: DemoFind): DemoPicture {
  const time = today.subtract(find.daysAgo, 'day').hour(17).minute(find.id);
  const path = `scans/${demoUid}/photo_log_${inName(time)}.png`;
  return { path, time, draw: () => drawProduct(find, 'photo')! };
}

export function demoPictures(firstStart: number, days: readonly DemoDay[]): DemoPicture[] {
  const today = dayjs(firstStart).startOf('day');
  return [
    ...days.flatMap(journalPhotos),
    ...trackerDays.flatMap(({ daysAgo, rating }) => trackerPhotos(today.subtract(daysAgo, 'day'), rating)),
    ...faceScans.flatMap(({ daysAgo, rating }) => scanPhotos(today, daysAgo, rating)),
    ...[...scannedFinds, ...Object.values(submittedFinds)].map((find) => findPhoto(today, find)),
  ];
}

/** How a face looks whose skin was rated from 1 to 6. */
const conditionAt = (rating: number): FaceCondition => ({
  spots: [0, 12, 9, 6, 3, 1, 0][rating]!,
  shine: [0, 0.9, 0.8, 0.55, 0.35, 0.2, 0.1][rating]!,
  redness: [0, 0.8, 0.6, 0.4, 0.22, 0.12, 0.05][rating]!,
});
