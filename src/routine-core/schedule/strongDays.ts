import { dayOf, isoWeekday } from '@/platform/clock/calendarDays';
import type { KnownIngredientsData } from '@/product-knowledge/ingredients/ingredientUsage';
import { staysOnFace } from '@/product-knowledge/productCategories';
import { timesBorne } from '@/product-knowledge/routine-steps/halfOfDay';
import {
  findRoutineStepAndDataIndex,
  isSunCare,
} from '@/product-knowledge/routine-steps/routineStepOfProduct';

import { weekDays, type RoutineProduct, type WeekDay } from '../store/routineProduct';
import { planAhead, type PlanClock } from './planRoutine';
import { getRotationPairs } from './rotations';

export interface ProductFacts {
  sub_group?: string | null;
  specialIngredientsData?: KnownIngredientsData | null;
}

/** Whether skin needs days without the product, as with retinoids, acids and scrubs. */
export function isStrong(product: ProductFacts): boolean {
  const { sub_group } = product;
  if (!staysOnFace(sub_group) || isSunCare(sub_group)) return false;
  const times = timesBorne(sub_group, product.specialIngredientsData);
  return findRoutineStepAndDataIndex(sub_group ?? '').step === 'exfoliation' || (times > 0 && times < 7);
}

/** The week days on which a half of the day has something strong already. */
export type StrongDays = Readonly<Record<'am' | 'pm', readonly WeekDay[]>>;

/** The rest of the routine, with which a product that is being planned has to get along. */
export interface RestOfRoutine extends PlanClock {
  strong: StrongDays;
  /** Whether there is a night cream for every evening; one with a retinoid is only for a few. */
  hasNightCream: boolean;
  /** The product that takes turns with the one that is being planned, and follows its schedule. */
  partner?: ProductFacts;
}

/** A routine without the product that is being planned. */
export const restOfRoutine = (
  products: readonly RoutineProduct[],
  clock: PlanClock,
  without?: number,
): RestOfRoutine => ({
  today: clock.today,
  strong: strongDays(products, clock, without),
  hasNightCream: products.some((product) => product.sub_group === 'night cream' && !isStrong(product)),
  partner: partnerOf(products, without),
});

/** The product that takes turns with a main product of the routine. */
export function partnerOf(products: readonly RoutineProduct[], main: number | undefined) {
  const partner = main === undefined ? undefined : getRotationPairs(products).get(main);
  return products.find(({ id }) => id === partner);
}

const fortnight = 14;
/** The longest interval of weeks that can be chosen, in days. */
const sevenWeeks = 49;

/**
 * On which week days a routine has something strong already, without the product that is being planned and the one
 * that takes turns with it: they never meet.
 */
export function strongDays(
  products: readonly RoutineProduct[],
  { today }: PlanClock,
  without?: number,
): StrongDays {
  const ahead = planAhead(products, sevenWeeks, { today });
  const planned = [without, partnerOf(products, without)?.id];
  const strong = products.filter((product) => !planned.includes(product.id) && isStrong(product));
  const daysOf = (half: 'am' | 'pm') =>
    strong.flatMap(({ id }) => {
      const { days = [], schedule } = ahead.get(id) ?? {};
      if (!schedule?.[half]) return [];
      // Only two weeks count for a product that keeps no week day: one for every third day would in time be due on all.
      const isOnOneWeekDay = schedule.interval_unit === 'week';
      return days
        .filter((day) => isOnOneWeekDay || day <= fortnight)
        .map((day) => weekDays[isoWeekday(dayOf(today) + day - 1) - 1]!);
    });
  return { am: daysOf('am'), pm: daysOf('pm') };
}
