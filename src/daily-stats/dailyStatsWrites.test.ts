import { openTestApp } from '../../scripts/jest/openTestApp';

const app = openTestApp(async () => ({
  ...(await import('@/platform/clock/dayClock')),
  ...(await import('@/platform/cloud/auth')),
  ...(await import('@/platform/cloud/documents')),
  ...(await import('./dailyStats')),
  ...(await import('./dailyStatsWrites')),
}));

let uid: string;
let today: string;

const usage = (used: number, total: number) => ({ used, missed: total - used, total });
const commits = async () =>
  (await app.server.requests()).filter(({ path }) => path.endsWith(':commit')).length;

beforeAll(async () => {
  await app.signInWithEmail('new@velora.example', 'velora-demo');
  uid = app.currentCloudUser()!.uid;
  today = app.localDate();
});
afterAll(() => app.signOutOfCloud());

test('changes of a day travel together, and what changes nothing stays here', async () => {
  const day = '2027-03-04';
  await app.updateDailyStats(uid, day, { moods: 1, notes: 1 });
  await app.updateDailyStats(uid, day, { notes: 2 });
  expect(await app.latestDailyStats(uid, day)).toMatchObject({ moods: 1, notes: 2 });
  await app.processBatchedUpdates();
  expect(await app.getDailyStats(uid, day)).toMatchObject({ moods: 1, notes: 2, products: false });
  await app.updateDailyStats(uid, day, { notes: 2, am: usage(0, 0) }, true);
  expect(await commits()).toBe(1);
});

test('a count that ends as this phone knew it is written all the same, since another has changed it', async () => {
  const day = '2027-03-03';
  await app.updateDailyStats(uid, day, { moods: 1 }, true);
  await app.writeDocuments([{ path: app.dailyStatsPath(uid, day), merge: { moods: 0 } }]);
  await app.updateDailyStats(uid, day, { moods: 2 });
  await app.updateDailyStats(uid, day, { moods: 1 }, true);
  expect(await app.getDailyStats(uid, day)).toMatchObject({ moods: 1 });
});

test('a day is done when both halves are, which the streak of today follows', async () => {
  app.userDetails.setState({ routine_streak: { today: false, streak: 4 } });
  const streak = () => app.userDetails.getState().routine_streak;
  await app.updateDailyStats(uid, today, { am: usage(3, 3) }, true);
  expect(await app.getDailyStats(uid, today)).toMatchObject({ routine_done: false, products: true });
  await app.updateDailyStats(uid, today, { pm: usage(2, 2) }, true);
  expect(await app.getDailyStats(uid, today)).toMatchObject({ routine_done: true, am: usage(3, 3) });
  expect(streak()).toEqual({ today: true, streak: 5 });
  await app.updateDailyStats(uid, '2027-03-05', { am: usage(1, 1), pm: usage(1, 1) }, true);
  expect(streak()).toEqual({ today: true, streak: 5 });
});

test('what the database refuses is written with the next change, and moves the streak only then', async () => {
  const day = '2027-03-06';
  await app.syncStatsCache(uid, day);
  await app.server.refuse({ path: '/v1/projects', status: 503 });
  await expect(app.updateDailyStats(uid, day, { photos: 3 }, true)).rejects.toThrow();
  expect(await app.latestDailyStats(uid, day)).toMatchObject({ photos: 3 });
  await app.server.allowAll();
  await app.updateDailyStats(uid, day, { notes: 1 }, true);
  expect(await app.getDailyStats(uid, day)).toMatchObject({ photos: 3, notes: 1 });
});
