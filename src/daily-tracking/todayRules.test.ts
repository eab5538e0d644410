import type { DayProductEntry } from '@/routine-core/store/routineProduct';
import { orderWithPartners } from '@/routine-core/schedule/rotations';
import { testProduct } from '@/routine-core/testProduct';

import { formatTime, groupBySteps } from './checklist';
import { processAndGroupTags, ratingTone } from './skinTagGroups';

const entry = (id: number, step: string | null) => ({ id, step }) as DayProductEntry;

test("steps follow the routine's order; what it doesn't name comes last in its step, or in one of its own", () => {
  const products = [
    entry(1, 'cleansing'),
    entry(2, 'moisturizing'),
    entry(3, null),
    entry(4, 'moisturizing'),
    entry(5, ''),
  ];
  const groups = groupBySteps(products, [2, 1]);
  expect(groups.map(({ step, products }) => [step, ...products.map(({ id }) => id)])).toEqual([
    ['moisturizing', 2, 4],
    ['cleansing', 1],
    [null, 3, 5],
  ]);
});

test('on its turn a rotation partner is applied where its main product would be', () => {
  const products = [1, 2, 3, 4].map((id) =>
    testProduct({ id, schedule: id === 2 ? { freq: 'daily', rotation_products: [3] } : {} }),
  );
  const due = [entry(1, 'cleansing'), entry(4, 'protection'), entry(3, 'treatment')];
  const groups = groupBySteps(due, orderWithPartners(products, [1, 2, 4]));
  expect(groups.map(({ step }) => step)).toEqual(['cleansing', 'treatment', 'protection']);
});

test.each([
  [90_000, '90s'],
  [91_000, '1m31s'],
  [120_000, '2m0s'],
  [30_000 + 65_000, '1m35s'],
])('%d ms are shown as %s', (milliseconds, expected) => {
  expect(formatTime(milliseconds)).toBe(expected);
});

test('tags that matter for the user come first, in the tone of the rating', () => {
  const { relevantGroups, otherGroups } = processAndGroupTags(['concern_pores', 'oily'], ratingTone(5));
  expect(relevantGroups.map(({ dimensionKey }) => dimensionKey)).toEqual([
    'oiliness_shine',
    'mild_breakouts_pore_issues',
    'texture_smoothness',
  ]);
  expect(relevantGroups[0]!.tags.map(({ id }) => id)).toEqual([
    'balanced oil',
    'excess oil',
    'shiny',
    'oily t-zone',
    'midday shine',
  ]);
  expect(otherGroups).toHaveLength(6);
  const redness = (rating: number | null) =>
    processAndGroupTags(null, ratingTone(rating)).otherGroups[7]!.tags.map(({ id }) => id)[0];
  expect([1, 3, null, 6].map(redness)).toEqual(['irritated', 'slight redness', 'slight redness', 'soothed']);
});
