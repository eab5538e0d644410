import type { KnownIngredientsData } from '@/product-knowledge/ingredients/ingredientUsage';
import type { ProductSchedule } from '@/server-access/endpoints/routines';

import { readSchedule } from './readSchedule';
import { smartSchedule } from './smartSchedule';

const known = (
  timesPerWeek: number,
  isForEvenings = false,
  waitingTimeMinutes = 0,
): KnownIngredientsData => ({
  lowestFrequencyData: [{ ingredient_name: 'x', usage_frequency: 'x', usageFrequencyPerWeek: timesPerWeek }],
  highestAmNumberData: isForEvenings ? [{ ingredient_name: 'x', am_number: 1, am_comment: 'x' }] : [],
  highestWaitingTimeData: [{ ingredient_name: 'x', waiting_time: 'x', waitingTimeMinutes }],
});

const inShort = ({ freq, am, pm, weekDays }: ProductSchedule) =>
  [freq, am && 'am', pm && 'pm', ...(weekDays ?? [])].filter(Boolean).join(' ');

test.each([
  ['serum', known(2), 1, 'week_day am mon thu'],
  ['serum', known(2), 8, 'week_day am mon thu'],
  ['serum', known(2), 2, 'week_day am tue fri'],
  ['serum', known(3, true), 3, 'week_day pm wed fri sun'],
  // It took turns with another product until now.
  ['serum', known(1), 0, 'week_day am sun'],
  ['serum', known(5), 1, 'week_day am'],
  ['serum', known(7, true), 1, 'daily pm'],
  ['serum', known(14), 1, 'daily am pm'],
  ['sun protection', known(14, true), 1, 'daily am'],
  ['day cream spf', known(14), 1, 'daily am'],
  ['serum', undefined, 1, 'daily am pm'],
  ['clay and mud mask', known(3), 1, 'interval pm'],
  ['treatment mask', undefined, 1, 'need pm'],
  ['night cream', known(0, true), 1, 'daily pm'],
  ['sun protection', known(2), 1, 'daily am'],
])('%s with %j at place %d is used: %s', (sub_group, specialIngredientsData, position, expected) => {
  const schedule = smartSchedule(readSchedule(null), { sub_group, specialIngredientsData }, position);
  expect(inShort(schedule)).toBe(expected);
});

test('days that the user chose stay when their number is right', () => {
  const chosen = (...weekDays: string[]) =>
    inShort(smartSchedule(readSchedule({ weekDays }), { specialIngredientsData: known(2) }, 1));
  expect(chosen('sat', 'sun')).toBe('week_day am sat sun');
  expect(chosen('sat', 'sun', 'mon')).toBe('week_day am mon thu');
});

test('ingredients say how long to wait, the step how long the application takes', () => {
  const tracking = (sub_group: string, minutes: number) => {
    const specialIngredientsData = known(7, false, minutes);
    return smartSchedule(readSchedule(null), { sub_group, specialIngredientsData }, 1).tracking_props;
  };
  expect(tracking('face oil', 0)).toEqual({ duration: 45_000, wait_time: 60_000, exclude: false });
  expect(tracking('face oil', 20)).toMatchObject({ wait_time: 1_200_000 });
  expect(tracking('hair mask', 0)).toEqual({ duration: 60_000, wait_time: 0, exclude: true });
});
