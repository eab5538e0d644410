import { localDate } from '@/platform/clock/dayClock';

import { inOneOrder, productsOf, usageOf } from '../logs/dayRecord';
import { knownLog } from '../logs/unsentMarks';
import {
  emptyTrackingProps,
  type DayLists,
  type DayProductEntry,
  type FutureScheduleEntry,
  type RoutineProduct,
} from '../store/routineProduct';
import { dayProductEntry, firstDateOf, futureScheduleEntry, planRoutine } from './planRoutine';

/**
 * What is due in each half of a day, with the marks of the day's log. Used products that have left the routine since
 * keep their place; the same product in the present routine is then left out.
 */
export function separateProductsAmPm(entries: readonly DayProductEntry[], log_date: string): DayLists {
  const log = knownLog(log_date);
  const half = (time: 'am' | 'pm'): DayProductEntry[] => {
    const flags = usageOf(log.routine_log)[`${time}List`];
    const logged = productsOf(log).map((entry) => ({
      ...emptyTrackingProps,
      ...entry,
      hasLeft: true as const,
      am: time === 'am',
      pm: time === 'pm',
      specialIngredientsData: {},
      log_date,
    }));
    const due = entries.filter((entry) => entry[time]);
    const all = inOneOrder<DayProductEntry>(due, logged).map((entry) => ({
      ...entry,
      used: flags?.[entry.id] === true,
    }));
    // For a past day the log counts, since the routine may have changed.
    if (flags && log_date < localDate()) {
      return all.filter(({ id }) => id in flags).map((entry) => ({ ...entry, hasLeft: undefined }));
    }
    const left = all.filter(({ used, hasLeft }) => used && hasLeft);
    const isUsedAlready = ({ product_id, is_scan }: DayProductEntry) =>
      left.some((entry) => entry.product_id === product_id && entry.is_scan === is_scan);
    return all.filter((entry) => entry.used || (!entry.hasLeft && !isUsedAlready(entry)));
  };
  return { amList: half('am'), pmList: half('pm') };
}

type Moment = Date | string | number;

/** What is due on a date, by default today. With `future`, it is a single list, in a record with the date as key. */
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
