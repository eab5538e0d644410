import { sup_groups_to_super_groups } from '../productCategories';
import { findRoutineStepAndDataIndex, isMakeUp } from './routineStepOfProduct';
import { routineSteps, type RoutineSubStep } from './routineSteps';

type SubGroup = string | null | undefined;

/** The routine step of a kind of product. Make-up has none: it comes over the sunscreen, not with the creams. */
export const ownStepOf = (sub_group: SubGroup) =>
  findRoutineStepAndDataIndex(isMakeUp(sub_group) ? '' : (sub_group ?? ''));

const dailyCategories: readonly string[] = ['body care', 'lip care', 'oil', 'deodorant', 'oral care'];

/** How a kind of product is usually used, if no ingredient requires less; undefined for products without a category. */
export function usualUse(sub_group: SubGroup): RoutineSubStep | undefined {
  const { routineStepIndex, dataIndex } = ownStepOf(sub_group);
  const category = sup_groups_to_super_groups[sub_group ?? ''];
  if (routineStepIndex >= 0 || !category) return routineSteps[routineStepIndex]?.data[dataIndex];
  const isDaily = isMakeUp(sub_group) || dailyCategories.includes(category);
  // For hair care and masks, the packaging says how often they are used.
  return { step: 'other', am: true, pm: true, freq: isDaily ? 'daily' : 'as_needed' };
}

/** How often a step is done: a clay mask isn't for three times a week, whatever its ingredients allow. */
export function usualTimesPerWeek({ am, pm, freq, interval, interval_unit }: RoutineSubStep): number {
  if (freq === 'as_needed') return 1;
  if (interval) return (interval_unit === 'week' ? 1 : 7) / interval;
  return 7 * (Number(am) + Number(pm));
}
