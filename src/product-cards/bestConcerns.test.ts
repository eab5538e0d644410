import { bestConcerns } from './bestConcerns';

test.each([
  [{ a: 0.95, b: 0.9, c: 0.5, d: 0.85, e: 0.82 }, 'a b d e'],
  [{ a: 0.9, b: 0.89, c: 0.88, d: 0.87, e: 0.86 }, 'a b c d'],
  [{ a: 0.79, b: 0.2 }, ''],
  [
    [
      ['a', 0.81],
      ['b', 0.5],
      ['c', 0.95],
      ['d', 0.1],
      ['e', 1],
    ] as const,
    'a c',
  ],
  [undefined, ''],
])('the best of %j are "%s"', (scores, expected) => {
  expect(
    bestConcerns(scores)
      .map(([concern]) => concern)
      .join(' '),
  ).toBe(expected);
});
