import { formatDate, formatDateToFull, formatDayAndMonth, formatWeekday, getDate } from './dates';
import { setMomentLocaleFromLanguage } from './momentLocale';
import { capitalizeFirstLetter, formatEAN, makeSlug } from './texts';

test('a day is the local one, also a moment before and after midnight', () => {
  expect(getDate(new Date(2026, 11, 31, 23, 59, 59))).toBe('31-12-2026');
  expect(getDate(new Date(2027, 0, 1))).toBe('1-1-2027');
  expect(formatDateToFull(new Date(2027, 0, 1))).toBe('January 1, 2027');
  expect(formatDate('2026-03-07T18:30:00.000Z')).toBe('2026-03-07 18:30:00');
});

test.each([
  ['es', '1 de enero', 'mié X'],
  ['de', '1. Januar', 'Mi M'],
  ['en', 'January 1', 'Wed W'],
])('days without their year read as %s writes them', async (language, day, wednesday) => {
  await setMomentLocaleFromLanguage(language);
  expect(formatDayAndMonth('2027-01-01')).toBe(day);
  expect(`${formatWeekday(2, 'short')} ${formatWeekday(2, 'narrow')}`).toBe(wednesday);
});

test('texts', () => {
  expect(capitalizeFirstLetter('uv filter WITH zinc')).toBe('UV Filter With Zinc');
  expect([formatEAN('4005900123459'), formatEAN('14005900123459')]).toEqual([
    '04005900123459',
    '14005900123459',
  ]);
  expect(makeSlug(' Crème  Riche & Co. — 50ml')).toMatch(/^creme-riche-co-50ml-[0-9a-f]{8}$/);
});
