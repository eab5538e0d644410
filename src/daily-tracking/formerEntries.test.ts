import { storage } from '@/platform/storage/storage';

import { openTestApp } from '../../scripts/jest/openTestApp';

const day = '2027-03-28';

// As the device keeps them before any of the new code has run.
const former = {
  unsentLogs: [
    { key: 'new', kind: 'moods', fields: { log_date: day, rating: 'content' } },
    {
      key: 'refused',
      kind: 'notes',
      fields: { log_date: day, note: 'Slept well' },
      sentAfter: 0,
      isRefused: true,
    },
  ],
  unsentMarks: {
    [day]: {
      marks: { amList: { 1: true }, pmList: {} },
      due: { amList: { 1: true, 2: false }, pmList: {} },
      product_log: [{ id: 1 }, { id: 2 }],
    },
  },
};

const app = openTestApp(async () => {
  for (const [key, entries] of Object.entries(former)) storage.set(key, JSON.stringify(entries));
  return {
    ...(await import('@/server-access/endpoints/dailyLogs')),
    ...(await import('@/server-access/outbox/entries')),
    ...(await import('@/server-access/outbox/sendWaiting')),
    ...(await import('@/routine-core/startUp')),
    ...(await import('./startUp')),
  };
});

test('what an earlier version of the app has left on the device is sent', async () => {
  await app.signIn();
  for (const { outgoing } of [app.trackingStartUp, app.routineStartUp]) app.declareOutgoing(outgoing!);
  await app.sendWaiting();
  const mine = { user_id: app.userDetails.getState().user_strapi_id, today: day };
  const reads = [app.getMoodLogsByDate, app.getNotesByDate, app.getRoutineLogByDate];
  const logs = await Promise.all(reads.map(async (read) => (await read(mine, 'today')).data.data));
  expect(logs).toMatchObject([
    [{ rating: 'content' }],
    [{ note: 'Slept well' }],
    [{ routine_log: { amList: { 1: true, 2: false } } }],
  ]);
  expect([app.allEntries(), Object.keys(former).filter(storage.contains)]).toEqual([[], []]);
});
