import { is_am, nextDateCheck } from './dayClock';

const at = (time: string) => new Date(`2027-03-27T${time}`);

test.each([
  ['00:00:00', true],
  ['17:59:59', true],
  ['18:00:00', false],
  ['23:59:59', false],
])('%s: morning half is %s', (time, expected) => {
  expect(is_am(at(time))).toBe(expected);
});

test.each([
  ['12:00:00', 1_800_000],
  ['22:10:00', 300_000],
  ['23:30:00', 60_000],
  ['23:56:00', 10_000],
  ['23:59:30', 1000],
  ['23:59:40', 20_100],
])('at %s the date is looked at again after %d ms', (time, delay) => {
  expect(nextDateCheck(at(time))).toBe(delay);
});
