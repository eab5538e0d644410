import dayjs, { type Dayjs } from 'dayjs';

import { seededRandom } from '../catalogue/seededRandom';
import { chapterOf, notes, photoDays, type Chapter, type PhotoRegion } from './demoStory';

/** How much of a morning's or an evening's routine was done. */
export type Care = 'all' | 'most' | 'none';

export interface DemoDay {
  daysAgo: number;
  /** The local midnight at which the day begins. */
  start: Dayjs;
  /** "YYYY-MM-DD" */
  date: string;
  morning: Care;
  evening: Care;
  /** A rating from 1 to 6 with its tags; missing on some days, since nobody rates their skin every day. */
  skin?: { rating: number; tags: string[] };
  moods: string[];
  note?: string;
  photos: readonly PhotoRegion[];
  /** How the face looked, rated or not: photos show it. */
  rating: number;
}

/** Three months before the first start, the oldest day first. Today is left to whoever signs in. */
export function demoDays(firstStart: number): DemoDay[] {
  const today = dayjs(firstStart).startOf('day');
  const days: DemoDay[] = [];
  for (let daysAgo = 91; daysAgo > 0; daysAgo -= 1) {
    const chapter = chapterOf(daysAgo);
    // On some days the app wasn't opened at all.
    if (chapter.absent?.includes(daysAgo)) continue;
    const start = today.subtract(daysAgo, 'day');
    days.push({ daysAgo, start, date: start.format('YYYY-MM-DD'), ...liveThrough(daysAgo, chapter) });
  }
  return days;
}

function liveThrough(daysAgo: number, chapter: Chapter): Omit<DemoDay, 'daysAgo' | 'start' | 'date'> {
  const random = seededRandom(`demo day ${daysAgo}`);
  const care = (share: number): Care => (random.chance(share) ? 'all' : random.chance(0.6) ? 'most' : 'none');
  const [morning, evening] = [care(chapter.mornings), care(chapter.evenings)];
  const rating = random.pick(chapter.ratings);
  const photos = photoDays[daysAgo] ?? [];
  // Days with a photo or a note always have a rating, other days often.
  const isRated = photos.length > 0 || daysAgo in notes || random.chance(0.62);
  const tags = random.some(rating <= 3 ? chapter.complaints : chapter.praise, random.whole(1, 3));
  const moods = random.chance(0.7) ? random.some(chapter.moods, random.chance(0.2) ? 2 : 1) : [];
  return {
    morning,
    evening,
    rating,
    skin: isRated ? { rating, tags } : undefined,
    moods: [...new Set(moods)],
    note: notes[daysAgo],
    photos,
  };
}
