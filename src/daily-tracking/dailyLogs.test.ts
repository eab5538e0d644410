import { QueryObserver } from '@tanstack/react-query';
import { act } from 'react-test-renderer';

import { openTestApp } from '../../scripts/jest/openTestApp';

const app = openTestApp(async () => ({
  ...(await import('@/routine-core/logs/logQueries')),
  ...(await import('@/routine-core/store/routineProductsStore')),
  ...(await import('@/server-access/endpoints/dailyLogs')),
  ...(await import('./logQueries')),
  ...(await import('./logWrites')),
  ...(await import('@/server-access/outbox/entries')),
  ...(await import('@/server-access/outbox/sendWaiting')),
}));
const { settled, until } = app;

const day = '2027-03-28';

/** All hooks that the screens of moods use, in one component. */
const useScreen = () => ({
  moods: app.useGetMoodLogToday(day),
  history: app.useMoodScroll(),
  save: app.useManageMoodLog(day),
  remove: app.useDeleteMoodLog(day),
  refused: app.useRefusedLogs('moods'),
});
let now: () => ReturnType<typeof useScreen>;

const shown = () => now().moods.data?.map(({ rating }) => rating);
const mine = () => ({ user_id: app.userDetails.getState().user_strapi_id! });
const onServer = async () =>
  (await app.getMoodLogsByDate({ ...mine(), today: day })).data.data.map(({ rating }) => rating);
const save = (rating: string, id?: number) => act(async () => now().save.mutate({ rating, id }));
const sendWaiting = () => app.sendWaiting().catch(() => undefined);
const counted = () => app.useRoutineProductsStore.getState().daily_statistics.moods;
const refuseMoods = (method: string) =>
  app.server.refuse({ path: '/api/log-mood-ratings', method, status: 500 });

beforeEach(async () => {
  await app.signIn();
  app.useRoutineProductsStore.setState({ statistics_date: day });
  now = await app.show(useScreen);
  await settled();
});

test('what is logged stands first at once, in the day, in the history and in the count', async () => {
  await app.server.refuse({ path: '/api/log-mood-ratings', method: 'POST', hold: true });
  await save('content');
  await save('radiant');
  expect(shown()).toEqual(['radiant', 'content']);
  expect(now().moods.data![0]!.id).toBe(-1);
  await app.server.letGo();
  await settled();
  expect(shown()).toEqual(await onServer());
  expect(now().history.data).toEqual(now().moods.data);
  expect(counted()).toBe(2);

  const [newest] = now().moods.data!;
  await save('stressed', newest!.id);
  await settled();
  expect(await onServer()).toEqual(['stressed', 'content']);
  // Another phone deletes the log first.
  await app.moodLogDelete(newest!.id);
  await act(async () => now().remove.mutate(newest!.id));
  await settled();
  expect([shown(), now().history.data?.length, counted()]).toEqual([['content'], 1, 1]);
});

test('what the server refuses is kept, and arrives once when it is sent again', async () => {
  await refuseMoods('POST');
  await save('content');
  await until(() => now().refused.length === 1);
  expect([shown(), counted()]).toEqual([[], 0]);

  // A log that was stored, although the answer was lost.
  await app.server.allowAll();
  await app.moodLogCreate({ ...mine(), log_date: day, rating: 'content' });
  await act(sendWaiting);
  await settled();
  expect(now().refused).toEqual([]);
  expect([shown(), await onServer(), counted()]).toEqual([['content'], ['content'], 1]);
});

test('the same said twice is two logs, although the first was refused', async () => {
  await refuseMoods('POST');
  await save('content');
  await until(() => now().refused.length === 1);
  await app.server.allowAll();
  await save('content');
  await settled();
  await act(sendWaiting);
  await settled();
  expect([await onServer(), counted()]).toEqual([['content', 'content'], 2]);
});

test('a log that the app was closed upon goes out at the next start, unless it arrives by itself', async () => {
  const said = (rating: string) => ({ kind: 'moods', fields: { log_date: day, rating } }) as const;
  const entry = { kind: 'dailyLogs', key: 'late', triedAt: Date.now(), others: [] };
  app.keepEntry({ ...entry, content: said('content') });
  app.keepEntry({ kind: 'dailyLogs', key: 'unsent', content: said('reflective') });
  const arrival = setTimeout(() => void app.moodLogCreate({ ...mine(), ...said('content').fields }), 300);
  await act(sendWaiting);
  clearTimeout(arrival);
  await settled();
  expect([await onServer(), app.allEntries()]).toEqual([['reflective', 'content'], []]);
  expect([shown(), counted()]).toEqual([await onServer(), 2]);
});

test('a log that was deleted is not brought back by an edit that the server had refused', async () => {
  await save('content');
  await settled();
  const { id } = now().moods.data![0]!;
  await refuseMoods('PUT');
  await save('stressed', id);
  await until(() => now().refused.length === 1);
  await act(async () => now().remove.mutate(id));
  await settled();
  await app.server.allowAll();
  await act(sendWaiting);
  await settled();
  expect([shown(), await onServer(), now().refused]).toEqual([[], [], []]);
});

test('a refused deletion leaves the log where it was', async () => {
  await save('content');
  await settled();
  await refuseMoods('DELETE');
  await act(async () => now().remove.mutate(now().moods.data![0]!.id));
  await settled();
  expect([shown(), counted()]).toEqual([['content'], 1]);
  expect(app.toastStore.getState().toasts).toHaveLength(1);
});

test('a screen that opens as another one closes goes on with its read of the day', async () => {
  await app.server.forgetRequests();
  const open = (query: object) =>
    new QueryObserver(app.queryClient, query as never).subscribe(() => undefined);
  for (const query of [app.routineLogQuery(day), app.dayLogsQuery('notes', day)]) {
    open(query)();
    const close = open(query);
    await settled();
    close();
  }
  expect((await app.server.requests()).map(({ path }) => path)).toEqual([
    '/api/log-tracker-routines',
    '/api/log-routine-notes',
  ]);
});
