import type { Translate } from '@/language/t';
import type { DayProductEntry } from '@/routine-core/store/routineProduct';

import { buildTasks, nextOpenIndex, runLength, timeText, waitText } from './playerTasks';

const t = ((key: string) => key) as unknown as Translate;
const product = (id: number, fields: Partial<DayProductEntry> = {}) =>
  ({ id, name: `Gel ${id}`, wait_time: 60_000, used: false, ...fields }) as DayProductEntry;
const idsOf = (products: DayProductEntry[]) => buildTasks(products, t).map(({ id }) => id);

test('a wait follows what is still to be applied, but never the last product', () => {
  expect(idsOf([product(1), product(2, { wait_time: 0 }), product(3)])).toEqual([1, 'waitTime1', 2, 3]);
  expect(idsOf([product(1, { used: true }), product(2), product(3)])).toEqual([1, 2, 'waitTime2', 3]);
  expect(idsOf([])).toEqual([]);
});

test('a wait that is on the screen stays there when another phone marks its product', () => {
  const products = [product(1, { used: true }), product(2, { used: true }), product(3)];
  expect(buildTasks(products, t, 'waitTime2').map(({ id }) => id)).toEqual([1, 2, 'waitTime2', 3]);
});

test('what was used before is passed over, a wait never', () => {
  const tasks = buildTasks([product(1, { used: true }), product(2), product(3, { used: true })], t);
  expect([0, 2, 3].map((from) => nextOpenIndex(tasks, from))).toEqual([1, 2, -1]);
});

test.each([
  [90_000, '1min 30', '1:30'],
  [65_000, '1min 05', '1:05'],
  [120_000, '2min ', '2:00'],
  [45_000, '45s', '45s'],
])('%s milliseconds read as "%s" and "%s"', (milliseconds, wait, shown) => {
  expect(waitText(milliseconds, t)).toBe(`routinePlayer.waitBeforeNextStep: ${wait}`);
  expect(timeText(milliseconds / 1000)).toBe(shown);
});

test('a task without a proper time takes half a minute', () => {
  expect([0, -5, 'soon', undefined, null, '45000'].map(runLength)).toEqual([
    30_000, 30_000, 30_000, 30_000, 30_000, 45_000,
  ]);
});
