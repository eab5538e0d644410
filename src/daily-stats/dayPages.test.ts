import { openTestApp } from '../../scripts/jest/openTestApp';

const app = openTestApp(async () => ({
  ...(await import('@/platform/cloud/auth')),
  ...(await import('./calendarData')),
  ...(await import('./dailyStatsPages')),
  ...(await import('./dailyStatsWrites')),
  ...(await import('@/daily-tracking/photoDocuments')),
}));

let uid: string;
beforeAll(async () => {
  await app.signInWithEmail('new@velora.example', 'velora-demo');
  uid = app.currentCloudUser()!.uid;
});
afterAll(() => app.signOutOfCloud());

test('days are read page by page, by month and by what was done; a written day shows in the calendar', async () => {
  const done = { used: 1, missed: 0, total: 1 };
  const days = ['2028-01-31', '2028-02-01', '2028-02-29', '2028-03-01'];
  for (const day of days) await app.updateDailyStats(uid, day, { moods: 1 });
  await app.updateDailyStats(uid, '2028-02-29', { am: done, pm: done }, true);

  const first = await app.getDailyStatsPage(uid, { pageSize: 2 });
  expect([Object.keys(first.days), first.hasMore]).toEqual([['2028-03-01', '2028-02-29'], true]);
  const second = await app.getDailyStatsPage(uid, { pageSize: 2, lastVisible: first.lastVisible });
  const third = await app.getDailyStatsPage(uid, { pageSize: 2, lastVisible: second.lastVisible });
  expect([Object.keys(second.days), third]).toEqual([
    ['2028-02-01', '2028-01-31'],
    { days: {}, lastVisible: null, hasMore: false },
  ]);
  expect(Object.keys(await app.getMonthStats(uid, 2028, 2))).toEqual(['2028-02-01', '2028-02-29']);
  const completed = await app.queryDailyStats(uid, { routineCompleted: true });
  expect(Object.keys(completed.days)).toEqual(['2028-02-29']);
  expect(await app.getDailyStatsCount(uid, { startDate: '2028-02-01' })).toBe(3);
  expect(await app.getFirstRegisteredDate(uid)).toBe('2028-01-31');

  const { queryKey } = app.calendarDataQuery(uid);
  app.queryClient.setQueryData(queryKey, { pages: [first, second], pageParams: [null, first.lastVisible] });
  await app.updateDailyStats(uid, '2028-03-02', { notes: 1 });
  await app.updateDailyStats(uid, '2028-02-01', { notes: 1 });
  await app.updateDailyStats(uid, '2027-12-31', { notes: 1 }, true);
  const { pages } = app.queryClient.getQueryData(queryKey)!;
  expect(
    pages.map((page) => Object.entries(page.days).flatMap(([day, { notes }]) => (notes ? day : []))),
  ).toEqual([['2028-03-02'], ['2028-02-01']]);
});

test('a photo is kept on the day on which it was taken, and the last one takes that day along', async () => {
  const photo = (file_name: string) => ({
    file_name,
    created_at: new Date('2028-04-01T12:00:00').toISOString(),
    region: 'eye',
    firebase_name: file_name,
    firebase_uri: 'https://velora.example/eye.png',
  });
  await app.addPhoto(photo('eye.1'), uid);
  await app.addPhoto(photo('eye_2'), uid);
  expect(Object.keys(await app.getPhotos(uid, '2028-04-01')).sort()).toEqual(['eye.1', 'eye_2']);
  await app.deletePhoto(uid, '2028-04-01', 'eye.1');
  expect((await app.getPhotosPage(uid)).days).toMatchObject({ '2028-04-01': { eye_2: { region: 'eye' } } });
  await expect(app.deletePhoto(uid, '2028-04-01', 'eye.1')).rejects.toThrow(
    'Photo eye.1 not found on 2028-04-01',
  );
  await app.deletePhoto(uid, '2028-04-01', 'eye_2');
  expect((await app.getPhotosPage(uid)).days).toEqual({});
});
