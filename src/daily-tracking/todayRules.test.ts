import type { DayProductEntry } from '@/routine-core/store/routineProduct';

import { formatTime, groupBySteps } from './checklist';
import { processAndGroupTags, ratingTone } from './skinTagGroups';

const entry = (id: number, step: string | null) => ({ id, step }) as DayProductEntry;

test('steps stand in the order of their first products; what has none shares one', () => {
  const products = [
    entry(2, 'moisturizing'),
    entry(1, 'cleansing'),
    entry(3, null),
    entry(4, 'moisturizing'),
    entry(5, ''),
  ];
  const groups = groupBySteps(products);
  expect(groups.map(({ step, products }) => [step, ...products.map(({ id }) => id)])).toEqual([
    ['moisturizing', 2, 4],
    ['cleansing', 1],
    [null, 3, 5],
  ]);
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
