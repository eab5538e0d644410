import type { KnownIngredientsData } from '@/product-knowledge/ingredients/ingredientUsage';
import {
  findRoutineStepAndDataIndex,
  isSunCare,
} from '@/product-knowledge/routine-steps/routineStepOfProduct';
import { routineSteps, type RoutineSubStep } from '@/product-knowledge/routine-steps/routineSteps';
import type { ProductSchedule } from '@/server-access/endpoints/routines';

import { weekDays } from '../store/routineProduct';

const minute = 60_000;

/** Days of the week for so many applications, counted from the product's own first day. */
const spread: Readonly<Record<number, readonly number[]>> = {
  1: [0],
  2: [0, 3],
  3: [0, 2, 4],
  4: [0, 2, 4, 6],
};

/** Products that are used equally often begin on different days, each by its place in the routine from 1. */
function spreadWeekDays(timesPerWeek: number, position: number, chosen: readonly string[] | null): string[] {
  const days = spread[timesPerWeek] ?? [];
  if (chosen && days.length > 0 && chosen.length === days.length) return [...chosen];
  // The place of a product that takes turns with another is 0.
  const first = (position + 6) % 7;
  return days.map((day) => weekDays[(first + day) % 7]!);
}

const needed = { daily: 'daily', interval: 'interval', as_needed: 'need' } as const;

/** How a product is used when nothing in it asks for less than its step does. */
const usualUse = (
  { am = false, pm = false, freq, interval, interval_unit }: RoutineSubStep,
  isForEvenings: boolean,
) => ({
  am: am && !isForEvenings,
  pm: pm || isForEvenings,
  freq: freq ? needed[freq] : ('' as const),
  weekDays: [],
  interval: interval ?? null,
  interval_unit: interval_unit ?? null,
});

/** Has no step of its own. How often is for its package to say. */
const treatmentMask: RoutineSubStep = { step: 'treatment_mask', pm: true, freq: 'as_needed' };

/** How often a step is done: a clay mask isn't for three times a week, whatever its ingredients allow. */
function timesPerWeekOf({ am, pm, freq, interval, interval_unit }: RoutineSubStep): number {
  if (freq === 'as_needed') return 1;
  if (interval) return (interval_unit === 'week' ? 1 : 7) / interval;
  return 7 * (Number(am) + Number(pm));
}

interface ProductFacts {
  sub_group?: string | null;
  specialIngredientsData?: KnownIngredientsData | null;
}

/** Fills a schedule in with what a product's category and ingredients ask for. */
export function smartSchedule(
  schedule: ProductSchedule,
  { sub_group, specialIngredientsData: known }: ProductFacts,
  position: number,
): ProductSchedule {
  const found = findRoutineStepAndDataIndex(sub_group ?? '');
  const { step, sub_step, duration, wait_time } = found;
  const usual =
    sub_group === 'treatment mask'
      ? treatmentMask
      : routineSteps[found.routineStepIndex]?.data[found.dataIndex];
  const isForTheDay = isSunCare(sub_group);
  const timesPerWeek = known?.lowestFrequencyData?.[0]?.usageFrequencyPerWeek ?? 0;
  const waitingMinutes = known?.highestWaitingTimeData?.[0]?.waitingTimeMinutes ?? 0;
  const am = isForTheDay || !known?.highestAmNumberData?.length;
  const isTwiceDaily = timesPerWeek === 14;
  const isDaily = isTwiceDaily || timesPerWeek === 7;
  // A sunscreen is for every day, whatever else is in it.
  const asUsual = usual && (isForTheDay || timesPerWeek === 0 || timesPerWeek >= timesPerWeekOf(usual));
  return {
    ...schedule,
    step: step ?? '',
    sub_step: sub_step ?? '',
    evaluation_step: null,
    am,
    pm: timesPerWeek > 0 && !isForTheDay && (isTwiceDaily || !am),
    freq: isDaily ? 'daily' : timesPerWeek > 0 ? 'week_day' : '',
    weekDays: spreadWeekDays(timesPerWeek, position, schedule.weekDays),
    interval: null,
    interval_unit: null,
    ...(asUsual && usualUse(usual, !am)),
    ...(isForTheDay && { pm: false }),
    offset: 0,
    isRotationProduct: false,
    rotation_products: schedule.rotation_products ?? [],
    tracking_props: {
      ...schedule.tracking_props,
      duration: duration ?? minute,
      wait_time: waitingMinutes > 0 ? waitingMinutes * minute : (wait_time ?? 0),
      exclude: !sub_step || sub_step === 'other',
    },
  };
}
