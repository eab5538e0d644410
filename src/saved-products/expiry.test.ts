import type { SavedProduct } from '@/server-access/endpoints/savedProducts';

import { determineExpiration, enteredDate, readMonths, refusalOf, shelfOrder, storedDate } from './expiry';
import { daysBetween, reminderChoices, reminderTime } from './expiryReminder';

const now = new Date(2027, 2, 10, 12);
const at = (month: number, day: number, hour = 0) => new Date(2027, month - 1, day, hour).toISOString();

test.each<[string, Parameters<typeof determineExpiration>[0], number | null]>([
  [
    'opening with months holds over the printed date',
    { opening: at(3, 1), pao: 1, expiration: at(12, 1) },
    22,
  ],
  ['no months are none', { opening: at(3, 1), pao: 0, expiration: at(3, 20, 12) }, 10],
  ['opening alone tells nothing', { opening: at(3, 1), pao: null, expiration: null }, null],
  ['a day that the month lacks', { opening: '2027-01-31', pao: 2 }, 21],
  ['tomorrow, a date alone', { expiration: '2027-03-11' }, 1],
  ['later today', { expiration: at(3, 10, 20) }, 0],
  ['this morning', { expiration: at(3, 10, 2) }, 0],
  ['yesterday evening', { expiration: at(3, 9, 20) }, -1],
  ['across the change to summer time', { expiration: at(4, 10, 12) }, 31],
  ['unreadable', { opening: 'soon', pao: 3 }, null],
])('days to expiry: %s', (_, dates, days) => {
  expect(determineExpiration(dates, now)).toBe(days);
});

test('the shelf begins with what expired longest ago and ends with what has no date', () => {
  const products = [null, at(3, 20, 12), at(3, 7, 12), null, at(3, 12, 12), at(3, 20, 12)].map(
    (expiration, id): SavedProduct => ({ id, expiration }),
  );
  expect(shelfOrder(products, now).map(({ id, daysToExpire }) => [id, daysToExpire])).toEqual([
    [2, -3],
    [4, 2],
    [1, 10],
    [5, 10],
    [0, null],
    [3, null],
  ]);
});

test('a date that was entered is the same in every zone', () => {
  expect(enteredDate(storedDate('2027-02-28'))).toBe('2027-02-28');
  expect(enteredDate(at(2, 28, 1))).toBe('2027-02-28');
  expect(enteredDate('2027-02-28')).toBe('2027-02-28');
});

test('an opening in the future and an expiry in the past are refused, today never', () => {
  expect(refusalOf('opening', '2027-03-11', now)).toBe('expirationFuture');
  expect(refusalOf('opening', '2027-03-10', now)).toBeUndefined();
  expect(refusalOf('expiration', '2027-03-09', now)).toBe('expirationExpired');
  expect(refusalOf('expiration', '2027-03-10', now)).toBeUndefined();
});

test.each([
  ['12', 12],
  ['06', 6],
  ['1.5', 1],
  ['', 0],
  ['M12', null],
  ['-3', undefined],
])('months after opening, typed as "%s", are %s', (text, months) => {
  expect(readMonths(text)).toBe(months);
});

test('reminders come in the evening, and only before the day itself', () => {
  expect([31, 30, 8, 1, 0].map(reminderChoices)).toEqual([
    [30, 14, 7, 1, 0],
    [14, 7, 1, 0],
    [7, 1, 0],
    [0],
    [0],
  ]);
  const time = reminderTime(20, 7, now);
  expect(new Date(time)).toEqual(new Date(2027, 2, 23, 20));
  expect(daysBetween(time, 20, now)).toBe(7);
});
