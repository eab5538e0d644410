import { act } from 'react-test-renderer';

import { openTestApp } from '../../scripts/jest/openTestApp';
import type { TemplateProduct } from './routineTemplateStore';

const catalogue = { 'product-filters': [1, 2, 3, 4].map((id) => ({ id, name: `Gel ${id}` })) };

const app = openTestApp(
  async () => ({
    ...(await import('@/routine-core/store/routineProduct')),
    ...(await import('@/server-access/endpoints/routines')),
    ...(await import('./useAddNewRoutineBulk')),
  }),
  catalogue,
);

function pick(id: number, weekDay: string): TemplateProduct {
  const schedule = { ...app.emptyProductSchedule, freq: 'week_day' as const, weekDays: [weekDay] };
  return { id, step: `${id}`, schedule, tracking_props: schedule.tracking_props } as TemplateProduct;
}

const routines = async () => (await app.getUserRoutines()).data.user_routines ?? [];
const toasts = () => app.toastStore.getState().toasts.map(({ title, description }) => description ?? title);

const bulk = { path: '/api/user-routines-products/bulk-create', method: 'POST', status: 500 };
const names = async () => (await routines()).map(({ routineName }) => routineName);

async function openScreen() {
  const hook = await app.show(app.useAddNewRoutineBulk);
  return async (routineName: string, products: TemplateProduct[]) => {
    act(() => hook().mutate({ routineData: { routineName, creation_date: '2027-01-01' }, products }));
    await app.settled();
  };
}

const saveOnNewScreen = async (...routine: Parameters<Awaited<ReturnType<typeof openScreen>>>) =>
  (await openScreen())(...routine);

it('ends with one routine of just the picked products, however often it took', async () => {
  await app.signIn();
  const save = await openScreen();
  await app.server.refuse(bulk);
  await save('Glow', [pick(1, 'mon'), pick(2, 'tue')]);
  expect(toasts()).toHaveLength(1);
  expect(app.userDetails.getState().current_routine_id).toBeNull();
  await app.server.allowAll();

  // A product that was stored, although the answer was lost.
  const [begun] = await routines();
  await app.bulkAddRoutineProducts([{ routine_id: begun!.id, product_id: 1 }]);
  await save('Glow more', [pick(1, 'mon'), pick(3, 'wed')]);

  expect(await names()).toEqual(['Glow more']);
  const { routine_products } = (await app.getUserRoutineById(begun!.id)).data.data;
  expect(routine_products!.map(({ product, schedule }) => [product!.id, schedule!.weekDays])).toEqual([
    [1, ['mon']],
    [3, ['wed']],
  ]);
  expect(app.userDetails.getState().current_routine_id).toBe(begun!.id);
  expect(toasts()).toContain('Routine created with 2 products');
});

it('goes on with a routine that was left without products, unless somebody has made something of it', async () => {
  await app.signIn();
  await app.server.refuse(bulk);
  await saveOnNewScreen('One', [pick(1, 'mon')]);
  await app.server.allowAll();
  const [left] = await routines();
  app.queryClient.setQueryData(['userRoutines'], [left]);
  await saveOnNewScreen('Two', [pick(2, 'tue')]);
  expect(await names()).toEqual(['Two']);
  expect(app.userDetails.getState().current_routine_id).toBe(left!.id);

  await app.server.refuse(bulk);
  await saveOnNewScreen('Three', [pick(3, 'wed')]);
  await app.server.allowAll();
  await app.bulkAddRoutineProducts([{ routine_id: (await routines()).at(-1)!.id, product_id: 4 }]);
  await saveOnNewScreen('Four', [pick(1, 'mon')]);
  expect(await names()).toEqual(['Two', 'Three', 'Four']);
});

it('knows the routine whose making was never answered, also under another name', async () => {
  await app.signIn();
  const save = await openScreen();
  await app.server.refuse({ path: '/api/user-routines', method: 'POST', drop: true, times: 1 });
  await save('One', [pick(1, 'mon')]);
  // A routine that was created, although the answer was lost.
  await app.createRoutine({ routineName: 'One' });
  await save('Two', [pick(1, 'mon')]);
  expect(await names()).toEqual(['Two']);
});
