import { once } from 'node:events';
import type { StatsFs } from 'node:fs';
import disk from 'node:fs/promises';
import { request } from 'node:http';

import { signInWithEmailAndPassword } from 'firebase/auth';
import { deleteObject, getDownloadURL, list, ref, uploadBytes } from 'firebase/storage';

import { processorTime } from '../../scripts/jest/processorTime';
import { openDatabase } from '../frame/database';
import { readUpload } from './files/readUpload';
import { openTestCloud } from './openTestCloud';

let cloud: Awaited<ReturnType<typeof openTestCloud>>;

beforeEach(async () => {
  cloud = await openTestCloud();
});
afterEach(() => cloud.close());

async function filesOf(name: string) {
  const { auth, files } = cloud.phone();
  await signInWithEmailAndPassword(auth, `${name}@velora.example`, 'velora-demo');
  return files;
}

// Bytes that look like a multipart boundary.
const picture = new Uint8Array([0, 13, 10, 13, 10, 45, 45, 255, 13, 10]);
const png = { contentType: 'image/png' };

test('a picture comes back as it was, also after a restart', async () => {
  const files = await filesOf('demo');
  const photo = ref(files, 'photo_journal/demo-user/2026-01-02/ä b.png');
  await uploadBytes(photo, picture, png);
  const address = await getDownloadURL(photo);
  await cloud.restart();

  // After the restart, the server has another port than the stored address.
  const moved = new URL(address);
  moved.port = new URL(cloud.address()).port;
  const answer = await fetch(moved);
  expect(answer.headers.get('content-type')).toBe('image/png');
  expect(new Uint8Array(await answer.arrayBuffer())).toEqual(picture);
  moved.searchParams.set('token', 'guessed');
  expect((await fetch(moved)).status).toBe(401);
});

test('a folder is listed page by page, while its files are deleted', async () => {
  const files = await filesOf('new');
  for (const name of ['a.png', 'b/1.png', 'b/2.png', 'c.png']) {
    await uploadBytes(ref(files, `scans/new-user/${name}`), picture, png);
  }
  const folder = ref(files, 'scans/new-user');
  const first = await list(folder, { maxResults: 1 });
  expect(first.items.map(({ name }) => name)).toEqual(['a.png']);
  await deleteObject(first.items[0]!);
  const second = await list(folder, { maxResults: 2, pageToken: first.nextPageToken });
  expect([...second.items, ...second.prefixes].map(({ name }) => name)).toEqual(['c.png', 'b']);
  expect(second.nextPageToken).toBeUndefined();
});

test('files belong to the user whose id is in their path', async () => {
  const [own, foreign] = [await filesOf('demo'), await filesOf('new')];
  const path = 'faceScanner/demo-user/x.png';
  await uploadBytes(ref(own, path), picture, png);
  const refused = { code: 'storage/unauthorized' };
  await expect(getDownloadURL(ref(foreign, path))).rejects.toMatchObject(refused);
  await expect(deleteObject(ref(foreign, path))).rejects.toMatchObject(refused);
  await expect(uploadBytes(ref(foreign, path), picture, png)).rejects.toMatchObject(refused);
  await expect(list(ref(foreign, 'faceScanner/demo-user'))).rejects.toMatchObject(refused);
  await expect(getDownloadURL(ref(own, 'faceScanner/demo-user/none.png'))).rejects.toMatchObject({
    code: 'storage/object-not-found',
  });
  for (const place of ['bulk_analysis/x.png', 'elsewhere/demo-user/x.png'])
    await expect(uploadBytes(ref(own, place), picture, png)).rejects.toMatchObject(refused);
});

test('an upload of nobody is refused before it is read, and one of countless parts is read at once', async () => {
  const headers = { 'content-length': 30_000_000, 'content-type': 'multipart/related; boundary=b' };
  const upload = request(`${cloud.address()}/v0/b/velora/o?name=scans/new-user/a.png`, {
    method: 'POST',
    headers,
  });
  upload.on('error', () => undefined).write('--b');
  const [{ statusCode }] = await once(upload, 'response');
  upload.destroy();
  expect(statusCode).toBe(401);

  const countless = Buffer.from('--b\r\n\r\n'.repeat(4_000_000));
  const refuse = () => expect(() => readUpload(countless, headers['content-type'])).toThrow();
  expect(processorTime(refuse)).toBeLessThan(500);
});

test('nobody can keep files without number, nor larger ones than the app sends, nor fill the disk', async () => {
  const files = await filesOf('new');
  const photo = ref(files, 'scans/new-user/a.png');
  await expect(uploadBytes(photo, new Uint8Array(8_500_000), png)).rejects.toThrow();
  await expect(uploadBytes(ref(files, `scans/new-user/${'a'.repeat(250)}`), picture, png)).rejects.toThrow();
  await uploadBytes(photo, picture, png);

  const database = openDatabase(cloud.context, 'cloud', '');
  database.run(
    `WITH RECURSIVE numbers(n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM numbers WHERE n < 19999)
      INSERT INTO files SELECT 'scans/new-user/' || n, 'image/png', 1, '', 0, '' FROM numbers`,
  );
  database.close();
  await expect(uploadBytes(photo, picture, png)).rejects.toMatchObject({ code: 'storage/quota-exceeded' });

  const other = ref(files, 'faceScanner/new-user/a.png');
  const full = jest
    .spyOn(disk, 'statfs')
    .mockResolvedValue({ blocks: 1e8, bavail: 1e5, bsize: 4096 } as StatsFs);
  await expect(uploadBytes(other, picture, png)).rejects.toMatchObject({ code: 'storage/quota-exceeded' });
  full.mockRestore();
  await uploadBytes(other, picture, png);
});
