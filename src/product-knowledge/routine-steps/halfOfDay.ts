import type { KnownIngredientsData } from '../ingredients/ingredientUsage';
import { isCleanser, isForTheNight, isMakeUp, isSunCare } from './routineStepOfProduct';
import { usualUse } from './usualUse';

type Usage = KnownIngredientsData | null | undefined;

/** How many times a week the most sensitive ingredient lets a product be used; 0 when none says so. */
export function timesBorne(sub_group: string | null | undefined, usage: Usage): number {
  const times = usage?.lowestFrequencyData?.[0]?.usageFrequencyPerWeek ?? 0;
  return times > 0 && isCleanser(sub_group) ? Math.max(times, 7) : times;
}

/** From 2 on a product is better used in the evening, from 3 on not at all in the morning. */
export const againstMorning = (usage: Usage): number => usage?.highestAmNumberData?.[0]?.am_number ?? 0;

/** The only usage sentence of the server about frequency that also names a time of day. */
export const bestInTheMorning = 'Apply once a day in the morning';

/**
 * Whether a product is for the morning or for the evening; undefined when either will do. Product pages and descriptions
 * use this rule. Where the advice on how often names a time of day, the rule agrees with it.
 */
export function halfOfDay(sub_group: string | null | undefined, usage: Usage): 'am' | 'pm' | undefined {
  if (isSunCare(sub_group) || isMakeUp(sub_group)) return 'am';
  if (isForTheNight(sub_group) || againstMorning(usage) > 1) return 'pm';
  const step = usualUse(sub_group);
  if (step && step.freq !== 'daily') return undefined;
  if (step && !step.am) return 'pm';
  const times = timesBorne(sub_group, usage);
  if (isCleanser(sub_group) && times > 0 && times < 14) return 'pm';
  return usage?.lowestFrequencyData?.[0]?.usage_frequency === bestInTheMorning ? 'am' : undefined;
}
