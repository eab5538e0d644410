import type { StoredRoutineProduct } from '@/server-access/endpoints/routines';

import { openTestApp } from '../../../../scripts/jest/openTestApp';

const app = openTestApp(async () => ({
  ...(await import('@/daily-tracking/logWrites')),
  ...(await import('@/daily-tracking/photoWrites')),
  ...(await import('@/design-system/overlays/alertStore')),
  ...(await import('@/platform/cloud/auth')),
  ...(await import('@/routine-core/logs/markWrites')),
  ...(await import('@/server-access/outbox/entries')),
  ...(await import('@/routine-core/store/routineProductsStore')),
  ...(await import('./accountActions')),
}));

const user = () => app.userDetails.getState().user_strapi_id;
const logOut = () => app.useFullLogout(() => undefined)();
const alert = () => app.alertStore.getState().alerts[0];

async function sent(path: string): Promise<unknown[]> {
  const requests = await app.server.requests();
  return requests.flatMap((request) =>
    request.path.startsWith(path) && request.method === 'POST' ? JSON.parse(request.body).data : [],
  );
}

beforeEach(() => app.signIn());

test('a tick made just before logging out arrives', async () => {
  const product = { id: 1, routine_id: 9, product_id: 101, product: { id: 101, name: 'Gel' } };
  const routine_products = [
    { ...product, schedule: { freq: 'daily', am: true, pm: false } },
  ] as unknown as StoredRoutineProduct[];
  const { setRoutine } = app.useRoutineProductsStore.getState();
  setRoutine({ id: 9, user_id: user()!, routineName: 'Mine', routine_products });
  app.tickProduct(app.useRoutineProductsStore.getState().products_for_today.amList[0]!, 'amList');
  await logOut();
  expect(user()).toBeNull();
  expect(await sent('/api/log-tracker-routines')).toMatchObject([{ routine_log: { amList: { 1: true } } }]);
});

test('what was refused is sent once more, and lost only if the user says so', async () => {
  const path = '/api/log-mood-ratings';
  const fields = { log_date: '2027-03-28', rating: 'content' };
  await app.server.refuse({ path, method: 'POST', status: 503 });
  await app.saidLogs.add({ kind: 'moods', fields }).catch(() => undefined);

  await logOut();
  expect(alert()?.buttons.map(({ text }) => text)).toEqual(['Cancel', 'Log Out Now']);
  expect([user(), app.allEntries(), app.toastStore.getState().toasts]).toMatchObject([
    expect.any(Number),
    [{ content: { fields } }],
    [{ action: { label: 'Try again' } }],
  ]);

  app.alertStore.setState({ alerts: [] });
  await app.server.allowAll();
  await app.server.forgetRequests();
  await logOut();
  expect([alert(), user(), app.toastStore.getState().toasts]).toEqual([undefined, null, []]);
  expect(await sent(path)).toMatchObject([fields]);
});

test('a photo that is still on its way goes with the account', async () => {
  await app.signInWithEmail('new@velora.example', 'velora-demo');
  app.userDetails.setState({ uid: app.currentCloudUser()!.uid });
  await app.server.refuse({ path: '/v0/b', delayMilliseconds: 300 });
  const photo = {
    photos: ['data:image/png;base64,iVBORw0KGgo='],
    region: 'eye' as const,
    created_at: '2027-03-28T08:00:00Z',
  };
  const arrival = app.takenPhotos.add(photo, { key: 'eye' }).catch(() => undefined);

  await app.useFullDelete(() => undefined)();
  await arrival;
  const files = (await app.server.requests()).filter(({ path }) => path.startsWith('/v0/b/'));
  expect(files.map(({ method }) => method)).toContain('DELETE');
  expect(app.server.countDocuments('new-user')).toBe(0);
});
