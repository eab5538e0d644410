import dayjs from 'dayjs';

import { firstDelivery, type DeliveryTime } from './firstDelivery';

/** A time on a Monday. */
const at = (time: string) => new Date(`2027-03-01T${time}`);

test.each<[string, DeliveryTime, string]>([
  ['09:00', { timeOfDay: '08:30' }, '2027-03-02 08:30'],
  ['09:00', { timeOfDay: '08:30', frequency: 'weekly' }, '2027-03-08 08:30'],
  ['09:00', { timeOfDay: '8:30 PM', frequency: 'daily' }, '2027-03-01 20:30'],
  ['21:00', { timeOfDay: '20:30', dateOffset: { days: 1 } }, '2027-03-02 20:30'],
  ['09:00', { timeOfDay: '12:05 AM' }, '2027-03-02 00:05'],
  ['09:00:10', {}, '2027-03-02 09:00'],
  ['09:00', { onDate: '2027-03-01', timeOfDay: '08:30', frequency: 'daily' }, '2027-03-02 08:30'],
  ['09:00', { onDate: '2027-04-01', timeOfDay: '08:30', dateOffset: { days: 9 } }, '2027-04-01 08:30'],
])('at %s %j comes first at %s', (now, request, expected) => {
  expect(dayjs(firstDelivery(request, at(now))).format('YYYY-MM-DD HH:mm')).toBe(expected);
});

test.each<[DeliveryTime, string]>([
  [{ timeOfDay: '25:00' }, 'Invalid timeOfDay'],
  [{ timeOfDay: '14:00 PM' }, 'Invalid timeOfDay'],
  [{ onDate: '2027-03-05', timeOfDay: '8:30 PM' }, 'Invalid timeOfDay'],
  [{ onDate: '2027-02-30' }, 'Invalid onDate'],
  [{ onDate: '2027-02-01' }, 'in the past'],
])('refuses %j', (request, message) => {
  expect(() => firstDelivery(request, at('09:00'))).toThrow(message);
});
