import { dayOf, isoWeekday } from '@/platform/clock/calendarDays';
import { againstMorning, halfOfDay, timesBorne } from '@/product-knowledge/routine-steps/halfOfDay';
import { isMakeUp, isSunCare } from '@/product-knowledge/routine-steps/routineStepOfProduct';
import { washOffSteps, type RoutineSubStep } from '@/product-knowledge/routine-steps/routineSteps';
import { ownStepOf, usualTimesPerWeek, usualUse } from '@/product-knowledge/routine-steps/usualUse';
import type { ProductSchedule } from '@/server-access/endpoints/routines';

import { weekDays, type WeekDay } from '../store/routineProduct';
import { isStrong, type ProductFacts, type RestOfRoutine } from './strongDays';

const minute = 60_000;

/** The days of use for each number of applications a week, counted from the product's own first day. */
const spread: Readonly<Record<number, readonly number[]>> = {
  1: [0],
  2: [0, 3],
  3: [0, 2, 4],
  4: [0, 2, 4, 6],
};

/**
 * Chooses week days. The product's position in the routine, from 1, decides the first one, so that products with the
 * same frequency are spread over the week; later starts are tried when other strong products take these days.
 */
function spreadWeekDays(
  timesPerWeek: number,
  position: number,
  chosen: readonly string[] | null,
  taken: readonly WeekDay[],
): string[] {
  const days = spread[timesPerWeek] ?? [];
  const isFree = (day: string) => !taken.some((one) => one === day);
  if (chosen && days.length > 0 && chosen.length === days.length && chosen.every(isFree)) return [...chosen];
  // Position 0 stands for a product that took turns with another one.
  const first = position + 6;
  const choices = weekDays.map((_, later) =>
    days.map((day) => weekDays[(first + later + day) % 7]!).filter(isFree),
  );
  return choices.reduce((best, choice) => (choice.length > best.length ? choice : best));
}

/** After how many days an interval begins: masks that were added together don't share an evening for good. */
function daysUntilStart(today: string, position: number, taken: readonly WeekDay[]): number {
  const from = isoWeekday(dayOf(today)) - 1;
  const free = [0, 1, 2, 3, 4, 5, 6].filter((wait) => !taken.includes(weekDays[(from + wait) % 7]!));
  return free.at((position - 1) % free.length) ?? 0;
}

const needed = { daily: 'daily', interval: 'interval', as_needed: 'need' } as const;

/** How many times a week the ingredients of a product let it be used; 0 when the usual frequency of its step counts. */
function ownTimesPerWeek(product: ProductFacts, usual: RoutineSubStep | undefined): number {
  const times = timesBorne(product.sub_group, product.specialIngredientsData);
  if (!usual) return times;
  const usualTimes = usualTimesPerWeek(usual);
  // Strong products get fixed week days: used "every three days", they would meet other strong ones.
  if (usual.interval && isStrong(product)) return Math.min(times || 7, Math.floor(usualTimes));
  // A sunscreen is for every day, whatever else is in it.
  return isSunCare(product.sub_group) || times >= usualTimes ? 0 : times;
}

/** Whether ingredients rule the morning out, above all retinoids. */
export const isForEveningsOnly = (product: ProductFacts): boolean =>
  againstMorning(product.specialIngredientsData) >= 3;

/** The half of the day for a product in this routine, if it isn't for both. */
function onlyHalf(
  { sub_group, specialIngredientsData }: ProductFacts,
  { hasNightCream, partner }: RestOfRoutine,
): 'am' | 'pm' | undefined {
  const half = halfOfDay(sub_group, specialIngredientsData);
  if (half === 'pm' || isSunCare(sub_group) || isMakeUp(sub_group)) return half;
  // What may be used at any time is planned for the evening at the slightest doubt; only a day cream isn't.
  const bearableDoubts = sub_group === 'day cream' ? 1 : 0;
  if (usualUse(sub_group)?.am === false || againstMorning(specialIngredientsData) > bearableDoubts)
    return 'pm';
  // A retinoid that takes turns with this product would be used in the morning, too.
  if (partner && isForEveningsOnly(partner)) return 'pm';
  // Without a night cream, a day cream is also used in the evening.
  return sub_group === 'day cream' && hasNightCream ? 'am' : half;
}

/** Days of a week for all acids and retinoids together: skin needs the others to recover. */
const mostStrongDays = 4;

type Timing = Pick<
  ProductSchedule,
  'am' | 'pm' | 'freq' | 'weekDays' | 'interval' | 'interval_unit' | 'offset' | 'first_day'
>;

function timingOf(
  schedule: ProductSchedule,
  product: ProductFacts,
  position: number,
  rest: RestOfRoutine,
): Timing {
  const usual = usualUse(product.sub_group);
  const only = onlyHalf(product, rest);
  const times = ownTimesPerWeek(product, usual);
  const taken = rest.strong[only ?? 'am'];
  const isOneOfSeveral = isStrong(product) && taken.length > 0;
  const daysLeft = isOneOfSeveral ? mostStrongDays - new Set(taken).size : weekDays.length;
  const halves = {
    am: only !== 'pm',
    pm: only === 'pm' || (!only && (times === 14 || (times === 0 && usual?.pm === true))),
  };
  const blank = { ...halves, weekDays: [], interval: null, interval_unit: null, offset: 0 };
  // When the week has no day left for another strong product, it is only used as needed, in place of the others.
  if (daysLeft <= 0) return { ...blank, freq: 'need' };
  if (times === 0) {
    const freq = usual?.freq ? needed[usual.freq] : '';
    if (!usual?.interval) return { ...blank, freq };
    const { interval, interval_unit = null } = usual;
    const offset = daysUntilStart(rest.today, position, taken);
    return { ...blank, freq, interval, interval_unit, offset, first_day: rest.today };
  }
  if (times % 7 === 0) return { ...blank, freq: 'daily' };
  return {
    ...blank,
    freq: 'week_day',
    weekDays: spreadWeekDays(Math.min(times, daysLeft), position, schedule.weekDays, taken),
  };
}

/** Fills a schedule in with what a product's category and ingredients ask for, and what the routine leaves room for. */
export function smartSchedule(
  schedule: ProductSchedule,
  product: ProductFacts,
  position: number,
  rest: RestOfRoutine,
): ProductSchedule {
  const { sub_group, specialIngredientsData: known } = product;
  const { step, sub_step, duration, wait_time } = ownStepOf(sub_group);
  const waitingMinutes = known?.highestWaitingTimeData?.[0]?.waitingTimeMinutes ?? 0;
  const staysOn = !!sub_step && !washOffSteps.includes(sub_step);
  const timing = timingOf(schedule, product, position, rest);
  const withoutStep = timing.freq ? 'other' : '';
  // "As needed" has no days, so the product that takes turns with this one would have none either.
  const keepsDays = rest.partner && timing.freq === 'need';
  return {
    ...schedule,
    step: step ?? withoutStep,
    sub_step: sub_step ?? withoutStep,
    evaluation_step: null,
    ...(!keepsDays && timing),
    isRotationProduct: false,
    rotation_products: schedule.rotation_products ?? [],
    tracking_props: {
      ...schedule.tracking_props,
      duration: duration ?? minute,
      wait_time: staysOn && waitingMinutes > 0 ? waitingMinutes * minute : (wait_time ?? 0),
      exclude: !sub_step,
    },
  };
}
