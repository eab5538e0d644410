import { once } from 'node:events';
import { readdirSync } from 'node:fs';
import { request } from 'node:http';
import { join } from 'node:path';

import { createSignedTokens } from '../../frame/signedTokens';
import { openTestContent } from '../openTestContent';

let server: Awaited<ReturnType<typeof openTestContent>>;
beforeEach(async () => {
  server = await openTestContent({
    'user-tags': [
      { id: 1, tag: 'follow_oak' },
      { id: 2, tag: 'follow_elm' },
    ],
  });
});
afterEach(() => server.close());

test('the first exchange makes the account and its profile, every later one finds them', async () => {
  const ana = await server.signIn('ana');
  expect(ana.session).toMatchObject({
    firstTime: true,
    share_code: expect.stringMatching(/^\w{8}$/),
    userData: { log_onboarding: null, user_tags: [], user_details: { uid: 'ana', language: 'en' } },
  });
  const { userData } = ana.session;
  expect(userData?.user_details?.createdAt).toBe(userData?.createdAt);

  // The answer may have been lost on the way: the account is new until somebody uses it.
  expect((await server.signIn('ana')).session.firstTime).toBe(true);

  await ana.put(`user-datas/${userData?.user_details?.id}`, {
    data: { skinType: 'oily', isoCountryCode: 'ES' },
  });
  await ana.post('log-onboardings', { data: { onboarding_progress: { home: false } } });
  await ana.post('log-onboardings', { data: { onboarding_progress: { home: '2026-01-01' } } });
  await ana.put('users/me/', { user_tags: [2, 1], uid: 'bob', email: 'bob@velora.example' });
  const again = await server.signIn('ana');
  expect(again.session).toMatchObject({
    firstTime: false,
    userId: ana.id,
    userData: {
      isoCountryCode: 'ES',
      user_details: { skinType: 'oily', country_code: 'ES', is_in_european_union: true },
      log_onboarding: { onboarding_progress: { home: '2026-01-01' } },
      user_tags: [{ tag: 'follow_elm' }, { tag: 'follow_oak' }],
    },
  });
  expect((await ana.get('log-onboardings')).body.meta.total).toBe(1);

  const linked = await ana.post('firebase/emergencyLinking', {
    data: { uid: 'bob', gender: 'female', user_id: 7 },
  });
  expect(linked.body).toMatchObject({
    id: userData?.user_details?.id,
    uid: 'ana',
    user_strapi_id: ana.id,
    gender: 'female',
  });
});

test('an expired token is refused until the exchange gives a new one', async () => {
  const ana = await server.signIn('ana');
  server.passTime(31 * 24 * 3600 * 1000);
  expect((await ana.get('users/me')).status).toBe(401);
  expect((await (await server.signIn('ana')).get('users/me')).status).toBe(200);
});

test('a token opens no other account that has got its id since, from a restored backup', async () => {
  const ana = await server.signIn('ana');
  const tokens = createSignedTokens(
    { dataDir: server.dataDir, now: Date.now, log: () => undefined },
    'session-token.key',
  );
  const read = async (uid: string) =>
    (await server.ask('GET', '/api/users/me', `Bearer ${tokens.sign({ id: ana.id, uid }, 60)}`)).status;
  expect(await read('ana')).toBe(200);
  expect(await read('bob')).toBe(401);
});

test('without a valid ID token there is no exchange, and without any token still a ping and an installation log', async () => {
  const forged = await server.ask('POST', '/api/firebase/auth', 'token a.b.c', { data: { uid: 'ana' } });
  expect(forged).toMatchObject({ status: 401, body: { error: { message: 'The ID token is not valid' } } });
  expect((await server.ask('HEAD', '/api/ping')).status).toBe(200);
  const log = await server.ask('POST', '/api/log-app-opens', '', {
    data: { installationId: 'x', os: 'android' },
  });
  expect(log.status).toBe(200);
  const long = { data: { locales: Array(20).fill('x'.repeat(1000)) } };
  expect((await server.ask('POST', '/api/log-app-opens', '', long)).status).toBe(413);
});

test('a deleted account leaves nothing behind and can begin anew', async () => {
  const [ana, bob] = [await server.signIn('ana'), await server.signIn('bob')];
  for (const user of [ana, bob]) await user.post('log-routine-notes', { data: { note: 'mine' } });
  const deletion = ana.put('users/me/', { accountDeleted: true });
  // Deleting a large account doesn't hold up the requests of others.
  expect(await Promise.race([deletion.then(() => 'ana'), bob.get('users/me').then(() => 'bob')])).toBe('bob');
  expect((await deletion).status).toBe(200);

  expect((await ana.get('users/me')).status).toBe(401);
  expect((await bob.get('log-routine-notes')).body.meta.total).toBe(1);
  const anew = await server.signIn('ana');
  expect(anew.session.firstTime).toBe(true);
  expect(anew.id).not.toBe(ana.id);
  expect((await anew.get('log-routine-notes')).body.data).toEqual([]);
});

test('a picture that arrives after its account was deleted leaves nothing behind', async () => {
  const ana = await server.signIn('ana');
  const head = '--b\r\ncontent-disposition: form-data; name="files"; filename="a.jpg"\r\n\r\n';
  const upload = request(`${server.url}/api/upload`, {
    method: 'POST',
    headers: { authorization: ana.token, 'content-type': 'multipart/form-data; boundary=b' },
  });
  const answered = once(upload, 'response');
  upload.write(Buffer.concat([Buffer.from(head), Buffer.from('ffd8ff', 'hex')]));
  // The server has read the headers, and is waiting for the rest of the body.
  await ana.get('users/me');
  await ana.put('users/me/', { accountDeleted: true });
  upload.end('\r\n--b--');
  const [{ statusCode }] = await answered;
  expect(statusCode).toBe(401);
  expect(readdirSync(join(server.dataDir, 'uploads'))).toEqual([]);
});
