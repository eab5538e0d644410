import { openTestApp } from '../../scripts/jest/openTestApp';

const app = openTestApp(async () => ({
  ...(await import('@/platform/cloud/auth')),
  ...(await import('@/daily-stats/dailyStatsWrites')),
  ...(await import('@/daily-stats/calculateStreak')),
}));

let uid: string;
beforeAll(async () => {
  await app.signInWithEmail('new@velora.example', 'velora-demo');
  uid = app.currentCloudUser()!.uid;
});
afterAll(() => app.signOutOfCloud());

test('the streak ends at the first gap, also across pages, and survives a day that is not over', async () => {
  const whole = { used: 2, missed: 0, total: 2 };
  const half = { used: 1, missed: 1, total: 2 };
  expect(await app.calculateStreak(uid, '2028-03-03')).toEqual({ today: false, streak: 0 });

  const done = ['2028-02-25', '2028-02-27', '2028-02-28', '2028-02-29', '2028-03-01', '2028-03-02'];
  for (const day of done) await app.updateDailyStats(uid, day, { am: whole, pm: whole });
  await app.updateDailyStats(uid, '2028-02-26', { am: whole, pm: half }, true);

  const streakOn = (day: string, options?: Parameters<typeof app.calculateStreak>[2]) =>
    app.calculateStreak(uid, day, options);
  expect(await streakOn('2028-03-02')).toEqual({ today: true, streak: 5 });
  expect(await streakOn('2028-03-03')).toEqual({ today: false, streak: 5 });
  expect(await streakOn('2028-03-01', { pageSize: 2 })).toEqual({ today: true, streak: 4 });
  expect(await streakOn('2028-03-04')).toEqual({ today: false, streak: 0 });
  // After midnight the evening's routine can still be finished: until then, the streak isn't broken.
  expect(await streakOn('2028-03-04', { openDay: '2028-03-03' })).toEqual({ today: false, streak: 5 });
  expect(await streakOn('2028-03-02', { pageSize: 2 })).toEqual({ today: true, streak: 5 });
  expect(await streakOn('2028-03-02', { pageSize: 2, pageLimit: 2 })).toEqual({ today: true, streak: 4 });

  // The known start of a streak saves reading its days again, unless it was wrong or a day has changed since.
  const knownStart = '2028-02-28';
  const counted = await streakOn('2028-03-02', { pageSize: 1, pageLimit: 1, knownStart });
  expect(counted).toEqual({ today: true, streak: 5 });
  expect(await streakOn('2028-03-02', { knownStart: '2028-02-25' })).toEqual({ today: true, streak: 5 });
});
