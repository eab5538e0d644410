import { alertStore } from '@/design-system/overlays/alertStore';
import { storage } from '@/platform/storage/storage';
import { hideToast, toastStore } from '@/server-access/toasts/toastStore';

import { openTestServer } from '../../local-server/openTestServer';
import { until } from '../../scripts/jest/until';

const load = async () => ({
  ...(await import('@/server-access/accountScope')),
  ...(await import('@/server-access/endpoints/authStrapi')),
  ...(await import('@/server-access/endpoints/account')),
  ...(await import('./userDetails')),
});

let server: Awaited<ReturnType<typeof openTestServer>>;
let app: Awaited<ReturnType<typeof load>>;
let people = 0;

const record = () => app.userDetails.getState();
const toasts = () => toastStore.getState().toasts;

/** What the server tells of the signed-in user at the next sign-in. */
const onServer = async () => (await app.authStrapi(server.idTokenOf(`person-${people}`), {})).data?.userData;

async function enter(more = {}) {
  people += 1;
  const uid = `person-${people}`;
  const { data } = await app.authStrapi(server.idTokenOf(uid), {});
  storage.set('jwt', data?.jwt ?? '');
  storage.set('uid', uid);
  await record().setUser({ uid, ...data, ...more });
}

beforeAll(async () => {
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  server = await openTestServer();
  process.env.EXPO_PUBLIC_SERVER_URL = server.url;
  app = await load();
});
afterAll(() => server.close());
beforeEach(() => enter());
afterEach(async () => {
  await server.allowAll();
  toasts().forEach(({ id }) => hideToast(id));
  alertStore.setState({ alerts: [] });
  app.forgetAccount();
  storage.getAllKeys().forEach(storage.remove);
});

test('a sign-in opens an app session and tells the server which version runs', async () => {
  await until(() => record().session.session_id !== null);
  await until(async () => Number((await onServer())?.user_details?.app_version) > 100);
  record().saveSessionScreen('HomeTab');
  expect(record().session.screens).toEqual(['HomeTab']);
});

test('a changed concern reaches the server with the dimensions that follow from it', async () => {
  expect(await record().setSingleDetail({ skinConcerns: ['concern_wrinkles'] })).toBe(true);
  expect(record()).toMatchObject({ skinConcerns: ['concern_wrinkles'], dimension_elasticity: 'not elastic' });
  expect((await onServer())?.user_details).toMatchObject({
    skinConcerns: ['concern_wrinkles'],
    dimension_elasticity: 'not elastic',
  });
});

test('a refused change that already showed is taken back with a toast', async () => {
  await record().setSingleDetail({ name: 'Ana' });
  await server.refuse({ path: '/api/user-datas', status: 503 });
  const written = record().setSingleDetail({ name: 'Eva' }, true);
  expect(record().name).toBe('Eva');
  expect(await written).toBe(false);
  expect(record().name).toBe('Ana');
  expect(toasts()).toMatchObject([{ description: expect.stringContaining('[503]') }]);
});

test('fields of the device stay on the device', async () => {
  await record().setSingleDetail({ locationGranted: true }, true);
  expect(record().locationGranted).toBe(true);
  expect(JSON.stringify(await server.requests())).not.toContain('locationGranted');
});

test('a record without a profile id finds its profile', async () => {
  const { user_details_id } = record();
  record().changeState({ user_details_id: null });
  expect(await record().setSingleDetail({ city: 'Valencia' })).toBe(true);
  expect(record().user_details_id).toBe(user_details_id);

  record().changeState({ user_details_id: null });
  await server.refuse({ path: '/api/firebase/emergencyLinking', status: 500 });
  expect(await record().setSingleDetail({ city: 'Madrid' })).toBe(false);
  expect(record().city).toBe('Valencia');
  expect(alertStore.getState().alerts).toHaveLength(1);
});

test('tags survive the next sign-in, and the last one can be removed', async () => {
  const { data } = await app.getUserTags();
  const tag = data.data[0]!.tag;
  await record().addUserTags([tag, 'of-this-device-alone']);
  expect((await onServer())?.user_tags).toMatchObject([{ tag }]);
  await record().addUserTags(null, tag);
  expect((await onServer())?.user_tags).toEqual([]);

  await server.refuse({ path: '/api/users/me', method: 'PUT', status: 500 });
  await expect(record().addUserTags(tag)).rejects.toThrow();
  expect(record().user_tags).toEqual(['of-this-device-alone']);
});

test('two first writes to the onboarding make one record, and a refused one is not called written', async () => {
  const seen = new Date().toISOString();
  await server.refuse({ path: '/api/log-onboardings', status: 500, times: 1 });
  expect(await record().setOnboardingProgress({ onboarding_progress: { whatsNew: seen } })).toBe(false);
  const [written] = await Promise.all([
    record().setOnboardingProgress({ onboarding_progress: { whatsNew: seen } }),
    record().setOnboarding({ onboardingSkipped: true }),
  ]);
  expect(written).toBe(true);
  expect((await onServer())?.log_onboarding).toMatchObject({
    id: record().onboardingId,
    onboarding_progress: { whatsNew: seen },
  });
});

test('what belonged to one person is gone before the next, and late answers change nothing', async () => {
  await record().setSingleDetail({ skinType: 'dry', handle: 'ana' });
  await server.refuse({ path: '/api/user-datas', hold: true, times: 1 });
  const hears = jest.fn();
  void record().setSingleDetail({ skinType: 'oily' }).then(hears, hears);
  app.forgetAccount();
  await enter();
  await server.letGo();
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(hears).not.toHaveBeenCalled();
  expect(record().skinType).toBeNull();
  expect(record()).not.toHaveProperty('handle');
});
