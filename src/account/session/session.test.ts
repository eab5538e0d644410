import { storage } from '@/platform/storage/storage';

import { openTestServer } from '../../../local-server/openTestServer';
import { until } from '../../../scripts/jest/until';

const load = async () => ({
  ...(await import('@/platform/cloud/auth')),
  ...(await import('@/server-access/accountScope')),
  ...(await import('@/server-access/endpoints/account')),
  ...(await import('@/server-access/queryClient')),
  ...(await import('@/server-access/sessionRenewal')),
  ...(await import('@/tours/useWalkthrough')),
  ...(await import('@/language/i18n')),
  ...(await import('../userDetails')),
  ...(await import('./emailAccount')),
  ...(await import('./exchangeSession')),
  ...(await import('./followAccount')),
  ...(await import('./logout')),
  ...(await import('./reauthenticate')),
});

let server: Awaited<ReturnType<typeof openTestServer>>;
let app: Awaited<ReturnType<typeof load>>;

const password = 'velora-demo';
const record = () => app.userDetails.getState();

/** Signs in as the screens and the root routes do, and waits for what follows in the background. */
async function enter(email: string) {
  expect(await app.loginWithEmail(email, password)).toBeUndefined();
  const user = app.currentCloudUser()!;
  const answer = await app.exchangeSession(user, 'en');
  await server.requestsAnswered();
  return { user, session: answer!.data! };
}

beforeAll(async () => {
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  server = await openTestServer();
  process.env.EXPO_PUBLIC_SERVER_URL = server.url;
  app = await load();
  app.watchCloudUser(app.followAccount);
  app.renewSessionWith(app.reauthenticate);
});
afterAll(() => server.close());
afterEach(async () => {
  await server.allowAll();
  await app.logout();
});

test('signing in fills the record and gives every later request the user', async () => {
  const { session } = await enter('demo@velora.example');
  expect(storage.getString('jwt')).toBe(session.jwt);
  expect(record()).toMatchObject({ uid: 'demo-user', user_strapi_id: session.userId, skinType: 'oily' });
  expect(JSON.parse(storage.getString('firebase_metadata') ?? '').lastSignInTime).toMatch(/^\d{4}-.*Z$/);
  expect((await app.getAppShares()).data).toMatchObject({ id: session.userId });
});

test.each([
  ['a wrong password', 'demo@velora.example', 'not-it', 'registration.errors.wrongPass'],
  ['an unknown address', 'nobody@velora.example', password, 'registration.errors.noUser'],
  ['a malformed address', 'nobody', password, 'registration.emailValid'],
])('%s is told in the words of the app', async (_, email, secret, error) => {
  expect(await app.loginWithEmail(email, secret)).toEqual({ error });
});

test('after a logout the mail for a new password still speaks the language of the interface', async () => {
  app.setLanguage('es');
  await enter('demo@velora.example');
  await app.logout();
  expect(await app.passwordReset('demo@velora.example')).toBeUndefined();
  app.setLanguage('en');
  expect(await (await fetch(`${server.url}/outbox`)).text()).toContain('Restablece tu contraseña');
});

test('registering: refused passwords, an address in use, a server that is down, and then it works', async () => {
  expect(await app.registerWithEmail('ana@velora.example', 'abc')).toEqual({
    error: 'registration.passwordLabel',
  });
  expect(await app.registerWithEmail('demo@velora.example', password)).toEqual({
    error: 'registration.errors.inUse',
  });
  const rule = 'PASSWORD_DOES_NOT_MEET_REQUIREMENTS : Missing: [an upper case character]';
  await server.refuse({
    path: '/identitytoolkit',
    status: 400,
    times: 1,
    body: { error: { message: rule } },
  });
  expect(await app.registerWithEmail('ana@velora.example', password)).toEqual({
    error: expect.stringContaining('an upper case character'),
  });
  await server.refuse({ path: '/identitytoolkit', status: 502, body: 'Bad Gateway' });
  expect(await app.registerWithEmail('ana@velora.example', password)).toEqual({ error: 'offlineError' });
  await server.allowAll();
  expect(await app.registerWithEmail('ana@velora.example', password)).toBeUndefined();
  const answer = await app.exchangeSession(app.currentCloudUser()!, 'en');
  expect(answer?.data).toMatchObject({ firstTime: true });
});

test('after a logout the device holds nothing but an empty token', async () => {
  await enter('demo@velora.example');
  app.queryClient.setQueryData(['savedProducts'], [{ id: 1 }]);
  await app.logout();
  expect(storage.getAllKeys().map((key) => [key, storage.getString(key)])).toEqual([['jwt', '']]);
  expect(record()).toMatchObject({ uid: null, skinType: null, session: { session_id: null } });
  expect(record()).not.toHaveProperty('countSavedLists');
  expect(app.queryClient.getQueryCache().getAll()).toEqual([]);
});

test.each([
  ['logs out', () => app.logout()],
  ['only leaves the cloud', () => app.signOutOfCloud()],
])('when one person %s, nothing of theirs travels with the next', async (_, leave) => {
  const first = await enter('demo@velora.example');
  storage.set('notifications.1', 'private');
  storage.set('app.theme', 'dark');
  await leave();
  await until(() => record().uid === null);
  // A restart of the app reads the entries that are still stored on the device.
  if (storage.contains('uid')) app.useWalkthrough.setState({ seen: { collections: true } });
  await server.forgetRequests();

  await enter('new@velora.example');
  expect(record()).toMatchObject({ uid: 'new-user', skinType: null });
  expect(storage.contains('notifications.1')).toBe(false);
  expect(app.useWalkthrough.getState().seen).toEqual({});
  const sent = JSON.stringify(await server.requests());
  const { user, session } = first;
  for (const trace of [
    user.uid,
    session.jwt!,
    `"user_id":${session.userId}`,
    `_details_id":${session.userData?.user_details?.id}`,
  ]) {
    expect(sent).not.toContain(trace);
  }
});

test('an answer that arrives after the user has left is dropped', async () => {
  await app.loginWithEmail('demo@velora.example', password);
  await server.refuse({ path: '/api/firebase/auth', hold: true });
  const late = app.exchangeSession(app.currentCloudUser()!, 'en');
  await app.logout();
  await server.letGo();
  expect(await late).toBeNull();
  expect(storage.getAllKeys()).toEqual(['jwt']);
  expect(record().uid).toBeNull();
});

test('an expired token is renewed, unseen by all that was read and written with it', async () => {
  const { session } = await enter('demo@velora.example');
  storage.set('jwt', 'expired');
  await server.forgetRequests();
  const [read] = await Promise.all([app.getAppShares(), app.updateMe({ os: 'android' })]);
  expect(read.data).toMatchObject({ id: session.userId });
  const exchanges = (await server.requests()).filter(({ path }) => path === '/api/firebase/auth');
  expect(exchanges).toHaveLength(1);
});

test('a renewal that fails once is tried again with the next request', async () => {
  const { session } = await enter('demo@velora.example');
  storage.set('jwt', 'expired');
  await server.refuse({ path: '/api/firebase/auth', status: 503, times: 1 });
  await expect(app.getAppShares()).rejects.toMatchObject({ response: { status: 401 } });
  expect((await app.getAppShares()).data).toMatchObject({ id: session.userId });
});

test('what is forbidden to the user signs them in anew once, not with every try', async () => {
  await enter('demo@velora.example');
  const profile = `/api/user-datas/${record().user_details_id}`;
  await server.refuse({ path: profile, method: 'GET', status: 403 });
  await server.forgetRequests();
  const read = () => app.getUserData(record().user_details_id!, ['dob']);
  for (let tries = 0; tries < 3; tries++)
    await expect(read()).rejects.toMatchObject({ response: { status: 403 } });
  const exchanges = (await server.requests()).filter(({ path }) => path === '/api/firebase/auth');
  expect(exchanges).toHaveLength(1);
});

test('what was refused to somebody who has left is not sent in the name of the next', async () => {
  await enter('demo@velora.example');
  storage.set('jwt', 'expired');
  await server.refuse({ path: '/api/users/me', hold: true, times: 1 });
  const late = expect(app.updateMe({ os: 'android' })).rejects.toMatchObject({ response: { status: 401 } });
  await app.logout();
  await app.loginWithEmail('new@velora.example', password);
  storage.set('jwt', 'of the next');
  await server.forgetRequests();
  await server.letGo();
  await late;
  expect(await server.requests()).toEqual([]);
});
