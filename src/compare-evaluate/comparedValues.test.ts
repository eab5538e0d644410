import { findBestColumns, readValue, type BestOrder } from './comparedValues';

test.each<[string, unknown[], BestOrder, number[]]>([
  ['all equal', [80, 80], 'desc', []],
  ['a single column', [80], 'desc', []],
  ['a tie of some', [80, 80, 60], 'desc', [0, 1]],
  ['a missing value', [undefined, 5, 9], 'desc', [2]],
  ['nothing at all', [undefined, undefined], 'asc', []],
  ['null as 0', [3, null, 1], 'asc', [1]],
  ['a text that looks like the number', ['80', 80, 20], 'desc', [0]],
  ['an order of its own', ['aa', 'b', 'ccc'], (one, other) => String(other).length - String(one).length, [2]],
])('marks the best columns: %s', (_, values, order, best) => {
  expect([...findBestColumns(values, order)]).toEqual(best);
});

it('reads a value by its path, by a function, or not at all', () => {
  expect(readValue({ score: { overall: 0 } }, 'score.overall')).toBe(0);
  expect(readValue({ score: null }, 'score.overall.value')).toBeUndefined();
  expect(readValue({ score: 2 }, ({ score }) => score * 2)).toBe(4);
});
