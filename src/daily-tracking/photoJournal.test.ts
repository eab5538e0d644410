import { act } from 'react-test-renderer';

import { openTestApp } from '../../scripts/jest/openTestApp';

const app = openTestApp(async () => ({
  ...(await import('@/platform/cloud/auth')),
  ...(await import('@/platform/cloud/files')),
  ...(await import('@/platform/clock/dayClock')),
  ...(await import('@/routine-core/store/routineProductsStore')),
  ...(await import('./photoDocuments')),
  ...(await import('./photoLogs')),
  ...(await import('./photoQueries')),
  ...(await import('./photoWrites')),
  ...(await import('@/server-access/outbox/entries')),
  ...(await import('@/server-access/outbox/sendWaiting')),
}));
const { settled, until } = app;

const local_uri =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

const useScreen = () => ({
  today: app.useTodayPhotos(app.localDate()),
  all: app.useGetAllPhotosQuery(),
  save: app.useSavePhotoLog(),
  remove: app.useDeletePhoto(app.localDate()),
});
let now: () => ReturnType<typeof useScreen>;
let uid: string;

const shown = () => app.photoLogsOf(now().today.data ?? {});
const regions = () => shown().map(({ region }) => region);
const inHistory = () => now().all.data?.[0]?.photos.map(({ region }) => region) ?? [];
const files = async () => (await app.listFiles(`photo_journal/${uid}/${app.localDate()}`)).files;
const counted = () => app.useRoutineProductsStore.getState().daily_statistics.photos;
const take = (region: 'eye' | 'full_front') => act(async () => now().save.mutate({ local_uri, region }));
const remove = () => act(async () => now().remove.mutate(shown()[0]!));
const toasts = () => app.toastStore.getState().toasts.map(({ title, description }) => description ?? title);

beforeAll(async () => {
  await app.signInWithEmail('new@velora.example', 'velora-demo');
  uid = app.currentCloudUser()!.uid;
});
afterAll(() => app.signOutOfCloud());
beforeEach(async () => {
  await app.signIn();
  app.userDetails.setState({ uid });
  app.useRoutineProductsStore.setState({ statistics_date: app.localDate() });
  now = await app.show(useScreen);
  await settled();
});

test('a photo shows while it is on its way; deleted, it is gone from day, history, count and file store', async () => {
  await app.server.refuse({ path: '/v0/b', method: 'POST', hold: true });
  await take('eye');
  await until(() => regions().length === 1);
  expect([regions(), inHistory(), shown()[0]!.photo_url, counted()]).toEqual([
    ['eye'],
    ['eye'],
    local_uri,
    0,
  ]);
  await app.server.letGo();
  await take('full_front');
  await until(() => counted() === 2);
  await settled();
  expect(shown().map(({ photo_url }) => photo_url.slice(0, 4))).toEqual(['http', 'http']);
  expect(await files()).toHaveLength(2);

  await remove();
  await until(() => counted() === 1);
  await remove();
  await until(() => counted() === 0);
  await settled();
  expect([regions(), inHistory(), await files(), await app.getPhotos(uid)]).toEqual([[], [], [], {}]);
  expect(toasts()).toEqual(['Photo deleted successfully!']);
});

test('a photo that the database refuses leaves nothing behind, and can be saved again', async () => {
  await app.server.refuse({ path: '/v1/projects', method: 'POST', status: 403, times: 1 });
  await take('eye');
  await until(() => toasts().length > 0);
  expect([regions(), inHistory()]).toEqual([[], []]);
  expect(toasts()[0]).toMatch(/^Cannot save photo: /);
  await until(() => app.queryClient.isFetching() === 0);

  await act(async () => app.toastStore.getState().toasts[0]!.action!.onPress());
  await until(() => counted() === 1);
  await settled();
  expect([regions(), (await files()).length]).toEqual([['eye'], 1]);
});

test('a photo that stays in the file store stays in the diary, and the user is told', async () => {
  await app.server.refuse({ path: '/v0/b', method: 'DELETE', status: 403 });
  await remove();
  await until(() => toasts().length > 0);
  await settled();
  expect([regions(), toasts()[0]]).toEqual([['eye'], expect.stringMatching(/^Cannot delete photo/)]);
});

test('a photo that the app was closed upon is sent, or leaves no file that its owner can not find', async () => {
  const kept = (await files()).length;
  const keep = (region: string, address: string) => {
    const photo = { region, created_at: new Date().toISOString() };
    const key = app.photoIdOf(region, photo.created_at);
    app.keepEntry({ kind: 'photos', key, content: { ...photo, photos: [address] }, triedAt: Date.now() });
    return key;
  };
  keep('full_front', local_uri);
  const lost = keep('nose_mouth', 'blob:gone');
  await app.uploadFile(local_uri, `photo_journal/${uid}/${app.localDate()}/${lost}.png`);
  await act(app.sendWaiting);
  await settled();
  expect([regions().sort(), app.allEntries()]).toEqual([['eye', 'full_front'], []]);
  expect(await files()).toHaveLength(kept + 1);
  expect(toasts()).toEqual([expect.stringContaining('take it again')]);
});

test('a photo that was on its way during a journey lies on the day on which it was taken', async () => {
  const day = '2027-03-08';
  const photo = { region: 'eye' as const, created_at: '2027-03-07T12:00:00.000Z', day };
  await act(async () => void (await app.takenPhotos.add({ ...photo, photos: [local_uri] })));
  expect(Object.values(await app.getPhotos(uid, day))).toMatchObject([{ region: 'eye' }]);
});
