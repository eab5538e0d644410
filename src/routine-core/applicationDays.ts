import { localDate } from '@/platform/clock/dayClock';
import type { ProductSchedule } from '@/server-access/endpoints/routines';
import { dateOf, dayOf, monthsBetween } from '@/platform/clock/calendarDays';

import { weekDays } from './routineProduct';

/** Whether something is still missing before the schedule can name a day. */
export function isProductNotScheduled(schedule: ProductSchedule | null | undefined): boolean {
  switch (schedule?.freq) {
    case 'daily':
    case 'need':
      return false;
    case 'week_day':
      return !schedule.weekDays?.length;
    case 'interval':
      return !schedule.interval || !schedule.interval_unit;
    case 'rotation':
      return !schedule.rotation_products?.length || !schedule.interval;
    default:
      return true;
  }
}

/** Tells of a day, counted from 0 after the offset, whether an interval schedule names it. */
function intervalTest(schedule: ProductSchedule, monthsFrom: string): (sinceOffset: number) => boolean {
  const { interval, interval_unit: unit } = schedule;
  if (!interval) return () => false;
  if (unit === 'day') return (days) => days % interval === 0;
  if (unit === 'week') return (days) => days % (7 * interval) === 0;
  if (unit !== 'month') return () => false;
  const begin = dayOf(monthsFrom) + (schedule.offset ?? 0);
  return (days) =>
    dateOf(begin + days).endsWith('-01') && monthsBetween(begin, begin + days) % interval === 0;
}

/**
 * The numbers, from the first to the last, of the days on which a product is applied. They are no dates: intervals
 * begin on the first day, week days count from a Monday, and a monthly product falls on the first of a month,
 * counted from the first of the current one or from another date.
 */
export function calculateApplicationDays(
  first: number,
  last: number,
  schedule: ProductSchedule | null | undefined,
  monthsFrom = `${localDate().slice(0, 8)}01`,
): number[] {
  const days = Array.from({ length: Math.max(0, last - first + 1) }, (_, place) => first + place);
  switch (schedule?.freq) {
    case 'daily':
      return days;
    case 'week_day':
      return days.filter((day) => schedule.weekDays?.includes(weekDays[(day - 1) % 7]!));
    case 'interval': {
      const isNamed = intervalTest(schedule, monthsFrom);
      const offset = schedule.offset ?? 0;
      return days.filter((day) => day - first >= offset && isNamed(day - first - offset));
    }
    default:
      return [];
  }
}
