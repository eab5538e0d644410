import { QueryClientProvider } from '@tanstack/react-query';
import { createElement } from 'react';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { alertStore } from '@/design-system/overlays/alertStore';

import { openTestServer } from '../../../local-server/openTestServer';
import { pause, until as untilSo } from '../../../scripts/jest/until';
import type { SignedIn } from './useAuth';

const load = async () => ({
  ...(await import('@/platform/cloud/auth')),
  ...(await import('@/server-access/queryClient')),
  ...(await import('./emailAccount')),
  ...(await import('./logout')),
  ...(await import('./useAuth')),
});

let server: Awaited<ReturnType<typeof openTestServer>>;
let app: Awaited<ReturnType<typeof load>>;
let shown: SignedIn[];
let routes: ReactTestRenderer;

function Routes({ language }: { language: string }) {
  shown.push(app.useAuth(language));
  return null;
}

const mount = async (language = 'en') => {
  const tree = createElement(
    QueryClientProvider,
    { client: app.queryClient },
    createElement(Routes, { language }),
  );
  await act(async () => {
    routes = create(tree);
  });
};

const now = () => shown.at(-1)!;
const until = (isSo: () => boolean) => untilSo(isSo, () => act(pause));
const exchanges = async () =>
  (await server.requests()).filter(({ path }) => path === '/api/firebase/auth').length;

beforeAll(async () => {
  (globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean }).IS_REACT_ACT_ENVIRONMENT = true;
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  server = await openTestServer();
  process.env.EXPO_PUBLIC_SERVER_URL = server.url;
  app = await load();
  // Without the pauses between retries, which would only slow the tests down.
  app.queryClient.setDefaultOptions({
    queries: { ...app.queryClient.getDefaultOptions().queries, retryDelay: 0 },
  });
});
afterAll(() => server.close());
beforeEach(async () => {
  shown = [];
  await server.forgetRequests();
  await mount();
});
afterEach(async () => {
  await server.allowAll();
  await act(async () => routes.unmount());
  await app.logout();
});

const signIn = (email = 'demo@velora.example') =>
  act(async () => void (await app.loginWithEmail(email, 'velora-demo')));

test('from nobody to somebody and back', async () => {
  await until(() => now().userExists === false);
  await signIn();
  await until(() => now().status === 'success' && Boolean(now().authedUser));
  expect(now()).toMatchObject({
    userExists: { uid: 'demo-user' },
    authedUser: { data: { userId: expect.any(Number) } },
  });
  await act(() => app.logout());
  await until(() => now().userExists === false);
  expect(now().authedUser).toBeUndefined();
});

test('a server that refuses is a "timeout", and signing in again is a new try', async () => {
  await server.refuse({ path: '/api/firebase/auth', status: 500 });
  await signIn();
  await until(() => now().userExists === 'timeout');
  expect(await exchanges()).toBe(4);
  expect(alertStore.getState().alerts).toEqual([]);
  await server.allowAll();
  await signIn();
  await until(() => Boolean(now().authedUser));
  expect(now().userExists).toMatchObject({ uid: 'demo-user' });
});

test('mounted anew in the middle of the first sign-in, it takes part in the exchange that is under way', async () => {
  await server.refuse({ path: '/api/firebase/auth', hold: true });
  await signIn();
  await until(() => now().status === 'loading');
  await act(async () => routes.unmount());
  await mount();
  await server.letGo();
  await until(() => Boolean(now().authedUser));
  expect(await exchanges()).toBe(1);
});
