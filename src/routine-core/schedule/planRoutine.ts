import { dateOf, dayOf } from '@/platform/clock/calendarDays';
import type { ProductSchedule } from '@/server-access/endpoints/routines';

import { countDueDays, isDue } from './dueDays';
import { displayProductsWithRotationsOrdered } from './rotations';
import type { DayProductEntry, FutureScheduleEntry, RoutineProduct } from '../store/routineProduct';

export interface PlanClock {
  /** "YYYY-MM-DD", from which schedules without a first day count. */
  today: string;
}

/** What is applied on a date, in the routine's order. */
export type RoutinePlan = (date: string) => RoutineProduct[];

/** The date from which a schedule counts, the same in every time zone. */
export const firstDateOf = ({ schedule, created_at }: RoutineProduct): string | undefined =>
  schedule.first_day ?? created_at?.slice(0, 10);

/**
 * Prepares a routine once, to be asked for any number of dates. On a partner's turn, the partner takes the place and
 * the schedule of the main product.
 */
export function planRoutine(
  products: readonly RoutineProduct[],
  order: readonly number[],
  { today }: PlanClock,
): RoutinePlan {
  const startOf = (product: RoutineProduct) => {
    const start = dayOf(firstDateOf(product) ?? '');
    return Number.isNaN(start) ? dayOf(today) : start;
  };
  const slots = displayProductsWithRotationsOrdered(products, order).map((product) => ({
    product,
    start: startOf(product),
  }));

  return (date) => {
    const day = dayOf(date);
    return slots.flatMap(({ product, start }) => {
      const { schedule, rotation_product: partner } = product;
      if (!isDue(schedule, start, day)) return [];
      const turnLength = partner?.schedule.interval ?? 0;
      if (!partner || turnLength <= 0) return [product];
      const applications = countDueDays(schedule, start, day);
      if (applications === 0) return [];
      const isPartnersTurn = Math.floor((applications - 1) / turnLength) % 2 === 1;
      return [isPartnersTurn ? { ...partner, schedule } : product];
    });
  };
}

/** When a product is applied: on which days, today being 1, and in which half of them. */
export interface Applications {
  days: number[];
  schedule: ProductSchedule;
}

/** When each product is applied from today until the last day, by the product's id in the routine. */
export function planAhead(
  products: readonly RoutineProduct[],
  lastDay: number,
  clock: PlanClock,
): Map<number, Applications> {
  const plan = planRoutine(products, [], clock);
  const ahead = new Map<number, Applications>();
  for (let day = 1; day <= lastDay; day++) {
    for (const { id, schedule } of plan(dateOf(dayOf(clock.today) + day - 1))) {
      const known = ahead.get(id);
      if (known) known.days.push(day);
      else ahead.set(id, { days: [day], schedule });
    }
  }
  return ahead;
}

export function dayProductEntry(product: RoutineProduct, log_date: string): DayProductEntry {
  const { am, pm, step, sub_step } = product.schedule;
  return {
    id: product.id,
    name: product.name,
    brand: product.brand,
    image: product.image ?? product.image_main_link,
    product_id: product.product_id,
    is_scan: product.is_scan,
    used: false,
    ...product.tracking_props,
    am,
    pm,
    step,
    sub_step,
    specialIngredientsData: product.specialIngredientsData,
    log_date,
  };
}

export function futureScheduleEntry(product: RoutineProduct, log_date: string): FutureScheduleEntry {
  const { id, name, brand, image_main_link: image } = product;
  const { am, pm, step, sub_step } = product.schedule;
  return { id, show: true, name, brand, image, am, pm, step, sub_step, log_date, future_schedule: true };
}
