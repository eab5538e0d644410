import { localDate } from '@/platform/clock/dayClock';
import {
  compatibilityPair,
  ingredientComparison,
  type CompatibilityEntry,
  type CompatibilityPair,
} from '@/product-knowledge/ingredientCompatibility';
import type { SpecialIngredient } from '@/product-knowledge/ingredientUsage';
import type { ProductSchedule } from '@/server-access/endpoints/routines';
import { dayOf, isoWeekday } from '@/platform/clock/calendarDays';

import { calculateApplicationDays } from './applicationDays';
import { weekDays, type RoutineProduct, type WeekDay } from './routineProduct';

/** Two products that are applied in the same half of the same days. */
export interface ScheduledPair extends CompatibilityPair {
  /** Counted from today, which is 1. */
  overlapDays: number[];
  /** The week days on which they meet, and after how many weeks again. */
  overlapWeekDays: [day: WeekDay, weeks: number][];
}

export interface ScheduledCompatibility extends Omit<CompatibilityEntry, 'interactions'> {
  interactions: ScheduledPair[];
}

/** On which of the next days a schedule applies; day 1 is today. */
function daysFromToday(schedule: ProductSchedule, first: number, last: number, today: string): number[] {
  const sinceMonday = schedule.freq === 'week_day' ? isoWeekday(dayOf(today)) - 1 : 0;
  return calculateApplicationDays(first + sinceMonday, last + sinceMonday, schedule, today).map(
    (day) => day - sinceMonday,
  );
}

export function getOverlapWeekDays(days: readonly number[], today = localDate()): [WeekDay, number][] {
  const todayAt = isoWeekday(dayOf(today)) - 1;
  return weekDays.flatMap((key, place): [WeekDay, number][] => {
    const [first, second] = days.filter((day) => (todayAt + day - 1) % 7 === place);
    if (first === undefined) return [];
    return [[key, second === undefined ? 1 : (second - first) / 7]];
  });
}

const meet = (one: ProductSchedule, other: ProductSchedule) => (one.am && other.am) || (one.pm && other.pm);

/** The products whose ingredients act on each other, as far as they are applied together in the next days. */
export function buildProductCompatibilityDataWithSchedule(
  products: readonly (RoutineProduct | null | undefined)[],
  table: readonly SpecialIngredient[] | null | undefined,
  negativeOnly = false,
  first = 1,
  last = 30,
  today = localDate(),
): ScheduledCompatibility[] {
  if (!table) return [];
  const known = products.filter((product) => product != null);
  const compare = ingredientComparison(known, table);
  const days = new Map(
    known.map((product) => [product, new Set(daysFromToday(product.schedule, first, last, today))]),
  );

  const entries = known.map((product): ScheduledCompatibility => {
    const interactions = known.flatMap((other): ScheduledPair[] => {
      if (other === product || !meet(product.schedule, other.schedule)) return [];
      const overlapDays = [...days.get(product)!].filter((day) => days.get(other)!.has(day));
      if (overlapDays.length === 0) return [];
      const found = compare(product, other).filter(
        ({ interaction }) => !negativeOnly || interaction === 'negative',
      );
      if (found.length === 0) return [];
      const overlapWeekDays = getOverlapWeekDays(overlapDays, today);
      return [{ ...compatibilityPair(product, other, found), overlapDays, overlapWeekDays }];
    });
    const { id, name, brand, image_thumbnail_link } = product;
    return { id, name, brand, image_thumbnail_link, interactions };
  });
  return entries
    .filter(({ interactions }) => interactions.length > 0)
    .sort((one, other) => one.id - other.id);
}
