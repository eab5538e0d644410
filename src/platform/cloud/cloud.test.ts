import { openTestServer } from '../../../local-server/openTestServer';

const load = async () => ({
  ...(await import('./auth')),
  ...(await import('./deleteCloudUser')),
  ...(await import('./documents')),
  ...(await import('./files')),
});

let server: Awaited<ReturnType<typeof openTestServer>>;
let cloud: Awaited<ReturnType<typeof load>>;
const days = 'routine_journal/new-user/daily_stats';

beforeAll(async () => {
  server = await openTestServer();
  process.env.EXPO_PUBLIC_SERVER_URL = server.url;
  cloud = await load();
  await cloud.signInWithEmail('new@velora.example', 'velora-demo');
});
afterAll(async () => {
  await cloud.signOutOfCloud();
  await server.close();
});

test('documents are merged field by field, and all writes of a batch take effect or none', async () => {
  const path = `${days}/2026-03-01`;
  await cloud.writeDocuments([
    { path, merge: { moods: 1, am: { used: 1, total: 2 }, 'photo-1.png': { region: 'nose' } } },
  ]);
  await cloud.writeDocuments([
    { path, merge: { notes: 2 } },
    { path, removeField: 'photo-1.png' },
  ]);
  expect(await cloud.readDocument(path)).toEqual({ moods: 1, notes: 2, am: { used: 1, total: 2 } });

  const missing = { path: `${days}/2026-03-09`, removeField: 'x' };
  await expect(cloud.writeDocuments([{ path, merge: { notes: 3 } }, missing])).rejects.toThrow();
  expect((await cloud.readDocument(path))?.notes).toBe(2);
  await cloud.writeDocuments([{ path, remove: true }]);
  expect(await cloud.readDocument(path)).toBeUndefined();
});

test('days are listed by date, in pages, filtered and counted', async () => {
  const dates = ['2026-02-28', '2026-03-01', '2026-03-02', '2026-03-31', '2026-04-01'];
  await cloud.writeDocuments(
    dates.map((day, index) => ({ path: `${days}/${day}`, merge: { routine_done: index % 2 === 0 } })),
  );
  const march = { from: '2026-03-01', to: '2026-03-31' };
  const idsOf = async (query: Parameters<typeof cloud.listDocuments>[1]) =>
    (await cloud.listDocuments(days, query)).map(({ id }) => id);

  expect(await idsOf({ ...march, order: 'desc' })).toEqual(['2026-03-31', '2026-03-02', '2026-03-01']);
  expect(await idsOf({ order: 'desc', limit: 2, after: '2026-03-31' })).toEqual(['2026-03-02', '2026-03-01']);
  expect(await idsOf({ equals: { routine_done: true }, order: 'desc' })).toEqual([
    '2026-04-01',
    '2026-03-02',
    '2026-02-28',
  ]);
  expect(await cloud.countDocuments(days, march)).toBe(3);
});

test('pictures are uploaded, listed and deleted, in the own folder alone', async () => {
  const picture =
    'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';
  const path = 'scans/new-user/one.png';
  const address = await cloud.uploadFile(picture, path);
  expect((await fetch(address)).headers.get('content-type')).toBe('image/png');
  expect(await cloud.downloadAddress(path)).toBe(address);
  expect(await cloud.listFiles('scans/new-user')).toMatchObject({ files: [path], folders: [] });
  await cloud.deleteFile(path);
  await expect(cloud.downloadAddress(path)).rejects.toThrow();
  await expect(cloud.uploadFile(picture, 'scans/demo-user/one.png')).rejects.toThrow();
});

test('a deleted account takes its diary and its photos with it, at the second try if need be', async () => {
  const picture = 'data:image/png;base64,iVBORw0KGgo=';
  const photos = [
    'photo_journal/new-user/2026-03-01/a.png',
    'faceScanner/new-user/b.png',
    'scans/new-user/c.png',
    'photo_logs/new-user/d.png',
  ];
  const addresses = await Promise.all(photos.map((path) => cloud.uploadFile(picture, path)));
  const diary = [
    'routine_journal/new-user',
    `${days}/2026-03-01`,
    'routine_journal/new-user/photos/2026-03-01',
  ];
  await cloud.writeDocuments(diary.map((path) => ({ path, merge: { moods: 1 } })));
  const stillThere = async () => {
    const answers = await Promise.all(addresses.map((address) => fetch(address)));
    return answers.filter(({ ok }) => ok).length;
  };

  server.setClock(Date.now() + 10 * 60_000);
  await expect(cloud.deleteCloudUser()).rejects.toMatchObject({ code: 'auth/requires-recent-login' });
  expect(await stillThere()).toBe(4);

  await cloud.signInWithEmail('new@velora.example', 'velora-demo');
  await server.refuse({ path: '/v1/projects', status: 503 });
  await expect(cloud.deleteCloudUser()).rejects.toMatchObject({ code: cloud.halfDeleted });
  await server.allowAll();
  await cloud.deleteCloudUser();
  expect(await stillThere()).toBe(0);
  expect(server.countDocuments('new-user')).toBe(0);
  await expect(cloud.signInWithEmail('new@velora.example', 'velora-demo')).rejects.toMatchObject({
    code: 'auth/user-not-found',
  });
});
