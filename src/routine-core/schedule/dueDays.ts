import type { ProductSchedule } from '@/server-access/endpoints/routines';
import { addMonths, isoWeekday, monthsBetween, type Day } from '@/platform/clock/calendarDays';

import { weekDays } from '../store/routineProduct';

const isPositive = (value: number | null | undefined): value is number => Number(value) > 0;

const isOnWeekday = ({ weekDays: chosen }: ProductSchedule, day: Day) =>
  Array.isArray(chosen) && chosen.some((key) => key.toLowerCase() === weekDays[isoWeekday(day) - 1]);

/** The first day that an interval schedule asks for, and how long it is until the next; months differ in length. */
function intervalOf({ freq, interval, interval_unit: unit, offset }: ProductSchedule, start: Day) {
  if (freq !== 'interval' || !isPositive(interval) || !unit) return undefined;
  return {
    first: start + (offset ?? 0),
    isMonthly: unit === 'month',
    length: unit === 'week' ? 7 * interval : interval,
  };
}

/** Whether a schedule that began on the start day asks for the product on a day. */
export function isDue(schedule: ProductSchedule, start: Day, day: Day): boolean {
  if (schedule.freq === 'daily') return true;
  if (schedule.freq === 'week_day') return isOnWeekday(schedule, day);
  const interval = intervalOf(schedule, start);
  if (!interval || day < interval.first) return false;
  const { first, isMonthly, length } = interval;
  if (!isMonthly) return (day - first) % length === 0;
  const months = monthsBetween(first, day);
  return months % length === 0 && addMonths(first, months) === day;
}

/** On how many days a schedule has asked for the product, from its start day to a day, both included. */
export function countDueDays(schedule: ProductSchedule, start: Day, day: Day): number {
  const days = day - start + 1;
  if (days <= 0) return 0;
  if (schedule.freq === 'daily') return days;
  if (schedule.freq === 'week_day') {
    const isChosen = (place: number) => isOnWeekday(schedule, start + place);
    const week = [0, 1, 2, 3, 4, 5, 6].filter(isChosen);
    return Math.floor(days / 7) * week.length + week.filter((place) => place < days % 7).length;
  }
  const interval = intervalOf(schedule, start);
  if (!interval || day < interval.first) return 0;
  const { first, isMonthly, length } = interval;
  return Math.floor((isMonthly ? monthsBetween(first, day) : day - first) / length) + 1;
}
