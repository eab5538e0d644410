import { dateOf, dayOf } from '@/platform/clock/calendarDays';
import { dayProductEntry, planRoutine } from '@/routine-core/schedule/planRoutine';
import { testProduct } from '@/routine-core/testProduct';
import type { ProductSchedule } from '@/server-access/endpoints/routines';

import { measure } from './measure';

const today = '2027-03-01';
const schedules: Partial<ProductSchedule>[] = [
  { freq: 'daily' },
  { freq: 'week_day', weekDays: ['mon', 'thu', 'sat'] },
  { freq: 'interval', interval: 3, interval_unit: 'day' },
  { freq: 'interval', interval: 2, interval_unit: 'month' },
];

/** Every third product takes turns with the one before it, and has done so for three years. */
const products = Array.from({ length: 30 }, (_, place) => {
  const id = place + 1;
  const turns: Partial<ProductSchedule> = {
    freq: 'rotation',
    isRotationProduct: true,
    rotation_products: [id - 1],
    interval: 2,
  };
  const schedule = id % 3 === 0 ? turns : schedules[id % 4];
  return testProduct({
    id,
    created_at: '2024-03-01T20:00:00.000Z',
    schedule: { am: true, pm: true, ...schedule },
  });
});
const order = products.map(({ id }) => id);

function planYear() {
  const plan = planRoutine(products, order, { today });
  for (let day = dayOf(today); day < dayOf(today) + 365; day++) {
    const date = dateOf(day);
    plan(date).map((product) => dayProductEntry(product, date));
  }
}

export const bench = async () => [
  { what: 'a routine of 30 products planned for a year', milliseconds: await measure(planYear), atMost: 50 },
];
