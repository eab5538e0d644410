import { userDetails } from '@/account/userDetails';
import type { DailyStats } from '@/daily-stats/dailyStats';
import { latestDailyStats, updateDailyStats } from '@/daily-stats/dailyStatsWrites';
import { localDate } from '@/platform/clock/dayClock';
import { sameAccount } from '@/server-access/accountScope';

export type DayCounter = 'notes' | 'photos' | 'moods' | 'skin_ratings';

export interface DayCounters {
  /** The counters of the day `statistics_date`, as far as they are known. */
  daily_statistics: Record<DayCounter, number> & Partial<DailyStats>;
  /** The date of `daily_statistics`; null until its counters have been read. */
  statistics_date: string | null;
  /** Reads the counters of a day from the cloud. Rejects when they can't be read: they are unknown then, and not 0. */
  init_stats(date: string, uid: string): Promise<void>;
  /** Raises a counter, or sets it to a value. */
  add_stat(counter: DayCounter, value?: number, date?: Date | string): Promise<void>;
  /** Lowers a counter, or sets it to a value. */
  remove_stat(counter: DayCounter, value?: number, date?: Date | string): Promise<void>;
}

export const noCounters = {
  daily_statistics: { notes: 0, photos: 0, moods: 0, skin_ratings: 0 },
  statistics_date: null,
};

type Update = (fields: Partial<DayCounters>) => void;

export function createDayCounters(set: Update, get: () => DayCounters): DayCounters {
  let asked: string | undefined;

  async function change(counter: DayCounter, next: (count: number) => number, date?: Date | string) {
    const { uid } = userDetails.getState();
    const day = localDate(date);
    const stillHere = sameAccount();
    // The store only has the counters of one day, and around midnight a note may belong to another.
    const isKnown = get().statistics_date === day || !uid;
    const before = isKnown ? get().daily_statistics : await latestDailyStats(uid!, day);
    if (!stillHere()) return;
    const count = next(before[counter] ?? 0);
    if (count === before[counter]) return;
    const { daily_statistics, statistics_date } = get();
    if (isKnown || statistics_date === day)
      set({ daily_statistics: { ...daily_statistics, [counter]: count } });
    await updateDailyStats(uid, day, { [counter]: count });
  }

  return {
    ...noCounters,

    async init_stats(date, uid) {
      const stillHere = sameAccount();
      asked = date;
      if (get().statistics_date !== date) set(noCounters);
      const daily_statistics = await latestDailyStats(uid, date);
      if (stillHere() && asked === date) set({ daily_statistics, statistics_date: date });
    },

    add_stat: (counter, value, date) => change(counter, (count) => value ?? count + 1, date),
    remove_stat: (counter, value, date) => change(counter, (count) => value ?? Math.max(0, count - 1), date),
  };
}
