import '@/language/momentLocale';
import { t } from '@/language/t';

import type { LoggedProduct } from '@/routine-core/logs/routineLog';
import type { FutureScheduleEntry } from '@/routine-core/store/routineProduct';

import { emptyDailyStats } from '@/daily-stats/dailyStats';
import { dotsOf } from './dayDots';
import { isDecided, loggedSections, scheduledSections, type DaySection } from './daySchedule';
import { getDateLabel } from './getDateLabel';

test('a day has a dot for each kind that it holds, and none when all was deleted again', () => {
  const labels = { photos: '', moods: '', skin_ratings: '', products: 'Products', notes: '' };
  const days = {
    '2027-03-01': { ...emptyDailyStats, products: true },
    '2027-03-02': { ...emptyDailyStats, notes: 1, photos: 2, moods: 1, skin_ratings: 3, products: true },
    '2027-03-03': emptyDailyStats,
  };
  const dots = dotsOf(days, labels);
  expect(Object.entries(dots).map(([day, found]) => [day, ...found.map(({ key }) => key)])).toEqual([
    ['2027-03-01', 'products'],
    ['2027-03-02', 'photos', 'moods', 'skin_ratings', 'products', 'notes'],
  ]);
  expect(dots['2027-03-01']![0]!.label).toBe('Products');
});

const outline = (sections: DaySection[]) =>
  sections.map(({ title, steps }) => [
    title,
    ...steps.map(({ step, products }) => [step, ...products.map(({ id }) => id)]),
  ]);

test('the products of a day stand under their half and their step', () => {
  const logged = [
    { id: 1, step: 'cleansing', used: { am: true, pm: false } },
    { id: 2, step: '', used: { am: true } },
    { id: 3, step: 'cleansing', used: { am: false } },
  ] as LoggedProduct[];
  expect(outline(loggedSections(logged))).toEqual([
    ['amList', ['cleansing', 1, 3], ['unknown', 2]],
    ['pmList', ['cleansing', 1]],
    ['unscheduled'],
  ]);
  const scheduled = [
    { id: 1, step: 'toning', am: true, pm: true },
    { id: 2, step: null, am: false, pm: false },
  ] as FutureScheduleEntry[];
  expect(outline(scheduledSections(scheduled))).toEqual([
    ['amList', ['toning', 1]],
    ['pmList', ['toning', 1]],
    ['unscheduled', [undefined, 2]],
  ]);
});

const [morning, evening, both, neither] = [
  { am: true, pm: false },
  { am: false, pm: true },
  { am: true, pm: true },
  { am: false, pm: false },
];
test.each([
  ['a day to come', '2027-03-02', {}, []],
  ['a day gone by', '2027-02-28', {}, [morning, evening, both, neither]],
  ['today before the evening', '2027-03-01', {}, [morning]],
  ['today in the evening', '2027-03-01', { isEvening: true }, [morning, evening, both]],
  ['an early evening routine', '2027-03-01', { hasEveningBegun: true }, [morning, evening, both]],
])('%s: what can be called used or missed', (_, day, change, expected) => {
  const moment = { today: '2027-03-01', isEvening: false, hasEveningBegun: false, ...change };
  expect([morning, evening, both, neither].filter((entry) => isDecided(entry, day, moment))).toEqual(
    expected,
  );
});

test.each([
  [undefined, undefined],
  ['2027-03-29', 'today'],
  ['2027-03-28', 'yesterday'],
  ['2027-03-27', 'Last Sat'],
  ['2027-03-22', 'Last Mon'],
  ['2027-03-21', '03/21/2027'],
])('on 29 March, %s is "%s"', (date, label) => {
  expect(getDateLabel(date, t, '2027-03-29')[0]).toBe(label);
});
