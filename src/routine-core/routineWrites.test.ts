import { QueryClientProvider } from '@tanstack/react-query';
import { createElement } from 'react';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import type { ProductSchedule } from '@/server-access/endpoints/routines';

import { openTestApp } from '../../scripts/jest/openTestApp';
import type { RoutineProduct } from './store/routineProduct';

const gel = (id: number) => ({ id, name: `Gel ${id}`, brand: 'Aqua+' });

const app = openTestApp(
  async () => ({
    ...(await import('@/design-system/overlays/alertStore')),
    ...(await import('@/server-access/endpoints/routines')),
    ...(await import('./logs/logQueries')),
    ...(await import('./productWrites')),
    ...(await import('./queries')),
    ...(await import('./schedule/readSchedule')),
    ...(await import('./store/routineProductsStore')),
    ...(await import('./routineWrites')),
  }),
  {
    'product-filters': [1, 2, 3].map(gel),
    'ingredient-data-evaluations': [
      { id: 1, ingredient: 'Retinol', usage_frequency_per_week: 2, usage_frequency: 'Twice a week' },
    ],
  },
);

const today = new Date();
/** All hooks that the screens of a routine use, in one component. */
const useScreen = () => ({
  kept: app.useKeepRoutineInStore(),
  routines: app.useGetUserRoutines(),
  shown: app.useShownProducts(),
  log: app.useGetOrCreateTrackerLogToday(today),
  current: app.useManageCurrentRoutine(),
  addRoutine: app.useAddUserRoutine(),
  changeRoutine: app.useUpdateUserRoutine(),
  deleteRoutine: app.useDeleteUserRoutine(),
  saveLog: app.useManageRoutineLog(today),
});
let now: () => ReturnType<typeof useScreen>;
const routine = () => app.useRoutineProductsStore.getState();
const names = () => routine().products.map(({ name }) => name);

async function eventually(check: () => Promise<void>) {
  for (let tries = 0; tries < 1000; tries++) {
    const isSo = await check().then(
      () => true,
      () => false,
    );
    if (isSo) return;
    await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  }
  await check();
}
const offers = () => app.toastStore.getState().toasts.flatMap(({ action }) => action ?? []);
async function pressTryAgain() {
  await app.until(() => offers().length > 0);
  const [offer] = offers();
  expect(offer?.label).toBe('Try again');
  app.toastStore.getState().toasts.forEach(({ id }) => app.hideToast(id));
  await act(async () => offer!.onPress());
}
const sent = async (method: string, path: string) =>
  (await app.server.requests()).filter(
    (request) => request.method === method && request.path.startsWith(path),
  );
const onServer = async (id = routine().routine_id!) => (await app.getUserRoutineById(id)).data.data;

const listed = () => now().routines.data?.map(({ routineName }) => routineName);

async function addRoutine(routineName: string) {
  await act(async () => now().addRoutine.mutate({ routineName, creation_date: '2027-03-01' }));
  await app.until(() => listed()?.at(-1) === routineName);
  await app.settled();
}
const add = (...ids: number[]) =>
  act(async () => void (await Promise.all(ids.map((id) => app.addProductToRoutine(gel(id))))));

beforeEach(async () => {
  await app.signIn();
  now = await app.show(useScreen);
  await app.settled();
});
afterEach(() => app.alertStore.setState({ alerts: [] }));

test('the first routine is the one to follow, a further one is not; what was refused can be sent again', async () => {
  await addRoutine('Mine');
  const first = routine().routine_id!;
  expect(app.userDetails.getState().current_routine_id).toBe(first);
  await addRoutine('Travel');
  expect(app.userDetails.getState().current_routine_id).toBe(first);
  expect(listed()).toEqual(['Mine', 'Travel']);

  await app.server.refuse({ path: `/api/user-routines/${first}`, method: 'PUT', status: 500 });
  await act(async () => now().changeRoutine.mutate({ routine_id: first, data: { routineName: 'Winter' } }));
  await app.until(() => offers().length === 1);
  // The new name stays when the routines are read again from a server that only knows the old one.
  await act(async () => app.queryClient.invalidateQueries({ queryKey: ['userRoutines'] }));
  await app.settled();
  expect(listed()).toEqual(['Winter', 'Travel']);
  await app.server.allowAll();
  await pressTryAgain();
  await app.until(() => listed()?.[0] === 'Winter');
  await app.settled();
  expect((await onServer(first)).routineName).toBe('Winter');

  await app.server.refuse({ path: '/api/user-routines/', method: 'DELETE', status: 500, times: 1 });
  const travel = now().routines.data![1]!.id;
  await act(async () => now().deleteRoutine.mutate({ routine_id: travel }));
  await app.until(() => offers().length === 1);
  await app.until(() => listed()?.join() === 'Winter,Travel');
  await pressTryAgain();
  await app.until(() => listed()?.join() === 'Winter');
  await app.settled();
  expect(listed()).toEqual(['Winter']);
});

test('a screen has its routine in the store, and leaves the one there that the user follows', async () => {
  await addRoutine('Mine');
  await addRoutine('Travel');
  const [mine, travel] = now().routines.data!.map(({ id }) => id);
  expect(routine().routine_id).toBe(mine);
  const Builder = () => {
    app.useRoutineStateManager(travel!);
    return null;
  };
  let builder: ReactTestRenderer;
  const open = createElement(QueryClientProvider, { client: app.queryClient }, createElement(Builder));
  await act(async () => void (builder = create(open)));
  await app.until(() => routine().routine_id === travel);
  // A sheet of the same routine opens above and closes again.
  let settings: ReactTestRenderer;
  await act(async () => void (settings = create(open)));
  await act(async () => settings.unmount());
  await app.settled();
  expect(routine().routine_id).toBe(travel);

  await act(async () => builder.unmount());
  await app.until(() => routine().routine_id === mine);

  // A user's first routine is followed automatically: that request must not use up the refusal.
  await eventually(async () => expect(await sent('PUT', '/api/user-datas')).toHaveLength(1));
  await app.server.refuse({ path: '/api/user-datas', status: 500, times: 1 });
  await app.server.forgetRequests();
  const [, follow] = now().current;
  await act(() => follow(travel));
  await app.until(() => routine().routine_id === travel);
  await pressTryAgain();
  await eventually(async () => expect(await sent('PUT', '/api/user-datas')).toHaveLength(2));
});

test.each([
  ['before', { drop: true }],
  ['while', { drop: true }],
  ['before', { status: 502 }],
])('a routine that was stored %s it is made again is there once, after %p', async (moment, failure) => {
  await addRoutine('Winter');
  await app.server.refuse({ path: '/api/user-routines', method: 'POST', times: 1, ...failure });
  const make = () => act(async () => now().addRoutine.mutate({ routineName: 'Winter' }));
  await make();
  await app.until(() => app.toastStore.getState().toasts.length > 0 && app.queryClient.isMutating() === 0);
  await app.server.forgetRequests();
  if (moment === 'while') {
    await make();
    await eventually(async () => expect(await sent('GET', '/api/users/me')).toHaveLength(1));
  }
  // A routine that was created, although the answer was lost.
  const { id } = (await app.createRoutine({ routineName: 'Winter' })).data.data;
  if (moment === 'before') await make();
  await app.until(() => now().routines.data?.length === 2);
  expect(now().routines.data![1]!.id).toBe(id);
  expect((await app.getUserRoutines()).data.user_routines).toHaveLength(2);
});

test('whoever follows a routine that another phone has deleted can begin another one', async () => {
  await addRoutine('Mine');
  await app.deleteRoutine(routine().routine_id!);
  await act(async () => app.queryClient.resetQueries({ queryKey: ['userRoutines'] }));
  await app.until(() => app.userDetails.getState().current_routine_id === null);
  await addRoutine('Next');
  expect(app.userDetails.getState().current_routine_id).toBe(now().routines.data![0]!.id);
});

describe('with a routine', () => {
  beforeEach(() => addRoutine('Mine'));

  test('a product added twice quickly stands there once, under the id that the server gave it', async () => {
    await app.server.refuse({ path: '/api/user-routines-products', delayMilliseconds: 60 });
    await add(1, 1, 2);
    await app.settled();
    expect(names()).toEqual(['Gel 1', 'Gel 2']);
    expect(app.alertStore.getState().alerts).toHaveLength(1);
    const stored = (await onServer()).routine_products!;
    expect(routine().products.map(({ id, product_id }) => [id, product_id])).toEqual(
      stored.map(({ id, product_id }) => [id, product_id]),
    );
    expect(routine().product_order).toEqual(stored.map(({ id }) => id));
  });

  test('what is added from anywhere is due from then on, as products of its kind are used', async () => {
    await act(async () => void (await app.addProductToRoutine({ ...gel(1), sub_group: 'oil cleanser' })));
    await app.settled();
    const { amList, pmList } = routine().products_for_today;
    expect([amList, pmList.map(({ name }) => name)]).toEqual([[], ['Gel 1']]);
  });

  test('a product can be added while the routine and what is known of retinol are still on their way', async () => {
    app.queryClient.removeQueries({ queryKey: ['specialIngredients'] });
    const serum = { ...gel(2), sub_group: 'serum', ingredients_normalized: ['Retinol'] };
    await act(async () => void (await app.addProductToRoutine(serum)));
    expect(routine().products[0]!.schedule.weekDays).toHaveLength(2);
    await app.settled();

    app.useRoutineProductsStore.setState(app.useRoutineProductsStore.getInitialState(), true);
    app.queryClient.removeQueries({ queryKey: ['userRoutines', String(now().current[0])] });
    await add(1);
    expect(names()).toEqual(['Gel 2', 'Gel 1']);
    expect(app.alertStore.getState().alerts).toEqual([]);
  });

  test('a refused product is gone, the next keeps its own id, and the refused one can be added again', async () => {
    await app.server.refuse({ path: '/api/user-routines-products', status: 500, times: 1 });
    const results = await Promise.all([1, 2].map((id) => app.addProductToRoutine(gel(id))));
    expect(results.map(({ added }) => added)).toEqual([false, true]);
    await act(app.settled);
    expect(names()).toEqual(['Gel 2']);
    await add(1);
    await app.settled();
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
      await app.until(() => ids().length === 2 && app.queryClient.isFetching() === 0);
      const before = ids();
      await app.server.refuse({ path: '/api/user-routines', method: 'PUT', status: 500 });
      await app.server.refuse({ path: '/api/user-routines', method: 'DELETE', status: 500 });
      await act(async () => void write());
      const left = seen();
      await app.until(() => offers().length === 1);
      // The state after a restart.
      app.useRoutineProductsStore.setState(app.useRoutineProductsStore.getInitialState(), true);
      await act(async () => void (await app.queryClient.resetQueries({ queryKey: ['userRoutines'] })));
      await app.until(() => ids().length > 0);
      expect(seen()).toEqual(left);

      await app.server.allowAll();
      await pressTryAgain();
      await eventually(async () => expect(await stored()).toMatchObject(saved(before)));
      await act(async () => void (await now().shown.refetch()));
      expect(seen()).toEqual(left);
    },
  );

  test('a change that was refused gives way to the next one of the same product', async () => {
    await add(1);
    await app.settled();
    const [id] = ids();
    const plan = (freq: 'daily' | 'need') => {
      const schedule = app.readSchedule({ freq });
      return act(async () => void (await app.useUpdateUserRoutineProduct()(id!, { schedule })));
    };
    await app.server.refuse({ path: '/api/user-routines-products', method: 'PUT', status: 500, times: 1 });
    await plan('daily');
    expect(offers()).toHaveLength(1);
    await plan('need');
    await app.settled();
    expect(offers()).toEqual([]);
    expect(routine().products[0]!.schedule.freq).toBe('need');
    expect((await stored()).products).toEqual(['need']);
  });

  test('what is chosen for a product leaves what another phone has chosen besides', async () => {
    await add(1);
    await app.settled();
    const [{ id, schedule: opened }] = routine().products as [RoutineProduct];
    const both = { ...opened, am: true, pm: true, freq: 'daily' as const };
    await app.updateRoutineProduct(id, { schedule: { ...both, pm: false } });

    const save = (schedule: ProductSchedule) =>
      act(async () => void (await app.useUpdateUserRoutineProduct()(id, { schedule }, both)));
    const saved = async () => (await onServer()).routine_products![0]!;
    await save({ ...both, tracking_props: { ...both.tracking_props, exclude: true } });
    expect(await saved()).toMatchObject({
      schedule: { am: true, pm: false },
      tracking_props: { exclude: true },
    });
    // Morning and evening are one choice: half of each phone's choice would leave the product without a time of day.
    await save({ ...both, am: false });
    expect(await saved()).toMatchObject({
      schedule: { am: false, pm: true },
      tracking_props: { exclude: true },
    });
  });

  test('a product that another phone has deleted leaves the routine once it is changed here', async () => {
    await add(1);
    await add(2);
    await app.settled();
    const [gone] = ids();
    await app.deleteRoutineProduct(gone!);
    await act(async () => void (await app.useUpdateUserRoutineProduct()(gone!, { schedule: daily() })));
    await app.until(() => names().join() === 'Gel 2');
    expect(offers()).toEqual([]);
  });

  test('a day has one log, whoever writes it first; refused marks can be sent again', async () => {
    await app.until(() => (now().log.data?.id ?? 0) > 0);
    const marks = (used: boolean) => ({ routine_log: { amList: { 7: used }, pmList: {} }, product_log: [] });
    await app.server.refuse({ path: '/api/log-tracker-routines', status: 500 });
    await act(async () => now().saveLog.mutate({ id: -1, ...marks(true) }));
    await app.until(() => offers().length === 1);
    await app.until(() => !now().log.data?.routine_log);

    await app.server.allowAll();
    await pressTryAgain();
    await app.settled();
    await app.until(() => now().log.data?.routine_log !== null);
    expect(now().log.data).toMatchObject(marks(true));
    expect(await sent('POST', '/api/log-tracker-routines')).toHaveLength(1);
    await act(async () => void (await now().log.refetch()));
    expect(now().log.data).toMatchObject(marks(true));
  });

  test('marks that could not be read before are still there after the next ones', async () => {
    await app.until(() => (now().log.data?.id ?? 0) > 0);
    const save = (amList: object, pmList: object) =>
      act(async () => now().saveLog.mutate({ routine_log: { amList, pmList } }));
    await save({ 7: true }, {});
    await app.settled();
    await app.server.refuse({ path: '/api/log-tracker-routines', method: 'GET', status: 500, times: 1 });
    await act(async () => app.queryClient.resetQueries({ queryKey: ['routine_log'] }));
    await app.until(() => now().log.isError);
    await save({ 7: false }, { 8: true });
    await app.until(() => now().log.data?.routine_log !== undefined);
    expect(now().log.data?.routine_log).toEqual({ amList: { 7: true }, pmList: { 8: true } });
  });
});
