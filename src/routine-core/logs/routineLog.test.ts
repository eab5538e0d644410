import type { RoutineLog } from '@/server-access/endpoints/dailyLogs';

import { planOf, withNewMarks } from './dayRecord';
import { processRoutinePreviewData, reconstructProductDataFromLog } from './routineLog';
import type { DayLists, DayProductEntry } from '../store/routineProduct';

const entry = (id: number, used?: boolean): DayProductEntry => ({
  id,
  product_id: 100 + id,
  is_scan: false,
  name: `Gel ${id}`,
  used,
  am: true,
  pm: true,
  step: 'toning',
  sub_step: 'toner',
  specialIngredientsData: {},
  log_date: '2027-03-01',
});
const lists: DayLists = { amList: [entry(1, true), entry(2)], pmList: [entry(1, false)] };
const log = (log_date: string, fields: Partial<RoutineLog>) => ({ id: 1, user_id: 1, log_date, ...fields });

it('brings a day back as it was logged, each product in the halves in which it was due', () => {
  const saved = withNewMarks({}, planOf(lists));
  const days = reconstructProductDataFromLog([log('2027-03-01', {}), log('2027-03-01', saved), null]);
  const products = days && days['2027-03-01'];
  expect(products).toMatchObject([
    { id: 1, name: 'Gel 1', used: { am: true, pm: false } },
    { id: 2, name: 'Gel 2', used: { am: false } },
  ]);
  const [morning, evening] = processRoutinePreviewData(products || [], '2027-03-01');
  expect(morning!.data.map(({ id, used }) => [id, used])).toEqual([
    [1, true],
    [2, false],
  ]);
  expect(evening!.data).toMatchObject([{ id: 1, am: false, pm: true, step: 'toning', used: false }]);
});

it('lists each half of a day in the order in which it was applied', () => {
  const half = (...ids: number[]) => ids.map((id) => entry(id));
  const { product_log } = planOf({ amList: half(2, 5, 6), pmList: half(1, 2, 3, 4, 5, 7) });
  expect(product_log.map(({ id }) => id)).toEqual([1, 2, 3, 4, 5, 6, 7]);
});

it('reads what the first versions wrote, and nothing from what it does not know', () => {
  const old = {
    routine_log: { am: { 7: true } },
    product_log: { am: [{ product_id: 7, productName: 'Old gel' }, null], pm: [{ product_id: 7 }] },
  };
  expect(
    reconstructProductDataFromLog([log('2021-03-01', old), log('2021-03-02', { product_log: 'x' })]),
  ).toMatchObject({
    '2021-03-01': [
      { id: 7, name: 'Old gel', used: { am: true } },
      { id: 7, used: { pm: undefined } },
    ],
    '2021-03-02': [],
  });
  expect(reconstructProductDataFromLog({} as never)).toBe(false);
});
