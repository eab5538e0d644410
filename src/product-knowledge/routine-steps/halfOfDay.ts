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
const bestInTheMorning = 'Apply once a day in the morning';

/**
 * Whether a product is for the morning or for the evening; undefined when either will do. Product pages, descriptions
 * and schedules all use this rule, so that they agree.
 */
export function halfOfDay(sub_group: string | null | undefined, usage: Usage): 'am' | 'pm' | undefined {
  if (isSunCare(sub_group) || isMakeUp(sub_group)) return 'am';
  if (isForTheNight(sub_group) || usualUse(sub_group)?.am === false) return 'pm';
  const times = timesBorne(sub_group, usage);
  const isOnceADay = times > 0 && times < 14;
  if (isCleanser(sub_group) && isOnceADay) return 'pm';
  const doubts = againstMorning(usage);
  if (doubts > 1) return 'pm';
  // Mild doubts don't turn a day cream into one for the night.
  if (doubts === 1 && isOnceADay) return sub_group === 'day cream' ? 'am' : 'pm';
  const isForTheMorning = usage?.lowestFrequencyData?.[0]?.usage_frequency === bestInTheMorning;
  return isForTheMorning ? 'am' : undefined;
}
