import { userCollection } from '@/platform/cloud/userPlaces';
import { localDate } from '@/platform/clock/dayClock';
import { readDocument } from '@/platform/cloud/documents';

/** How many of the products that were due in a half of the day were used. */
export interface HalfUsage {
  used: number;
  missed: number;
  total: number;
}

/** What one day of a user counts; the calendar and the streak are made of these. */
export interface DailyStats {
  photos: number;
  moods: number;
  notes: number;
  skin_ratings: number;
  /** Whether at least one product was used. */
  products: boolean;
  am: HalfUsage;
  pm: HalfUsage;
  am_done: boolean;
  pm_done: boolean;
  /** Whether all products for the morning and the evening were used; a half without products is never done. */
  routine_done: boolean;
  /** "YYYY-MM-DD": the date in Greenwich when the day began for the user. */
  created_at_utc?: string;
}

const noUsage: HalfUsage = { used: 0, missed: 0, total: 0 };

/** A day of which nothing is stored. */
export const emptyDailyStats: Readonly<DailyStats> = {
  photos: 0,
  moods: 0,
  notes: 0,
  skin_ratings: 0,
  products: false,
  am: noUsage,
  pm: noUsage,
  am_done: false,
  pm_done: false,
  routine_done: false,
};

export const dailyStatsCollection = (uid: string) => userCollection('daily_stats', uid);

export const dailyStatsPath = (uid: string, day: string) => `${dailyStatsCollection(uid)}/${day}`;

/** The date in Greenwich when a day began for the user. */
export const utcDateOf = (day: string): string => new Date(`${day}T00:00:00`).toISOString().slice(0, 10);

/** Reads a day's statistics from the database, past the cache. */
export async function getDailyStats(
  uid: string | null | undefined,
  date?: Date | string,
): Promise<DailyStats> {
  const stored = uid ? await readDocument(dailyStatsPath(uid, localDate(date))) : undefined;
  return { ...emptyDailyStats, ...stored };
}
