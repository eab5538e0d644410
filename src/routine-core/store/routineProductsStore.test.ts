import type { StoredRoutineProduct, UserRoutine } from '@/server-access/endpoints/routines';

import { openTestApp } from '../../../scripts/jest/openTestApp';

const app = openTestApp(async () => ({
  ...(await import('@/daily-stats/dailyStats')),
  ...(await import('@/daily-stats/dailyStatsWrites')),
  ...(await import('@/platform/clock/dayClock')),
  ...(await import('@/platform/cloud/auth')),
  ...(await import('../logs/logQueries')),
  ...(await import('./routineProductsStore')),
}));

let uid: string;
let today: string;

const store = () => app.useRoutineProductsStore.getState();

const daily = { freq: 'daily', am: true, pm: true };
const stored = (id: number, fields: object = {}) =>
  ({
    id,
    routine_id: 9,
    product_id: 100 + id,
    product: { id: 100 + id, name: `Gel ${id}` },
    schedule: daily,
    ...fields,
  }) as StoredRoutineProduct;
const routine = (...routine_products: StoredRoutineProduct[]): UserRoutine => ({
  id: 9,
  user_id: 1,
  routineName: 'Mine',
  routine_products,
});

beforeAll(async () => {
  await app.signInWithEmail('new@velora.example', 'velora-demo');
  uid = app.currentCloudUser()!.uid;
  today = app.localDate();
});
beforeEach(() => app.userDetails.setState({ uid, current_routine_id: 9 }));
afterAll(() => app.signOutOfCloud());

it('holds every product that the server names, also one that the catalogue has lost', () => {
  const scan = {
    id: 101,
    name: 'My scan',
    front_photo: 'scan.png',
    output: { product_DB: { sub_group: 'serum' } },
  };
  store().setRoutine(
    routine(
      stored(1),
      stored(2, { product: null, schedule: null }),
      stored(3, { product: null, product_id: null, product_scan: scan, is_scan: true }),
    ),
  );
  expect(store().products).toMatchObject([
    { id: 1, product_id: 101, is_scan: false, name: 'Gel 1' },
    { id: 2, product_id: 102, name: 'No longer in our catalog', schedule: { freq: null, am: false } },
    {
      id: 3,
      product_id: 101,
      is_scan: true,
      scanSaved: true,
      name: 'My scan',
      sub_group: 'serum',
      image_main_link: 'scan.png',
    },
  ]);
  expect(store().routineDetails.unscheduled).toBe(true);
  expect(store().products_for_today.amList.map(({ id }) => id)).toEqual([1, 3]);
  expect([store().is_in_routine(101), store().is_in_routine(102, true)]).toEqual([true, false]);
  expect(store().getRoutineProductIdByProductId('101', true)).toBe(3);
});

it('orders products as they go on the skin until the user sorts them', () => {
  const inStep = (id: number, step: string, sub_step?: string) =>
    stored(id, { schedule: { ...daily, step, sub_step } });
  const added = routine(
    inStep(1, 'treatment'),
    stored(2),
    inStep(3, 'protection'),
    inStep(4, 'cleansing', 'cleanser'),
    inStep(5, 'masks_packs', 'clay_mask'),
    inStep(6, 'cleansing', 'oil_cleanser'),
  );
  const due = () => store().products_for_today.amList.map(({ id }) => id);
  store().setRoutine(added);
  expect([store().product_order, due()]).toEqual([
    [6, 4, 5, 1, 3, 2],
    [6, 4, 5, 1, 3, 2],
  ]);
  store().setRoutine({ ...added, product_order: [1, 2, 3, 4, 5, 6] });
  expect(due()).toEqual([1, 2, 3, 4, 5, 6]);
});

it('keeps the partners of a rotation in step', () => {
  const turns = { ...daily, freq: 'rotation', isRotationProduct: true, rotation_products: [1], interval: 1 };
  store().setRoutine(routine(stored(1), stored(2), stored(3)));
  const partners = () => store().products.map(({ schedule }) => schedule.rotation_products?.[0]);
  const schedule = { ...store().products[1]!.schedule, ...turns, freq: 'rotation' as const };
  store().updateRoutineProduct(2, { schedule });
  expect(partners()).toEqual([2, 1, undefined]);
  store().updateRoutineProduct(2, { schedule: { ...schedule, rotation_products: [3] } });
  expect(partners()).toEqual([undefined, 3, 2]);
  store().removeProduct(2);
  expect(store().products.map(({ id, schedule }) => [id, schedule.freq])).toEqual([
    [1, 'daily'],
    [3, null],
  ]);
  expect(store().product_order).toEqual([1, 3]);
});

it('puts what no longer takes turns where its step belongs, in an order that was made without it', () => {
  const others = ['cleansing', 'treatment', 'protection'].map((step, place) =>
    stored(place + 1, { schedule: { ...daily, step } }),
  );
  const own = { ...daily, step: 'treatment' };
  const turns = { ...own, freq: 'rotation', isRotationProduct: true, rotation_products: [2], interval: 1 };
  const sorted = (schedule: object) => ({
    ...routine(...others, stored(4, { schedule })),
    product_order: [1, 2, 3],
  });
  store().setRoutine(sorted(turns));
  expect(store().product_order).toEqual([1, 2, 3]);
  const { schedule } = store().products.find(({ id }) => id === 4)!;
  const changes = { freq: 'daily', isRotationProduct: false, rotation_products: null } as const;
  store().updateRoutineProduct(4, { schedule: { ...schedule, ...changes } });
  expect(store().product_order).toEqual([1, 2, 4, 3]);
  // The server has the new order by then.
  store().setRoutine(sorted(own));
  expect(store().products_for_today.amList.map(({ id }) => id)).toEqual([1, 2, 4, 3]);
});

it('follows the date wherever it goes, also back', () => {
  const everyOther = { ...daily, freq: 'interval', interval: 2, interval_unit: 'day' };
  store().setRoutine(
    routine(stored(1), stored(2, { schedule: everyOther, createdAt: '2020-03-01T12:00:00Z' })),
  );
  const dueOn = (date: string) => {
    store().refreshProductsForDate(date);
    return store().products_for_today.amList.map(({ id, log_date }) => `${id} ${log_date}`);
  };
  expect(dueOn('2020-03-05')).toEqual(['1 2020-03-05', '2 2020-03-05']);
  expect(dueOn('2020-03-04')).toEqual(['1 2020-03-04']);
});

it('asks nothing of the days before a product came', () => {
  const yesterday = app.localDate(new Date(Date.now() - 86_400_000));
  const since = (first_day: string) => ({ schedule: { ...daily, first_day } });
  store().setRoutine(routine(stored(1, since(today)), stored(2, since(yesterday))));
  const dueOn = (date: string) =>
    store()
      .getProductsForDate(date)
      .pmList.map(({ id }) => id);
  expect([dueOn(today), dueOn(yesterday)]).toEqual([[1, 2], [2]]);
});

it("counts a day's notes without touching its usage, also when the counters at hand are of another day", async () => {
  const pm = { used: 1, missed: 0, total: 1 };
  await app.updateDailyStats(uid, '2027-03-09', { notes: 4, pm }, true);
  await store().init_stats('2027-03-08', uid);
  await store().add_stat('notes', undefined, '2027-03-08');
  await store().add_stat('notes', undefined, '2027-03-09');
  await store().remove_stat('moods', undefined, '2027-03-09');
  expect(store().daily_statistics).toMatchObject({ notes: 1 });
  await app.processBatchedUpdates();
  expect(await app.getDailyStats(uid, '2027-03-08')).toMatchObject({ notes: 1 });
  expect(await app.getDailyStats(uid, '2027-03-09')).toMatchObject({ notes: 5, moods: 0, pm });
});

it('has the counters of today also when a journey leads back to it', async () => {
  await app.updateDailyStats(uid, '2027-03-15', { moods: 2 }, true);
  const useToday = () => app.useDayCounters(app.useRoutineProductsStore(({ _lastCheckedDate: day }) => day!));
  store().refreshProductsForDate('2027-03-15');
  await app.show(useToday);
  for (const day of ['2027-03-16', '2027-03-15']) {
    store().refreshProductsForDate(day);
    await app.until(() => store().statistics_date === day);
  }
  expect(store().daily_statistics).toMatchObject({ moods: 2 });
});
