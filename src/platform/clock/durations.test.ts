import { calculateTotalDuration } from './durations';
import { isWithinLast24Hours } from './isWithinLast24Hours';

test('durations of lessons are summed up', () => {
  expect(calculateTotalDuration(['1:30', '0:45', 'bad', 'a:b', 7])).toBe('2:15');
  expect(calculateTotalDuration(['12:05'])).toBe('12:05');
  expect(calculateTotalDuration(null)).toBe('0:00');
});

afterEach(() => jest.useRealTimers());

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
