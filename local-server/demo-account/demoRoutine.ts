import { findRoutineStepAndDataIndex, findStepCategory } from '@/product-knowledge/routineStepOfProduct';
import type { ProductSchedule } from '@/server-access/endpoints/routines';

import type { Care, DemoDay } from './demoDays';

export interface DemoStep {
  sub_group: string;
  /** An ingredient class that the product is chosen for. */
  with?: string;
  am: boolean;
  pm: boolean;
  /** Without them it is used daily. */
  weekDays?: readonly string[];
}

const morning = { am: true, pm: false };
const evening = { am: false, pm: true };
const always = { am: true, pm: true };

/** In the order in which the products are applied. */
export const demoRoutine: readonly DemoStep[] = [
  { sub_group: 'gel cleanser', ...always },
  { sub_group: 'peeling exfoliator', with: 'BHA', ...evening, weekDays: ['tue', 'fri'] },
  { sub_group: 'serum', with: 'Vitamin_B3', ...morning },
  { sub_group: 'clay and mud mask', ...evening, weekDays: ['sun'] },
  { sub_group: 'moisturizing gel', ...always },
  { sub_group: 'sun protection', ...morning },
];

export function scheduleOf({ sub_group, am, pm, weekDays }: DemoStep): ProductSchedule {
  const { step, sub_step, duration, wait_time } = findRoutineStepAndDataIndex(sub_group);
  const category = findStepCategory(sub_step);
  const { amount_key, advice } = category?.data.find((entry) => entry.step === sub_step) ?? {};
  return {
    step,
    sub_step,
    evaluation_step: category?.evaluation_step ?? null,
    am,
    pm,
    freq: weekDays ? 'week_day' : 'daily',
    weekDays: weekDays ? [...weekDays] : null,
    rotation_products: null,
    interval: null,
    interval_unit: null,
    offset: 0,
    isRotationProduct: false,
    tracking_props: {
      duration: duration ?? 30_000,
      wait_time: wait_time ?? 0,
      exclude: false,
      amount_key,
      advice,
    },
  };
}

/** What was due in the two halves of a day, and whether it was used. */
export function usedOn({ start, morning, evening }: DemoDay): Record<'am' | 'pm', Map<DemoStep, boolean>> {
  const weekDay = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat'][start.day()]!;
  const half = (name: 'am' | 'pm', care: Care) => {
    const due = demoRoutine.filter((step) => step[name] && (step.weekDays?.includes(weekDay) ?? true));
    // What comes last is what one is too late or too tired for.
    return new Map(due.map((step) => [step, care === 'all' || (care === 'most' && step !== due.at(-1))]));
  };
  return { am: half('am', morning), pm: half('pm', evening) };
}
