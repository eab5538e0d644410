import type { KnownIngredientsData } from '@/product-knowledge/ingredients/ingredientUsage';
import type { ProductSchedule } from '@/server-access/endpoints/routines';

import type { WeekDay } from '../store/routineProduct';
import { testProduct, type Example } from '../testProduct';
import { readSchedule } from './readSchedule';
import { smartSchedule } from './smartSchedule';
import { restOfRoutine, strongDays } from './strongDays';

const known = (
  timesPerWeek: number,
  isForEvenings = false,
  waitingTimeMinutes = 0,
): KnownIngredientsData => ({
  lowestFrequencyData: [{ ingredient_name: 'x', usage_frequency: 'x', usageFrequencyPerWeek: timesPerWeek }],
  highestAmNumberData: isForEvenings ? [{ ingredient_name: 'x', am_number: 1, am_comment: 'x' }] : [],
  highestWaitingTimeData: [{ ingredient_name: 'x', waiting_time: 'x', waitingTimeMinutes }],
});

/** A routine without other products, on a Monday. */
const alone = restOfRoutine([], { today: '2027-03-01' });

const inShort = ({ freq, am, pm, weekDays }: ProductSchedule) =>
  [freq, am && 'am', pm && 'pm', ...(weekDays ?? [])].filter(Boolean).join(' ');

test.each([
  ['serum', known(2), 1, 'week_day am mon thu'],
  ['serum', known(2), 8, 'week_day am mon thu'],
  ['serum', known(2), 2, 'week_day am tue fri'],
  ['serum', known(3, true), 3, 'week_day pm wed fri sun'],
  // Place 0 means that the product took turns with another one until now.
  ['serum', known(1), 0, 'week_day am sun'],
  ['serum', known(5), 1, 'week_day am'],
  ['serum', known(7, true), 1, 'daily pm'],
  ['serum', known(14), 1, 'daily am pm'],
  ['serum', known(14, true), 1, 'daily pm'],
  ['sun protection', known(14, true), 1, 'daily am'],
  ['day cream spf', known(14), 1, 'daily am'],
  ['serum', undefined, 1, 'daily am pm'],
  ['clay and mud mask', known(3), 1, 'interval pm'],
  ['treatment mask', undefined, 1, 'need pm'],
  ['night cream', known(0, true), 1, 'daily pm'],
  ['sun protection', known(2), 1, 'daily am'],
  ['gel cleanser', known(3), 1, 'daily pm'],
  ['night cream', known(14), 1, 'daily pm'],
  ['foundation', known(7, true), 1, 'daily am'],
  ['day cream', known(7, true), 1, 'daily am'],
  ['peeling exfoliator', known(3, true), 1, 'week_day pm mon thu'],
  ['scrub', undefined, 1, 'week_day pm mon'],
  ['body cream', undefined, 1, 'daily am pm'],
  ['shampoo', known(3), 1, 'need am pm'],
  // Without a category and ingredients, the frequency is left for the user to choose.
  ['', undefined, 1, 'am'],
])('%s with %j at place %d is used: %s', (sub_group, specialIngredientsData, position, expected) => {
  const schedule = smartSchedule(readSchedule(null), { sub_group, specialIngredientsData }, position, alone);
  expect(inShort(schedule)).toBe(expected);
});

test('a day cream is for the evening as well, unless a night cream is there for every evening', () => {
  const day = testProduct({ id: 0, sub_group: 'day cream' } as Example);
  const planned = (timesPerWeek?: number) => {
    const night = { id: 1, sub_group: 'night cream', specialIngredientsData: known(timesPerWeek ?? 0, true) };
    const products = timesPerWeek === undefined ? [day] : [day, testProduct(night as Example)];
    return inShort(
      smartSchedule(readSchedule(null), day, 1, restOfRoutine(products, { today: '2027-03-03' })),
    );
  };
  expect([planned(), planned(14), planned(2)]).toEqual(['daily am pm', 'daily am', 'daily am pm']);
});

test('days that the user chose stay when their number is right, and nothing else strong is used on them', () => {
  const rest = { ...alone, strong: { am: ['wed'] as const, pm: [] } };
  const chosen = (...weekDays: string[]) =>
    inShort(smartSchedule(readSchedule({ weekDays }), { specialIngredientsData: known(2) }, 1, rest));
  expect(chosen('sat', 'sun')).toBe('week_day am sat sun');
  expect(chosen('sat', 'sun', 'mon')).toBe('week_day am mon thu');
  expect(chosen('sat', 'wed')).toBe('week_day am mon thu');
});

test.each<[string, WeekDay[], number, string]>([
  ['on other days', ['mon', 'thu'], 2, 'week_day pm tue fri'],
  ['less often, so that three days stay without any', ['mon', 'tue', 'thu'], 3, 'week_day pm wed'],
  ['in place of another when there are four', ['mon', 'tue', 'thu', 'sat'], 3, 'need pm'],
])('two strong products never meet: the second is used %s', (_, pm, timesPerWeek, expected) => {
  const serum = { sub_group: 'serum', specialIngredientsData: known(timesPerWeek, true) };
  const rest = { ...alone, strong: { am: [], pm } };
  expect(inShort(smartSchedule(readSchedule(null), serum, 1, rest))).toBe(expected);
});

test('masks begin on different evenings, and on none with something strong', () => {
  const rest = { ...alone, strong: { am: [], pm: ['mon', 'tue'] as const } };
  const startOf = (timesPerWeek: number, position: number) => {
    const mask = { sub_group: 'cleansing and peeling mask', specialIngredientsData: known(timesPerWeek) };
    // The interval begins today, also for a product that has long been in the routine.
    return smartSchedule(readSchedule({ first_day: '2026-12-04' }), mask, position, rest);
  };
  expect(startOf(3, 1)).toMatchObject({
    freq: 'interval',
    interval_unit: 'week',
    offset: 2,
    first_day: '2027-03-01',
  });
  expect([startOf(14, 1), startOf(14, 2)].map(({ offset }) => offset)).toEqual([2, 3]);
});

test('the routine says on which days it has something strong', () => {
  const pm = { pm: true, freq: 'week_day' } as const;
  const products = [
    { id: 1, specialIngredientsData: known(2), schedule: { ...pm, weekDays: ['mon', 'thu'] } },
    { id: 2, specialIngredientsData: known(14), schedule: { ...pm, weekDays: ['tue'] } },
    // A cleanser is washed off, so it isn't strong.
    {
      id: 3,
      sub_group: 'gel cleanser',
      specialIngredientsData: known(2),
      schedule: { ...pm, weekDays: ['wed'] },
    },
    { id: 4, specialIngredientsData: known(2), schedule: { ...pm, weekDays: ['sun'] } },
    // Products for hair don't count.
    { id: 6, sub_group: 'shampoo', specialIngredientsData: known(3), schedule: { ...pm, weekDays: ['sat'] } },
    // A peel every four weeks, on Fridays.
    {
      id: 5,
      sub_group: 'peeling exfoliator',
      schedule: { pm: true, freq: 'interval', interval: 4, interval_unit: 'week', first_day: '2027-02-26' },
    },
  ].map((product) => testProduct(product as Example));
  const { am, pm: evenings } = strongDays(products, { today: '2027-03-03' }, 4);
  expect([am, [...new Set(evenings)]]).toEqual([[], ['thu', 'mon', 'fri']]);
});

test('two products that take turns keep their days, and with a retinoid they are for the evening', () => {
  const retinoid = { highestAmNumberData: [{ ingredient_name: 'x', am_number: 3, am_comment: 'x' }] };
  const planned = (sub_group: string, ingredients: KnownIngredientsData, ofPartner = ingredients) => {
    const turns = { freq: 'rotation', isRotationProduct: true, rotation_products: [1], interval: 1 } as const;
    const [main, partner] = [
      { id: 1, sub_group, specialIngredientsData: ingredients, schedule: { pm: true, freq: 'daily' } },
      { id: 2, sub_group, specialIngredientsData: ofPartner, schedule: turns },
    ].map((product) => testProduct(product as Example));
    const rest = restOfRoutine([main!, partner!], { today: '2027-03-01' }, 1);
    return inShort(smartSchedule(main!.schedule, main!, 1, rest));
  };
  expect(planned('serum', known(3, true))).toBe('week_day pm mon wed fri');
  expect(planned('treatment mask', known(3, true))).toBe('daily pm');
  expect(planned('serum', known(14))).toBe('daily am pm');
  expect(planned('serum', known(14), retinoid)).toBe('daily pm');
});

test('ingredients say how long to wait, the step how long the application takes', () => {
  const tracking = (sub_group: string, minutes: number) => {
    const specialIngredientsData = known(7, false, minutes);
    return smartSchedule(readSchedule(null), { sub_group, specialIngredientsData }, 1, alone).tracking_props;
  };
  expect(tracking('face oil', 0)).toEqual({ duration: 45_000, wait_time: 60_000, exclude: false });
  expect(tracking('face oil', 20)).toMatchObject({ wait_time: 1_200_000 });
  // A cleanser is washed off, so its ingredients need no wait.
  expect(tracking('gel cleanser', 5)).toMatchObject({ wait_time: 0 });
  expect(tracking('hair mask', 0)).toEqual({ duration: 60_000, wait_time: 0, exclude: true });
});
