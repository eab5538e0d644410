import {
  findRoutineStepAndDataIndex,
  findStepCategory,
} from '@/product-knowledge/routine-steps/routineStepOfProduct';
import { dayOf, isoWeekday, type Day } from '@/platform/clock/calendarDays';
import { isDue } from '@/routine-core/schedule/dueDays';
import { getProductTrackingProps } from '@/routine-core/getProductTrackingProps';
import { emptyProductSchedule, emptyTrackingProps, weekDays } from '@/routine-core/store/routineProduct';
import type { ProductSchedule } from '@/server-access/endpoints/routines';

import type { Care, DemoDay } from './demoDays';

export interface DemoStep {
  sub_group: string;
  /** An ingredient class that the product is chosen for. */
  with?: string;
  schedule: ProductSchedule;
}

/** A schedule as the editor would write it for a product of the kind. */
export function scheduleFor(sub_group: string, chosen: Partial<ProductSchedule>): ProductSchedule {
  const { step, sub_step } = findRoutineStepAndDataIndex(sub_group);
  return {
    ...emptyProductSchedule,
    step,
    sub_step,
    evaluation_step: findStepCategory(sub_step)?.evaluation_step ?? null,
    freq: 'daily',
    tracking_props: { ...emptyTrackingProps, ...getProductTrackingProps(sub_step) },
    ...chosen,
  };
}

const step = (sub_group: string, chosen: Partial<ProductSchedule>, ingredients?: string): DemoStep => ({
  sub_group,
  with: ingredients,
  schedule: scheduleFor(sub_group, chosen),
});

const morning = { am: true };
const evening = { pm: true };
const always = { am: true, pm: true };

/** The steps in the order of their use. `inDays` names the day of the week, counted from the first start. */
const createRoutine = (inDays: (days: number) => string): readonly DemoStep[] => [
  step('gel cleanser', always),
  step('peeling exfoliator', { ...evening, freq: 'week_day', weekDays: [inDays(0), inDays(4)] }, 'BHA'),
  step('serum', morning, 'Vitamin_B3'),
  step('clay and mud mask', { ...evening, freq: 'week_day', weekDays: [inDays(2)] }),
  step('moisturizing gel', always),
  step('sun protection', morning, 'Vitamin_B3'),
];

const routines = weekDays.map((_, today) => createRoutine((days) => weekDays[(today + days) % 7]!));

/** The routine by the weekday of the first start: on that day the same products are always due. */
export const demoRoutine = (firstStart: Day) => routines[isoWeekday(firstStart) - 1]!;

/** The products that were due in the morning and in the evening, and whether each was used. */
export function usedOn({
  date,
  daysAgo,
  morning: am,
  evening: pm,
}: DemoDay): Record<'am' | 'pm', Map<DemoStep, boolean>> {
  const day = dayOf(date);
  const half = (name: 'am' | 'pm', care: Care) => {
    const due = demoRoutine(day + daysAgo).filter(
      ({ schedule }) => schedule[name] && isDue(schedule, day, day),
    );
    // A routine that was only partly done lacks its last step.
    return new Map(due.map((one) => [one, care === 'all' || (care === 'most' && one !== due.at(-1))]));
  };
  return { am: half('am', am), pm: half('pm', pm) };
}
