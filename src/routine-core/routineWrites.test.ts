import { QueryClientProvider } from '@tanstack/react-query';
import { createElement } from 'react';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { storage } from '@/platform/storage/storage';

import { openTestServer } from '../../local-server/openTestServer';

const load = async () => ({
  ...(await import('@/app-shell/user/userDetails')),
  ...(await import('@/design-system/overlays/alertStore')),
  ...(await import('@/server-access/accountScope')),
  ...(await import('@/server-access/endpoints/authStrapi')),
  ...(await import('@/server-access/endpoints/routines')),
  ...(await import('@/server-access/queryClient')),
  ...(await import('@/server-access/toasts/toastStore')),
  ...(await import('./logQueries')),
  ...(await import('./productWrites')),
  ...(await import('./queries')),
  ...(await import('./readSchedule')),
  ...(await import('./routineProductsStore')),
  ...(await import('./routineWrites')),
});

let server: Awaited<ReturnType<typeof openTestServer>>;
let app: Awaited<ReturnType<typeof load>>;
let screen: ReactTestRenderer | undefined;
let users = 0;

const today = new Date();
const gel = (id: number) => ({ id, name: `Gel ${id}`, brand: 'Aqua+' });

/** What the screens of a routine use, all on one. */
const useScreen = () => ({
  routines: app.useGetUserRoutines(),
  shown: app.useRoutineStateManager(),
  log: app.useGetOrCreateTrackerLogToday(today),
  addRoutine: app.useAddUserRoutine(),
  changeRoutine: app.useUpdateUserRoutine(),
  deleteRoutine: app.useDeleteUserRoutine(),
  saveLog: app.useManageRoutineLog(today),
});
let shown: ReturnType<typeof useScreen>[] = [];
function Screen() {
  shown.push(useScreen());
  return null;
}
const now = () => shown.at(-1)!;
const routine = () => app.useRoutineProductsStore.getState();
const names = () => routine().products.map(({ name }) => name);

async function open() {
  const tree = createElement(QueryClientProvider, { client: app.queryClient }, createElement(Screen));
  await act(async () => void (screen = create(tree)));
}
async function until(isSo: () => boolean) {
  for (let tries = 0; tries < 300 && !isSo(); tries++) {
    await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  }
  expect(isSo()).toBe(true);
}
async function eventually(check: () => Promise<void>) {
  for (let tries = 0; tries < 100; tries++) {
    const isSo = await check().then(
      () => true,
      () => false,
    );
    if (isSo) return;
    await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  }
  await check();
}
async function settled(): Promise<void> {
  const isIdle = () => app.queryClient.isMutating() + app.queryClient.isFetching() === 0;
  await until(isIdle);
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  if (!isIdle()) await settled();
}

const offers = () => app.toastStore.getState().toasts.flatMap(({ action }) => action ?? []);
async function pressTryAgain() {
  const [offer] = offers();
  expect(offer?.label).toBe('Try again');
  app.toastStore.getState().toasts.forEach(({ id }) => app.hideToast(id));
  await act(async () => offer!.onPress());
}
const sent = async (method: string, path: string) =>
  (await server.requests()).filter((request) => request.method === method && request.path.startsWith(path));
const onServer = async (id = routine().routine_id!) => (await app.getUserRoutineById(id)).data.data;

async function addRoutine(routineName: string) {
  await act(async () => now().addRoutine.mutate({ routineName, creation_date: '2027-03-01' }));
  await until(() => routine().routineDetails.routineName === routineName);
  await settled();
}
const add = (...ids: number[]) =>
  act(async () => void (await Promise.all(ids.map((id) => app.addProductToRoutine(gel(id))))));

beforeAll(async () => {
  (globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean }).IS_REACT_ACT_ENVIRONMENT = true;
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  server = await openTestServer({ 'product-filters': [1, 2, 3].map(gel) });
  process.env.EXPO_PUBLIC_SERVER_URL = server.url;
  app = await load();
  app.queryClient.setDefaultOptions({
    queries: { ...app.queryClient.getDefaultOptions().queries, retry: false },
  });
});
afterAll(() => server.close());

beforeEach(async () => {
  shown = [];
  const session = (await app.authStrapi(server.idTokenOf(`user-${++users}`), {})).data!;
  storage.set('jwt', session.jwt!);
  app.userDetails.setState({
    user_strapi_id: session.userId,
    user_details_id: session.userData!.user_details!.id,
  });
  await open();
  await settled();
});
afterEach(async () => {
  await server.allowAll();
  await act(async () => screen?.unmount());
  app.forgetAccount();
  app.toastStore.getState().toasts.forEach(({ id }) => app.hideToast(id));
  app.alertStore.setState({ alerts: [] });
  await server.forgetRequests();
});

test('the first routine is the one to follow, a further one is not; a refused name can be sent again', async () => {
  await addRoutine('Mine');
  const first = routine().routine_id!;
  expect(app.userDetails.getState().current_routine_id).toBe(first);
  await addRoutine('Travel');
  expect(app.userDetails.getState().current_routine_id).toBe(first);
  const listed = () => now().routines.data?.map(({ routineName }) => routineName);
  await until(() => listed()?.join() === 'Mine,Travel');

  await server.refuse({ path: `/api/user-routines/${first}`, method: 'PUT', status: 500 });
  await act(async () => now().changeRoutine.mutate({ routine_id: first, data: { routineName: 'Winter' } }));
  await until(() => offers().length === 1);
  await until(() => listed()?.join() === 'Mine,Travel');
  await server.allowAll();
  await pressTryAgain();
  await until(() => listed()?.[0] === 'Winter');
  await settled();
  expect((await onServer(first)).routineName).toBe('Winter');

  await server.refuse({ path: '/api/user-routines/', method: 'DELETE', status: 500, times: 1 });
  const travel = now().routines.data![1]!.id;
  const removeTravel = () => act(async () => now().deleteRoutine.mutate({ routine_id: travel }));
  await removeTravel();
  await until(() => app.toastStore.getState().toasts.some(({ kind }) => kind === 'danger'));
  await until(() => listed()?.join() === 'Winter,Travel');
  await removeTravel();
  await settled();
  expect(listed()).toEqual(['Winter']);
});

describe('with a routine', () => {
  beforeEach(() => addRoutine('Mine'));

  test('a product added twice quickly stands there once, under the id that the server gave it', async () => {
    await server.refuse({ path: '/api/user-routines-products', delayMilliseconds: 60 });
    await add(1, 1, 2);
    await settled();
    expect(names()).toEqual(['Gel 1', 'Gel 2']);
    expect(app.alertStore.getState().alerts).toHaveLength(1);
    const stored = (await onServer()).routine_products!;
    expect(routine().products.map(({ id, product_id }) => [id, product_id])).toEqual(
      stored.map(({ id, product_id }) => [id, product_id]),
    );
    expect(routine().product_order).toEqual(stored.map(({ id }) => id));
  });

  test('a refused product is gone, the next keeps its own id, and the refused one can be added again', async () => {
    await server.refuse({ path: '/api/user-routines-products', status: 500, times: 1 });
    const results = await Promise.all([1, 2].map((id) => app.addProductToRoutine(gel(id))));
    expect(results.map(({ added }) => added)).toEqual([false, true]);
    await act(settled);
    expect(names()).toEqual(['Gel 2']);
    await add(1);
    await settled();
    expect(names()).toEqual(['Gel 2', 'Gel 1']);
    expect((await onServer()).routine_products).toMatchObject([{ product_id: 2 }, { product_id: 1 }]);
  });

  const daily = () => app.readSchedule({ freq: 'daily', am: true });
  const ids = () => routine().products.map(({ id }) => id);
  const stored = async () => {
    const { routine_products: products, product_order } = await onServer();
    return { products: products!.map(({ schedule }) => schedule?.freq ?? null), order: product_order };
  };

  test.each<[string, () => unknown, () => unknown, (before: number[]) => object]>([
    [
      'a schedule',
      () => app.useUpdateUserRoutineProduct()(ids()[0]!, { schedule: daily() }),
      () => routine().products[0]!.schedule.freq,
      () => ({ products: ['daily', null] }),
    ],
    [
      'a removal',
      () => app.useDeleteUserRoutineProduct()(ids()[0]!),
      () => names().join(),
      () => ({ products: [null] }),
    ],
    [
      'an order',
      () => app.useEditRoutineProductOrder()(ids().toReversed()),
      () => routine().product_order.join(),
      (before) => ({ order: before.toReversed() }),
    ],
  ])(
    '%s that the server refuses stays as the user left it, and can be sent again',
    async (_, write, seen, saved) => {
      await add(1);
      await add(2);
      await until(() => ids().length === 2 && app.queryClient.isFetching() === 0);
      const before = ids();
      await server.refuse({ path: '/api/user-routines', method: 'PUT', status: 500 });
      await server.refuse({ path: '/api/user-routines', method: 'DELETE', status: 500 });
      await act(async () => void write());
      const left = seen();
      await until(() => offers().length === 1);
      await act(async () => void (await now().shown.query.refetch()));
      expect(seen()).toEqual(left);

      await server.allowAll();
      await pressTryAgain();
      await eventually(async () => expect(await stored()).toMatchObject(saved(before)));
      await act(async () => void (await now().shown.query.refetch()));
      expect(seen()).toEqual(left);
    },
  );

  test('a product that another phone has deleted leaves the routine once it is changed here', async () => {
    await add(1);
    await add(2);
    await settled();
    const [gone] = ids();
    await app.deleteRoutineProduct(gone!);
    await act(async () => void (await app.useUpdateUserRoutineProduct()(gone!, { schedule: daily() })));
    await until(() => names().join() === 'Gel 2');
    expect(offers()).toEqual([]);
  });

  test('a day has one log, whoever writes it first; refused marks can be sent again', async () => {
    await until(() => (now().log.data?.id ?? 0) > 0);
    const marks = (used: boolean) => ({ routine_log: { amList: { 7: used }, pmList: {} }, product_log: [] });
    await server.refuse({ path: '/api/log-tracker-routines', status: 500 });
    await act(async () => now().saveLog.mutate({ id: -1, ...marks(true) }));
    await until(() => offers().length === 1);
    await until(() => !now().log.data?.routine_log);

    await server.allowAll();
    await pressTryAgain();
    await settled();
    await until(() => now().log.data?.routine_log !== null);
    expect(now().log.data).toMatchObject(marks(true));
    expect(await sent('POST', '/api/log-tracker-routines')).toHaveLength(1);
    await act(async () => void (await now().log.refetch()));
    expect(now().log.data).toMatchObject(marks(true));
  });

  test('marks that could not be read before are still there after the next ones', async () => {
    await until(() => (now().log.data?.id ?? 0) > 0);
    const save = (amList: object, pmList: object) =>
      act(async () => now().saveLog.mutate({ routine_log: { amList, pmList } }));
    await save({ 7: true }, {});
    await settled();
    await server.refuse({ path: '/api/log-tracker-routines', method: 'GET', status: 500, times: 1 });
    await act(async () => app.queryClient.resetQueries({ queryKey: ['routine_log'] }));
    await until(() => now().log.isError);
    await save({ 7: false }, { 8: true });
    await until(() => now().log.data?.routine_log !== undefined);
    expect(now().log.data?.routine_log).toEqual({ amList: { 7: true }, pmList: { 8: true } });
  });
});
