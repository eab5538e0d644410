import { localDate } from '@/platform/clock/dayClock';
import {
  compatibilityPair,
  ingredientComparison,
  type ComparedProduct,
  type CompatibilityPair,
} from '@/product-knowledge/ingredients/ingredientCompatibility';
import type { SpecialIngredient } from '@/product-knowledge/ingredients/ingredientUsage';
import type { ProductSchedule } from '@/server-access/endpoints/routines';
import { dayOf, isoWeekday } from '@/platform/clock/calendarDays';

import { planAhead } from './planRoutine';
import { weekDays, type RoutineProduct, type WeekDay } from '../store/routineProduct';

/** Two products that are applied in the same half of the same days. */
export interface ScheduledPair extends CompatibilityPair {
  /** The days on which both products are applied, counted from today, which is 1. */
  overlapDays: number[];
  /** The week days on which both products are applied, and every how many weeks. */
  overlapWeekDays: [day: WeekDay, weeks: number][];
}

export type ScheduledCompatibility = ComparedProduct & { interactions: ScheduledPair[] };

/** Finds the week days that recur in a list of days; one that comes only once has no rhythm yet. */
function getOverlapWeekDays(days: readonly number[], today: string): [WeekDay, number][] {
  const todayAt = isoWeekday(dayOf(today)) - 1;
  return weekDays.flatMap((key, place): [WeekDay, number][] => {
    const [first, second] = days.filter((day) => (todayAt + day - 1) % 7 === place);
    return first === undefined || second === undefined ? [] : [[key, (second - first) / 7]];
  });
}

const meet = (one: ProductSchedule, other: ProductSchedule) => (one.am && other.am) || (one.pm && other.pm);

/** For how many days, today included, products are checked against each other. */
const daysAhead = 30;

interface CompatibilityOptions {
  negativeOnly?: boolean;
  /** All products of the routine: some of those that are compared may take turns with others. */
  routine?: readonly RoutineProduct[];
  today?: string;
}

/** Products whose ingredients interact and that are applied together on one of the next days. */
export function buildProductCompatibilityDataWithSchedule(
  products: readonly RoutineProduct[],
  table: readonly SpecialIngredient[] | null | undefined,
  { negativeOnly = false, routine = products, today = localDate() }: CompatibilityOptions = {},
): ScheduledCompatibility[] {
  if (!table) return [];
  const compare = ingredientComparison(products, table);
  const ahead = planAhead(routine, daysAhead, { today });

  const entries = products.map((product): ScheduledCompatibility => {
    const own = ahead.get(product.id);
    const interactions = products.flatMap((other): ScheduledPair[] => {
      const others = ahead.get(other.id);
      if (other === product || !own || !others || !meet(own.schedule, others.schedule)) return [];
      const overlapDays = own.days.filter((day) => others.days.includes(day));
      if (overlapDays.length === 0) return [];
      const found = compare(product, other).filter(
        ({ interaction }) => !negativeOnly || interaction === 'negative',
      );
      if (found.length === 0) return [];
      const overlapWeekDays = getOverlapWeekDays(overlapDays, today);
      return [{ ...compatibilityPair(product, other, found), overlapDays, overlapWeekDays }];
    });
    return { ...product, interactions };
  });
  return entries
    .filter(({ interactions }) => interactions.length > 0)
    .sort((one, other) => one.id - other.id);
}
