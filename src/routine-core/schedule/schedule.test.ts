import type { ProductSchedule } from '@/server-access/endpoints/routines';
import { dateOf, dayOf } from '@/platform/clock/calendarDays';

import { countDueDays, isDue } from './dueDays';
import { isProductNotScheduled } from './isProductNotScheduled';
import { planAhead, planRoutine } from './planRoutine';
import { readSchedule } from './readSchedule';
import { emptyProductSchedule } from '../store/routineProduct';
import { testProduct, type Example } from '../testProduct';

const inTheMorning = ({ schedule, ...fields }: Example) =>
  testProduct({ ...fields, schedule: { am: true, ...schedule } });

/** The ids that are due on each of the days from a date on. */
function dueFrom(date: string, days: number, products: Example[], order: number[] = []) {
  const plan = planRoutine(products.map(inTheMorning), order, { today: '2027-03-01' });
  return Array.from({ length: days }, (_, place) =>
    plan(dateOf(dayOf(date) + place))
      .map(({ id }) => id)
      .join('+'),
  );
}

const everyOther = { freq: 'interval', interval: 2, interval_unit: 'day' } as const;

test.each<[string, Partial<ProductSchedule>, string]>([
  ['daily', { freq: 'daily' }, '1111111111111111'],
  // 1 March 2027 is a Monday.
  ['on week days in either case', { freq: 'week_day', weekDays: ['MON', 'thu', 'x'] }, '1001000100100010'],
  ['every 3 days after 2', { ...everyOther, interval: 3, offset: 2 }, '0010010010010010'],
  [
    'every week, from the third day on',
    { ...everyOther, interval: 1, interval_unit: 'week', offset: 2 },
    '0010000001000000',
  ],
  ['every other week', { ...everyOther, interval_unit: 'week' }, '1000000000000010'],
  ['as needed', { freq: 'need' }, '0000000000000000'],
  ['never without a unit', { ...everyOther, interval_unit: null }, '0000000000000000'],
  ['never without a frequency', { freq: '' }, '0000000000000000'],
])('a schedule asks for its product %s', (_, schedule, expected) => {
  const due = dueFrom('2027-03-01', 16, [{ schedule }]);
  expect(due.map((id) => id || '0').join('')).toBe(expected);
});

test.each<[string, string, Partial<ProductSchedule>, string[]]>([
  ['of each month', '2027-03-01', { interval: 1 }, ['2027-03-01', '2027-04-01', '2027-05-01', '2027-06-01']],
  // In months without a 31st, the product is due on their last day.
  [
    'at the end of the month',
    '2027-01-31',
    { interval: 1 },
    ['2027-01-31', '2027-02-28', '2027-03-31', '2027-04-30'],
  ],
  [
    'of every other month, over the year',
    '2027-12-30',
    { interval: 2 },
    ['2027-12-30', '2028-02-29', '2028-04-30'],
  ],
  ['after three days', '2027-03-30', { interval: 1, offset: 3 }, ['2027-04-02', '2027-05-02', '2027-06-02']],
])('a schedule asks for its product on one day %s', (_, start, schedule, expected) => {
  const monthly = {
    schedule: { ...everyOther, interval_unit: 'month', ...schedule },
    created_at: start,
  } as const;
  const due = dueFrom(start, 5 * 31, [monthly]).flatMap((id, place) =>
    id ? [dateOf(dayOf(start) + place)] : [],
  );
  expect(due.slice(0, expected.length)).toEqual(expected);
  expect(due.length).toBeLessThanOrEqual(6);
});

test.each([
  ['on the date that the user had', { first_day: '2027-03-09' }],
  ['without it on the day that brought the product to the server', {}],
])('a schedule starts %s', (_, { first_day }: { first_day?: string }) => {
  const created_at = first_day ? '2027-03-10T02:30:00.000Z' : '2027-03-09T22:30:00.000Z';
  const product = { schedule: { ...everyOther, first_day }, created_at };
  expect(dueFrom('2027-03-09', 4, [product])).toEqual(['1', '', '1', '']);
});

describe('products that take turns', () => {
  const turns: Partial<ProductSchedule> = {
    freq: 'rotation',
    isRotationProduct: true,
    rotation_products: [1],
  };

  test.each<[string, Partial<ProductSchedule>, Partial<ProductSchedule>, string[]]>([
    ['by two days', { freq: 'daily' }, { interval: 2 }, ['1', '1', '2', '2', '1', '1', '2', '2']],
    [
      'from one week day to the next',
      { freq: 'week_day', weekDays: ['mon', 'thu'] },
      { interval: 1 },
      ['1', '', '', '2', '', '', '', '1'],
    ],
    ['never when the length of a turn is missing', everyOther, {}, ['1', '', '1', '', '1', '', '1', '']],
  ])('%s', (_, schedule, partner, expected) => {
    const pair = [{ schedule }, { id: 2, schedule: { ...turns, ...partner } }];
    expect(dueFrom('2027-03-01', 8, pair, [1])).toEqual(expected);
  });

  it('show the partner at the time and step of the main product, and neither before its start', () => {
    const main: Example = { schedule: { freq: 'daily', am: false, pm: true, step: 'treatment' } };
    const partner = { id: 2, name: 'Serum', schedule: { ...turns, interval: 1, step: 'toning' } };
    const plan = planRoutine([main, partner].map(inTheMorning), [1], {
      today: '2027-03-01',
    });
    expect(plan('2027-03-02')).toMatchObject([
      { id: 2, name: 'Serum', schedule: { am: false, pm: true, step: 'treatment' } },
    ]);
    expect(plan('2027-02-28')).toEqual([]);
  });

  it('leave the main product alone when the partner is gone', () => {
    const main: Example = { schedule: { freq: 'daily', rotation_products: [2] } };
    expect(dueFrom('2027-03-01', 2, [main])).toEqual(['1', '1']);
  });

  it('are apart once the partner has days of its own, whatever the main product still says of it', () => {
    const main: Example = { schedule: { freq: 'daily', rotation_products: [2] } };
    const other: Example = { id: 2, schedule: { freq: 'daily' } };
    expect(dueFrom('2027-03-01', 2, [main, other], [1, 2])).toEqual(['1+2', '1+2']);
  });
});

it('lists products in the order of the routine, those that it does not name first', () => {
  const daily = { freq: 'daily' } as const;
  const products = [1, 2, 3].map((id) => ({ id, schedule: daily }));
  expect(dueFrom('2027-03-01', 1, products, [2, 1])).toEqual(['3+2+1']);
});

it('counts due days without walking over them', () => {
  const start = dayOf('2027-01-31');
  const schedules: Partial<ProductSchedule>[] = [
    { freq: 'week_day', weekDays: ['sun', 'wed'] },
    ...(['day', 'week', 'month'] as const).flatMap((interval_unit) =>
      [1, 3].flatMap((interval) =>
        [0, 2].map((offset) => ({ freq: 'interval' as const, interval, interval_unit, offset })),
      ),
    ),
  ];
  for (const schedule of schedules.map(readSchedule)) {
    let walked = 0;
    for (let day = start; day < start + 500; day++) {
      if (isDue(schedule, start, day)) walked += 1;
      expect([schedule, day - start, countDueDays(schedule, start, day)]).toEqual([
        schedule,
        day - start,
        walked,
      ]);
    }
  }
});

it('names the days ahead, today being 1, whoever has the turn on them', () => {
  const weekly = { ...everyOther, interval: 1, interval_unit: 'week' } as const;
  const turns = { isRotationProduct: true, rotation_products: [1], interval: 2 };
  const products: Example[] = [
    { id: 1, schedule: { freq: 'daily', pm: true } },
    { id: 2, schedule: { ...turns, freq: 'rotation' } },
    { id: 3, schedule: { ...weekly, offset: 11 } },
    { id: 4, schedule: { freq: 'need' } },
  ];
  // Eleven days after the products' first day.
  const clock = { today: '2027-03-12' };
  const ahead = planAhead(products.map(inTheMorning), 10, clock);
  expect([...ahead].map(([id, { days, schedule }]) => [id, schedule.pm, days])).toEqual([
    [2, true, [1, 4, 5, 8, 9]],
    [3, false, [1, 8]],
    [1, true, [2, 3, 6, 7, 10]],
  ]);
});

test.each<[Partial<ProductSchedule> | null, boolean]>([
  [null, true],
  [{}, true],
  [{ freq: 'need' }, false],
  [{ freq: 'week_day', weekDays: [] }, true],
  [{ freq: 'interval', interval: 2 }, true],
  [everyOther, false],
  [{ freq: 'rotation', rotation_products: [4] }, true],
  [{ freq: 'rotation', rotation_products: [4], interval: 1 }, false],
])('%j is unfinished: %s', (schedule, expected) => {
  expect(isProductNotScheduled(schedule && readSchedule(schedule))).toBe(expected);
});

it('reads any stored schedule into a copy of its own', () => {
  expect(readSchedule(null)).toEqual(emptyProductSchedule);
  expect(readSchedule({ freq: 'daily', weekDays: 'mon', offset: null, interval: '2', newer: 1 })).toEqual({
    ...emptyProductSchedule,
    freq: 'daily',
    newer: 1,
  });
  readSchedule({}).tracking_props.wait_time = 5;
  expect(emptyProductSchedule.tracking_props.wait_time).toBe(0);
});
