import { localDate } from '@/platform/clock/dayClock';
import type { RoutineLog } from '@/server-access/endpoints/dailyLogs';
import { queryClient } from '@/server-access/queryClient';

import { dayProductEntry, firstDateOf, futureScheduleEntry, planRoutine } from './planRoutine';
import { usageOf } from '../logs/routineLog';
import type { DayLists, DayProductEntry, FutureScheduleEntry, RoutineProduct } from '../store/routineProduct';
import { withUnsentMarks } from '../logs/unsentMarks';

export const routineLogKey = (date: string) => ['routine_log', date] as const;

/** The halves of a day, with what its log says was used. */
export function splitDay(entries: readonly DayProductEntry[], log: unknown): DayLists {
  const usage = usageOf(log);
  const half = (time: 'am' | 'pm') => {
    const flags = usage[`${time}List`];
    return entries
      .filter((entry) => entry[time])
      .map((entry) => (flags ? { ...entry, used: flags[entry.id] === true } : entry));
  };
  return { amList: half('am'), pmList: half('pm') };
}

/** The halves of a day, with what was used as far as the day's log has been fetched. */
export const separateProductsAmPm = (entries: readonly DayProductEntry[], date: string): DayLists =>
  splitDay(
    entries,
    withUnsentMarks(queryClient.getQueryData<Partial<RoutineLog>>(routineLogKey(date))?.routine_log, date),
  );

type Moment = Date | string | number;

/** What is due on a date, today without one; for a day to come as a single list under its date. */
export function setDailyScheduleByDate(
  products: readonly RoutineProduct[],
  order: readonly number[],
  date?: Moment,
  future?: false,
): DayLists;
export function setDailyScheduleByDate(
  products: readonly RoutineProduct[],
  order: readonly number[],
  date: Moment | undefined,
  future: true,
): Record<string, FutureScheduleEntry[]>;
export function setDailyScheduleByDate(
  products: readonly RoutineProduct[],
  order: readonly number[],
  moment?: Moment,
  future = false,
): DayLists | Record<string, FutureScheduleEntry[]> {
  const date = localDate(moment);
  const due = planRoutine(products, order, { today: localDate() })(date);
  if (future) return { [date]: due.map((product) => futureScheduleEntry(product, date)) };
  return separateProductsAmPm(
    due.map((product) => dayProductEntry(product, date)),
    date,
  );
}

/** What was due on a day gone by, on which some products may not have been there yet. */
export const scheduleOfPast = (products: readonly RoutineProduct[], order: readonly number[], date: string) =>
  setDailyScheduleByDate(
    products.filter((product) => (firstDateOf(product) ?? date) <= date),
    order,
    date,
  );
