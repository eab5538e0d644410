import { localDate } from '@/platform/clock/dayClock';
import { countDocuments, listDocuments, type DocumentFields } from '@/platform/cloud/documents';

import { dailyStatsCollection, emptyDailyStats, type DailyStats } from './dailyStats';
import { readDayPage, type DayPage, type PageOptions } from './dayPages';

export interface DayRange {
  /** The range of dates, which includes both ends. */
  startDate?: Date | string;
  endDate?: Date | string;
}

export interface DailyStatsFilters extends DayRange {
  routineCompleted?: boolean;
}

const statsOf = (fields: DocumentFields): DailyStats => ({ ...emptyDailyStats, ...fields });

const filterOf = ({ startDate, endDate, routineCompleted }: DailyStatsFilters) => ({
  ...(startDate && { from: localDate(startDate) }),
  ...(endDate && { to: localDate(endDate) }),
  ...(routineCompleted !== undefined && { equals: { routine_done: routineCompleted } }),
});

/** The days of which something is stored, newest first. */
export const queryDailyStats = (
  uid: string,
  filters: DailyStatsFilters = {},
  page?: PageOptions,
): Promise<DayPage<DailyStats>> => readDayPage(dailyStatsCollection(uid), statsOf, page, filterOf(filters));

export const getDailyStatsPage = (uid: string, page?: PageOptions) => queryDailyStats(uid, {}, page);

/** The days of one month by date; the month from 1 on. */
export async function getMonthStats(
  uid: string,
  year: number,
  month: number,
): Promise<Record<string, DailyStats>> {
  const name = `${year}-${String(month).padStart(2, '0')}`;
  const found = await listDocuments(dailyStatsCollection(uid), { from: `${name}-01`, to: `${name}-31` });
  return Object.fromEntries(found.map(({ id, fields }) => [id, statsOf(fields)]));
}

/** On how many days something was logged. */
export const getDailyStatsCount = (uid: string, filters: DailyStatsFilters = {}): Promise<number> =>
  countDocuments(dailyStatsCollection(uid), filterOf(filters));

/** The first day on which something was logged. */
export async function getFirstRegisteredDate(uid: string): Promise<string | null> {
  const [first] = await listDocuments(dailyStatsCollection(uid), { limit: 1 });
  return first?.id ?? null;
}
