import type { ProductSchedule } from '@/server-access/endpoints/routines';

import { readSchedule } from './readSchedule';
import { upcomingDays } from './upcomingDays';

const every = (interval: number, interval_unit: 'day' | 'week' | 'month', offset = 0) =>
  ({ freq: 'interval', interval, interval_unit, offset }) as const;

test.each<[Partial<ProductSchedule>, number[]]>([
  [{ freq: 'week_day', weekDays: ['mon', 'wed'] }, [1, 6, 8, 13]],
  [every(2, 'day', 1), [2, 4, 6, 8, 10, 12, 14]],
  [every(1, 'week'), [1, 8]],
  [every(1, 'month'), [1]],
  [every(1, 'month', 3), []],
  [{ freq: 'need' }, []],
])('on a Wednesday %j names the days %j of the next two weeks', (schedule, days) => {
  const upcoming = upcomingDays(readSchedule(schedule), '2027-03-31');
  expect(upcoming.filter((day) => day <= 14)).toEqual(days);
});
