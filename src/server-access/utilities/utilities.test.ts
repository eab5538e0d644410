import { QueryClient } from '@tanstack/react-query';

import { arrayAwareInvert, filtered, getKeyByValueArr, sortDictByVal, upsert, upsertId } from './collections';
import { formatDate, formatDateToFull, getDate } from './dates';
import { calculateTotalDuration, getDuration, getDurationStr } from './durations';
import { hashOf } from './hashOf';
import { isWithinLast24Hours } from './isWithinLast24Hours';
import { removeFromInfiniteQuery, updateInfiniteQuery } from './pagedQueries';
import { quality } from './quality';
import { selectRelevantFeaturedBrands } from './selectRelevantFeaturedBrands';
import { capitalizeFirstLetter, formatEAN, makeSlug } from './texts';
import { transformProductCounts } from './transformProductCounts';

test.each([
  [undefined, '0 min 0 sec'],
  [75, '1 min 15 sec'],
  [119.6, '2 min 0 sec'],
  [59.4, '0 min 59 sec'],
])('%s seconds last %s', (seconds, text) => expect(getDuration(seconds)).toBe(text));

test('durations of lessons, whole and summed up', () => {
  expect([getDurationStr('3:05'), getDurationStr('soon')]).toEqual(['3 min 05 sec', '0 min 0 sec']);
  expect(calculateTotalDuration(['1:30', '0:45', 'bad', 'a:b', 7])).toBe('2:15');
  expect(calculateTotalDuration(['12:05'])).toBe('12:05');
  expect(calculateTotalDuration(null)).toBe('0:00');
});

describe('dates', () => {
  afterEach(() => jest.useRealTimers());

  test('a day is the local one, also a moment before and after midnight', () => {
    expect(getDate(new Date(2026, 11, 31, 23, 59, 59))).toBe('31-12-2026');
    expect(getDate(new Date(2027, 0, 1))).toBe('1-1-2027');
    expect(formatDateToFull(new Date(2027, 0, 1))).toBe('January 1, 2027');
    expect(formatDate('2026-03-07T18:30:00.000Z')).toBe('2026-03-07 18:30:00');
  });

  test.each([
    ['2026-03-29T09:10:00Z', { first24h: true, first48h: true, first72h: true, first7d: true }],
    ['2026-03-29T09:00:00Z', { first24h: false, first48h: true, first72h: true, first7d: true }],
    ['2026-03-22T10:00:00Z', { first24h: false, first48h: false, first72h: false, first7d: false }],
    [undefined, { first24h: true, first48h: true, first72h: true, first7d: true }],
    [null, { first24h: false, first48h: false, first72h: false, first7d: false }],
    ['soon', { first24h: false, first48h: false, first72h: false, first7d: false }],
  ])('an account made at %s is this young, whatever the clocks did that night', (created, young) => {
    jest.useFakeTimers({ now: new Date('2026-03-30T10:00:00Z') });
    expect(isWithinLast24Hours(created)).toEqual(young);
  });
});

test('lists take changed records in place of the old ones', () => {
  const rows = [
    { id: -1, name: 'draft' },
    { id: 2, name: 'two' },
  ];
  expect(upsert(rows, { id: -1 }, { id: 7, name: 'stored' })).toBe(rows);
  upsert(rows, { id: 9, name: 'two' }, { id: 9, name: 'nine' });
  upsertId(rows, { id: 2 }, { name: 'second' });
  expect(rows).toEqual([
    { id: 7, name: 'stored' },
    { id: 2, name: 'second' },
    { id: 9, name: 'nine' },
  ]);
});

test('maps are searched, turned round, sorted and narrowed', () => {
  const steps = { am: ['cleanser', 'spf'], pm: ['cleanser', 'serum'] };
  expect(getKeyByValueArr(steps, 'serum')).toBe('pm');
  expect(arrayAwareInvert(steps)).toEqual({ cleanser: ['am', 'pm'], spf: ['am'], serum: ['pm'] });
  expect(sortDictByVal({ low: 1, first: 5, second: 5 })).toEqual([
    ['first', 5],
    ['second', 5],
    ['low', 1],
  ]);
  expect(Object.keys(filtered({ a: 1, b: 2, c: 3 }, ['c', 'a', 'x']))).toEqual(['a', 'c']);
});

test('a record changes on whichever page it stands, and nothing appears where nothing was', () => {
  const client = new QueryClient();
  const page = (...ids: number[]) => ({ data: ids.map((id) => ({ id, text: 'old' })), next: 1 });
  client.setQueryData(['notes'], { pages: [page(1, 2), page(3)], pageParams: [1, 2] });
  updateInfiniteQuery(client, ['notes'], { id: 3, text: 'new' } as { id: number });
  removeFromInfiniteQuery(client, ['notes'], 1);
  removeFromInfiniteQuery(client, ['none'], 1);
  expect(client.getQueryData(['notes'])).toEqual({
    pages: [
      { data: [{ id: 2, text: 'old' }], next: 1 },
      { data: [{ id: 3, text: 'new' }], next: 1 },
    ],
    pageParams: [1, 2],
  });
  expect(client.getQueryData(['none'])).toBeUndefined();
  client.clear();
});

test('texts', () => {
  expect([hashOf(''), hashOf('abc')]).toEqual(['811c9dc5', '1a47e90b']);
  expect(capitalizeFirstLetter('uv filter WITH zinc')).toBe('UV Filter With Zinc');
  expect([formatEAN('4005900123459'), formatEAN('14005900123459')]).toEqual([
    '04005900123459',
    '14005900123459',
  ]);
  expect(makeSlug(' Crème  Riche & Co. — 50ml')).toMatch(/^creme-riche-co-50ml-[0-9a-f]{8}$/);
});

test('counts', () => {
  expect(quality([1, 0, -1, -2, -3])).toEqual([20, 20, 40, 20, 1, 1, 2, 1]);
  expect(quality([])).toEqual([0, 0, 0, 0, 0, 0, 0, 0]);
  expect(transformProductCounts({ compared: 3, reviewed: 2, shelf: 4, favourites: 5 })).toEqual({
    countSavedLists: 2,
    countSavedProducts: 9,
    countCompared: 3,
    countReviews: 2,
    countShelf: 4,
  });
});

test('brands are drawn as often as they weigh, and no more', () => {
  const brands = [
    { brand: 'heavy', weight: 2.9 },
    { brand: 'light', weight: 0.5 },
    { brand: 'one', weight: 1 },
  ];
  const names = selectRelevantFeaturedBrands(brands).map(({ brand }) => brand);
  expect(names.sort()).toEqual(['heavy', 'heavy', 'one']);
  expect(selectRelevantFeaturedBrands(brands, 2)).toHaveLength(2);
  expect(selectRelevantFeaturedBrands(undefined)).toEqual([]);
});
