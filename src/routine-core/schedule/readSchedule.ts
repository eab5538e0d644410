import type { ProductSchedule } from '@/server-access/endpoints/routines';

import { emptyProductSchedule } from '../store/routineProduct';

type Check = (value: unknown) => boolean;

const isText: Check = (value) => typeof value === 'string';
const isFlag: Check = (value) => typeof value === 'boolean';
const isCount: Check = (value) => Number.isInteger(value) && Number(value) >= 0;
const isListOf =
  (isItem: Check): Check =>
  (value) =>
    Array.isArray(value) && value.every(isItem);

const checks: Record<Exclude<keyof ProductSchedule, 'tracking_props'>, Check> = {
  step: isText,
  sub_step: isText,
  evaluation_step: isText,
  am: isFlag,
  pm: isFlag,
  freq: isText,
  rotation_products: isListOf(Number.isInteger),
  weekDays: isListOf(isText),
  interval: isCount,
  interval_unit: isText,
  offset: isCount,
  isRotationProduct: isFlag,
  first_day: isText,
};

/**
 * A schedule as the server stored it, always a copy of its own. What is missing or of another kind counts as not
 * set; fields that this version doesn't know stay, so that saving the schedule loses nothing of a newer one.
 */
export function readSchedule(stored: unknown): ProductSchedule {
  const schedule = { ...emptyProductSchedule, tracking_props: { ...emptyProductSchedule.tracking_props } };
  if (typeof stored !== 'object' || stored === null) return schedule;
  const kept = Object.entries(stored).filter(([field, value]) => {
    const check = checks[field as keyof typeof checks] as Check | undefined;
    return check ? check(value) : value != null;
  });
  return Object.assign(schedule, Object.fromEntries(kept));
}
