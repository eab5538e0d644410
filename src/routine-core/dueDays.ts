import type { ProductSchedule } from '@/server-access/endpoints/routines';
import { addMonths, isoWeekday, monthsBetween, type Day } from '@/platform/clock/calendarDays';

import { weekDays } from './routineProduct';

const isPositive = (value: number | null | undefined): value is number => Number(value) > 0;

const isOnWeekday = ({ weekDays: chosen }: ProductSchedule, day: Day) =>
  Array.isArray(chosen) && chosen.some((key) => key.toLowerCase() === weekDays[isoWeekday(day) - 1]);

/** Whole units from one day to another, towards zero. */
function unitsBetween(unit: ProductSchedule['interval_unit'], from: Day, to: Day): number {
  if (unit === 'month') return monthsBetween(from, to);
  return unit === 'week' ? Math.trunc((to - from) / 7) : to - from;
}

/** Whether a schedule that began on the start day asks for the product on a day. */
export function isDue(schedule: ProductSchedule, start: Day, day: Day): boolean {
  const { freq, interval, interval_unit: unit, offset } = schedule;
  if (freq === 'daily') return true;
  if (freq === 'week_day') return isOnWeekday(schedule, day);
  if (freq !== 'interval' || !isPositive(interval) || !unit) return false;
  const since = unitsBetween(unit, start, day) - (offset ?? 0);
  return since >= 0 && since % interval === 0;
}

/** On how many days a schedule has asked for the product, from its start day to a day, both included. */
export function countDueDays(schedule: ProductSchedule, start: Day, day: Day): number {
  const { freq, interval, interval_unit: unit, offset } = schedule;
  const days = day - start + 1;
  if (days <= 0) return 0;
  if (freq === 'daily') return days;
  if (freq === 'week_day') {
    const isChosen = (place: number) => isOnWeekday(schedule, start + place);
    const week = [0, 1, 2, 3, 4, 5, 6].filter(isChosen);
    return Math.floor(days / 7) * week.length + week.filter((place) => place < days % 7).length;
  }
  if (freq !== 'interval' || !isPositive(interval) || !unit) return 0;
  if (unit === 'month') return countDaysOfDueMonths(interval, offset ?? 0, start, day);
  const length = unit === 'week' ? 7 : 1;
  const sinceFirst = days - (offset ?? 0) * length;
  if (sinceFirst <= 0) return 0;
  const cycle = interval * length;
  return Math.floor(sinceFirst / cycle) * length + Math.min(length, sinceFirst % cycle);
}

function countDaysOfDueMonths(interval: number, offset: number, start: Day, day: Day): number {
  let days = 0;
  for (let month = offset; addMonths(start, month) <= day; month += interval) {
    days += Math.min(day + 1, addMonths(start, month + 1)) - addMonths(start, month);
  }
  return days;
}
