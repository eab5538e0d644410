import type { ProductSchedule } from '@/server-access/endpoints/routines';

import type { RoutineProduct } from '../store/routineProduct';
import { buildProductCompatibilityDataWithSchedule } from './scheduleCompatibility';
import { testProduct } from '../testProduct';

const clash = { ingredient_1: 'Retinol', ingredient_2: 'Glycolic Acid', interaction: 'negative' };
const help = { ingredient_1: 'Niacinamide', ingredient_2: 'Retinol', interaction: 'positive' };
const table = [
  { ingredient: 'Retinol', interactions: [clash, help] },
  // The interaction between the same two ingredients, listed under the other one.
  { ingredient: 'Glycolic Acid', interactions: [{ ...clash }] },
];

const routineProduct = (id: number, ingredient: string, schedule: Partial<ProductSchedule>) =>
  testProduct({ id, name: ingredient, ingredients_normalized: ['Water', ingredient], schedule });

/** 2027-03-17 is a Wednesday. */
const build = (products: RoutineProduct[], negativeOnly = true) =>
  buildProductCompatibilityDataWithSchedule(products, table, { negativeOnly, today: '2027-03-17' });

const evening = { pm: true, freq: 'daily' } as const;
const retinol = (schedule: Partial<ProductSchedule> = evening) => routineProduct(1, 'Retinol', schedule);
const acid = (schedule: Partial<ProductSchedule> = evening) => routineProduct(2, 'Glycolic Acid', schedule);

test.each<[string, Partial<ProductSchedule>, number[], unknown]>([
  [
    'on week days',
    { freq: 'week_day', weekDays: ['wed', 'thu'] },
    [1, 2, 8, 9, 15, 16, 22, 23, 29, 30],
    [
      ['wed', 1],
      ['thu', 1],
    ],
  ],
  // Intervals are counted from the product's own first day, Monday 1 March.
  ['every second week', { freq: 'interval', interval: 2, interval_unit: 'week' }, [13, 27], [['mon', 2]]],
  ['once a month', { freq: 'interval', interval: 1, interval_unit: 'month' }, [16], []],
  ['never in the next days', { freq: 'interval', interval: 3, interval_unit: 'month' }, [], []],
])('names the days on which two products clash: %s', (_, schedule, overlapDays, overlapWeekDays) => {
  const [first] = build([acid({ pm: true, ...schedule }), retinol()]);
  if (overlapDays.length === 0) return expect(first).toBeUndefined();
  expect(first).toMatchObject({
    id: 1,
    interactions: [
      {
        other_id: 2,
        interactions: [clash],
        interaction_count: { positive: 0, negative: 1 },
        overlapDays,
        overlapWeekDays,
      },
    ],
  });
});

it('sees who takes turns: a product that is never on the list with another does not clash with it', () => {
  const turns: Partial<ProductSchedule> = {
    freq: 'rotation',
    isRotationProduct: true,
    rotation_products: [3],
    interval: 1,
  };
  const main = routineProduct(3, 'Niacinamide', evening);
  const clashes = (products: RoutineProduct[]) =>
    build(products).map(({ id, interactions }) => [id, interactions[0]!.overlapDays.slice(0, 3)]);
  expect(clashes([main, acid(turns), retinol()])).toEqual([
    [1, [2, 4, 6]],
    [2, [2, 4, 6]],
  ]);
  const partners = { ...turns, rotation_products: [1] };
  expect(clashes([acid(partners), retinol()])).toEqual([]);
});

it('finds nothing between products that never meet, that help each other, or that are the same', () => {
  expect(build([retinol(), acid({ am: true, freq: 'daily' })])).toEqual([]);
  expect(build([retinol(), acid({ pm: true, freq: 'need' })])).toEqual([]);
  const niacinamide = routineProduct(3, 'Niacinamide', evening);
  expect(build([retinol(), niacinamide])).toEqual([]);
  expect(build([retinol(), niacinamide], false)).toMatchObject([
    { id: 1, interactions: [{ other_id: 3 }] },
    { id: 3, interactions: [{ other_id: 1 }] },
  ]);
  const both = { ...retinol(), ingredients_normalized: ['Retinol', 'Glycolic Acid'] };
  expect(build([both], false)).toEqual([]);
});
