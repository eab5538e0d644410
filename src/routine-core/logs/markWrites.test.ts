import type { StoredRoutineProduct } from '@/server-access/endpoints/routines';

import { openTestApp } from '../../../scripts/jest/openTestApp';
import { until } from '../../../scripts/jest/until';
import type { DayUsage } from './dayRecord';

const app = openTestApp(async () => ({
  ...(await import('@/daily-stats/dailyStats')),
  ...(await import('@/daily-stats/dailyStatsWrites')),
  ...(await import('@/daily-stats/calculateStreak')),
  ...(await import('@/platform/clock/dayClock')),
  ...(await import('@/platform/cloud/auth')),
  ...(await import('@/server-access/endpoints/dailyLogs')),
  ...(await import('@/platform/cloud/documents')),
  ...(await import('./dayRecord')),
  ...(await import('./logWrites')),
  ...(await import('./markWrites')),
  ...(await import('../store/routineProductsStore')),
  ...(await import('@/server-access/outbox/entries')),
  ...(await import('@/server-access/outbox/sendWaiting')),
}));

let uid: string;
let today: string;

const lists = () => app.useRoutineProductsStore.getState().products_for_today;
const ticked = () =>
  [lists().amList, lists().pmList].map((half) => half.flatMap(({ id, used }) => (used ? id : [])));
const tick = (id: number, half: 'amList' | 'pmList' = 'amList') =>
  app.tickProduct(
    lists()[half].find((entry) => entry.id === id)!,
    half,
  );
const streak = () => app.userDetails.getState().routine_streak;
const user_id = () => app.userDetails.getState().user_strapi_id!;
const logs = async () => (await app.getRoutineLogByDate({ user_id: user_id(), today }, 'today')).data.data;
const isLogRequest = ({ path }: { path: string }) => path.startsWith('/api/log-tracker-routines');

/** Shows a routine as a start of the app does. */
function showRoutine(ids = [1, 2], routine = 9) {
  const stored = ids.map((id) => ({
    id,
    routine_id: routine,
    product_id: 100 + (id % 10),
    product: { id: 100 + (id % 10), name: `Gel ${id % 10}` },
    schedule: { freq: 'daily', am: true, pm: id !== 1 },
  }));
  const routine_products = stored as unknown as StoredRoutineProduct[];
  app.useRoutineProductsStore
    .getState()
    .setRoutine({ id: routine, user_id: user_id(), routineName: 'Mine', routine_products });
}

beforeAll(async () => {
  await app.signInWithEmail('new@velora.example', 'velora-demo');
  uid = app.currentCloudUser()!.uid;
  today = app.localDate();
});
afterAll(() => app.signOutOfCloud());
beforeEach(async () => {
  await app.signIn();
  app.userDetails.setState({ uid, current_routine_id: 9, routine_streak: { today: false, streak: 4 } });
  showRoutine();
  await app.server.forgetRequests();
});

test('ticks travel together when the user pauses, beside those of another phone', async () => {
  tick(1);
  await app.routineLogCreate({ user_id: user_id(), log_date: today, routine_log: { pmList: { 2: true } } });
  tick(2);
  tick(2);
  expect(ticked()).toEqual([[1], []]);
  await app.server.forgetRequests();
  // Another window sends its ticks at the same moment and empties the outbox that both share.
  app.allEntries().forEach(app.dropEntry);
  await until(async () => (await app.server.requests()).some(({ method }) => method === 'PUT'));
  await app.until(() => app.allEntries().length === 0);
  expect(await logs()).toMatchObject([
    {
      routine_log: { amList: { 1: true, 2: false }, pmList: { 2: true } },
      product_log: [{ id: 1 }, { id: 2 }],
    },
  ]);
  expect(ticked()).toEqual([[1], [2]]);
  const sent = (await app.server.requests()).filter(isLogRequest).map(({ method }) => method);
  // The last request is the test's own.
  expect(sent).toEqual(['GET', 'PUT', 'GET', 'GET']);
});

test('what another phone writes while this one writes the log, or counts it, stays and is counted', async () => {
  const database = '/v1/projects/velora-local/databases/(default)/documents';
  /** Has another phone write a log while a request of this one is on its way. */
  async function sendAgainst(path: string, routine_log: object, method = 'POST') {
    await app.server.forgetRequests();
    await app.server.refuse({ path, method, hold: true, times: 1 });
    const sending = app.sendMarks(today);
    const isSent = (one: { method: string; path: string }) =>
      one.method === method && one.path.startsWith(path);
    await until(async () => (await app.server.requests()).some(isSent));
    await app.routineLogUpdate((await logs())[0]!.id, { routine_log });
    await app.server.letGo();
    await sending;
    return written();
  }
  await app.routineLogCreate({ user_id: user_id(), log_date: today, routine_log: { amList: { 2: true } } });
  tick(1);
  const one = { amList: { 2: false }, pmList: { 2: true } };
  expect(await sendAgainst('/api/log-tracker-routines', one, 'PUT')).toMatchObject({
    amList: { 1: true, 2: false },
    pmList: { 2: true },
  });
  expect(ticked()).toEqual([[1], [2]]);
  tick(1);
  const two = { amList: { 1: false, 2: true }, pmList: { 2: true } };
  expect(await sendAgainst(`${database}:commit`, two)).toMatchObject(two);
});

test('all ticks of a day complete it and raise the streak by one, unticking takes that back', async () => {
  for (const [id, half] of [
    [1, 'amList'],
    [2, 'amList'],
    [2, 'pmList'],
  ] as const)
    tick(id, half);
  await app.sendMarks(today);
  await app.processBatchedUpdates();
  expect([(await app.getDailyStats(uid, today)).routine_done, streak()]).toEqual([
    true,
    { today: true, streak: 5 },
  ]);
  tick(1);
  await app.sendMarks(today);
  await app.processBatchedUpdates();
  expect([(await app.getDailyStats(uid, today)).routine_done, streak()]).toEqual([
    false,
    { today: false, streak: 4 },
  ]);
});

const written = async () => {
  await app.sendMarks(today);
  const [log] = await logs();
  const { am, pm, routine_done } = await app.getDailyStats(uid, today);
  expect(app.calculateProductUsage(log!)).toEqual({ am, pm });
  return { ...(log!.routine_log as DayUsage), routine_done };
};

test('what was done stays done, and in the diary, when the routine changes at noon', async () => {
  const change = (ids: number[]) => {
    showRoutine(ids);
    app.followPlan(today, lists());
  };
  change([1, 2]);
  expect(app.allEntries()).toEqual([]);
  tick(1);
  tick(2);
  // The routine changes before the morning's ticks are sent.
  change([2, 3, 4]);
  expect(await written()).toMatchObject({ amList: { 1: true, 2: true }, pmList: { 2: false, 3: false } });
  expect(ticked()).toEqual([[1, 2], []]);

  tick(2, 'pmList');
  tick(3, 'pmList');
  tick(4);
  change([3]);
  expect(await written()).toEqual({
    amList: { 1: true, 2: true, 4: true },
    pmList: { 2: true, 3: true },
    routine_done: true,
  });
  expect((await logs())[0]!.product_log).toMatchObject([{ id: 1 }, { id: 2 }, { id: 3 }, { id: 4 }]);

  // A tick that is taken back opens the morning again for all that is due now, and not for what has left.
  tick(1);
  expect(await written()).toMatchObject({ amList: { 2: true, 3: false, 4: true }, routine_done: false });
  expect(lists().amList.map(({ id }) => id)).toEqual([2, 3, 4]);
});

test('a product that was used counts once, also when another routine asks for it as well', async () => {
  tick(1);
  showRoutine([11, 12], 10);
  app.followPlan(today, lists());
  expect(ticked()).toEqual([[1], []]);
  expect(await written()).toMatchObject({ amList: { 1: true, 12: false }, pmList: { 11: false, 12: false } });
});

test('what another phone has finished shows here, and can be taken back here', async () => {
  tick(1);
  tick(2);
  await written();
  const [log] = await logs();
  const routine_log = { amList: { 1: true, 2: true }, pmList: { 2: true } };
  await app.routineLogUpdate(log!.id, { routine_log });
  const done = { ...app.calculateProductUsage({ routine_log }), routine_done: true };
  await app.writeDocuments([{ path: app.dailyStatsPath(uid, today), merge: done }]);

  app.followRoutineLog(today, (await logs())[0]!);
  expect(ticked()).toEqual([[1, 2], [2]]);
  await app.until(() => streak().today === true);
  tick(2, 'pmList');
  expect(await written()).toMatchObject({ pmList: { 2: false }, routine_done: false });
  expect(streak()).toEqual({ today: false, streak: 4 });
});

test('what the server refuses stays ticked, also after a restart, until it is sent again', async () => {
  await app.server.refuse({ path: '/api/log-tracker-routines', status: 503 });
  tick(1);
  await app.sendMarks(today);
  expect(app.toastStore.getState().toasts[0]?.action?.label).toBe('Try again');
  showRoutine();
  expect(ticked()).toEqual([[1], []]);
  await app.server.allowAll();
  await app.sendWaiting();
  expect(await logs()).toMatchObject([{ routine_log: { amList: { 1: true, 2: false } } }]);
  expect([app.allEntries(), app.toastStore.getState().toasts]).toEqual([[], []]);
});

test('an evening finished after midnight completes its day, also with a product that has left the routine', async () => {
  const yesterday = app.localDate(new Date(Date.now() - 86_400_000));
  await app.routineLogCreate({
    user_id: user_id(),
    log_date: yesterday,
    routine_log: { amList: { 1: true, 2: true }, pmList: { 2: true } },
  });
  app.queryClient.setQueryData(app.routineStreakKey, 4);

  app.keepAsUsed({ ...lists().pmList[0]!, id: 3, log_date: yesterday }, 'pmList');
  expect(ticked()).toEqual([[], []]);
  await app.sendMarks(yesterday);
  await app.processBatchedUpdates();
  expect((await app.getDailyStats(uid, yesterday)).pm).toEqual({ used: 2, missed: 0, total: 2 });
  expect(app.queryClient.getQueryState(app.routineStreakKey)?.isInvalidated).toBe(true);
});

test('an evening finished after midnight is that of its day, also when another routine is followed by now', async () => {
  const log_date = app.localDate(new Date(Date.now() - 2 * 86_400_000));
  const product_log = [1, 2].map((id) => ({ id, product_id: 100 + id, is_scan: false, name: `Gel ${id}` }));
  const routine_log = { amList: { 1: true, 2: false }, pmList: { 2: false } };
  const { data } = await app.routineLogCreate({ user_id: user_id(), log_date, routine_log, product_log });
  app.followRoutineLog(log_date, data.data);
  showRoutine([13, 14], 10);

  const { pmList } = app.useRoutineProductsStore.getState().getProductsForDate(log_date);
  expect(pmList).toMatchObject([{ id: 2, name: 'Gel 2', used: false }]);
  app.keepAsUsed(pmList[0]!, 'pmList');
  await app.sendMarks(log_date);
  expect((await app.readRoutineLog(log_date)).routine_log).toEqual({ ...routine_log, pmList: { 2: true } });
});
