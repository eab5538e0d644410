import { createSign, generateKeyPairSync } from 'node:crypto';
import { createServer, type RequestListener } from 'node:http';
import { mkdtempSync, rmSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { openContentStore } from '../content/contentStore';
import { createSession } from '../content/session/session';
import type { ServerRequest } from '../frame/service';
import { createTestClock } from '../frame/testClock';
import { connectRealCloud } from './realCloud';
import { testUser } from './testUser';

/** A server that answers in place of Google. */
async function standIn(answer: RequestListener) {
  const server = createServer(answer);
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  return {
    address: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    close: () => server.close(),
  };
}

const ours = { project: 'ours', bucket: 'ours', now: Date.now, log: () => undefined };
const encode = (value: object | null) => Buffer.from(JSON.stringify(value)).toString('base64url');

const [google, forger] = [0, 1].map(() => generateKeyPairSync('rsa', { modulusLength: 2048 }));
const keys = [{ ...google!.publicKey.export({ format: 'jwk' }), kid: 'a' }];
const now = Math.floor(Date.now() / 1000);
const iss = 'https://securetoken.google.com/ours';
const firebase = { sign_in_provider: 'password' };
const ana = { aud: 'ours', iss, sub: 'ana', iat: now, exp: now + 7200, firebase };

function sign(claims: object, key = google!.privateKey, header: object = { alg: 'RS256', kid: 'a' }) {
  const content = `${encode(header)}.${encode(claims)}`;
  return `${content}.${createSign('RSA-SHA256').update(content).sign(key).toString('base64url')}`;
}

test('a token counts only when Google signed it for this very project, and has not run out', async () => {
  const server = await standIn((_, answer) => answer.end(JSON.stringify({ keys })));
  const cloud = connectRealCloud({ ...ours, keysFrom: server.address });
  const whose = async (token: string) => (await cloud.verify(token))?.uid;

  expect(await whose(sign(ana))).toBe('ana');
  const refused = [
    sign({ ...ana, aud: 'theirs' }),
    sign({ ...ana, iss: 'https://securetoken.google.com/theirs' }),
    sign({ ...ana, exp: now - 1 }),
    sign({ ...ana, sub: '' }),
    sign(ana, forger!.privateKey),
    sign(ana, google!.privateKey, { alg: 'none', kid: 'a' }),
    sign(ana, google!.privateKey, { alg: 'RS256', kid: 'b' }),
    `${encode({ alg: 'none' })}.${encode(ana)}.`,
    `x.${encode(ana)}.x`,
    `${encode(null)}.${encode(null)}.x`,
    'x',
  ];
  expect(await Promise.all(refused.map(whose))).toEqual(refused.map(() => undefined));
  server.close();
});

test('while Google fails, its earlier keys count, and nobody with a newer one is taken for gone', async () => {
  const clock = createTestClock();
  let isDown = false;
  const server = await standIn((_, answer) => {
    answer.statusCode = isDown ? 500 : 200;
    answer.end(JSON.stringify({ keys }));
  });
  const cloud = connectRealCloud({ ...ours, now: clock.now, keysFrom: server.address });
  expect(await cloud.verify(sign(ana))).toBeDefined();
  isDown = true;
  clock.set(clock.now() + 3_700_000);
  expect(await cloud.verify(sign(ana))).toBeDefined();
  const newer = sign(ana, google!.privateKey, { alg: 'RS256', kid: 'new' });
  await expect(cloud.verify(newer)).rejects.toMatchObject({ status: 503 });
  isDown = false;
  clock.set(clock.now() + 20_000);
  expect(await cloud.verify(newer)).toBeUndefined();
  server.close();
});

test("photos are read from the project's own bucket and from nowhere else", async () => {
  const asked: string[] = [];
  const server = await standIn(({ url }, answer) => {
    asked.push(url!);
    answer.statusCode = url!.includes('broken') ? 500 : 200;
    answer.end('photo');
  });
  const { photoAt } = connectRealCloud({ ...ours, filesFrom: server.address });
  for (const path of ['/v0/b/theirs/o/a', '/v0/b/ours/o/../../x', '/x'])
    expect(await photoAt(server.address + path)).toBeUndefined();
  expect(String(await photoAt('https://elsewhere.example/v0/b/ours/o/a%2Fb.png?token=1'))).toBe('photo');
  expect(asked).toEqual(['/v0/b/ours/o/a%2Fb.png?token=1']);
  await expect(photoAt(`${server.address}/v0/b/ours/o/broken`)).rejects.toMatchObject({ status: 503 });
  server.close();
});

test('who has lost the password is out after a day, and can erase nothing either', async () => {
  const dataDir = mkdtempSync(join(tmpdir(), 'velora-sessions-'));
  const clock = createTestClock();
  const context = { dataDir, now: clock.now, log: () => undefined };
  const store = openContentStore(context);
  const cloud = { ...connectRealCloud({ ...ours, now: clock.now }), verify: async () => testUser('ana') };
  const session = createSession(context, store, cloud);
  const request = (method: string, path: string, authorization: string) =>
    ({ method, path, headers: { authorization }, json: async () => ({}) }) as unknown as ServerRequest;
  const { jwt } = (await session.signIn(request('POST', '/api/firebase/auth', 'token x'))) as { jwt: string };
  const viewerOf = (method: string, path: string) =>
    session.viewerOf(request(method, `/api/${path}`, `Bearer ${jwt}`));

  expect(viewerOf('PUT', 'users/me')).toBeGreaterThan(0);
  clock.set(clock.now() + 25 * 3_600_000);
  for (const method of ['GET', 'PUT'])
    expect(() => viewerOf(method, 'users/me')).toThrow('invalid credentials');
  store.close();
  rmSync(dataDir, { recursive: true });
});
