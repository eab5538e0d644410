import { act } from 'react-test-renderer';

import { notifications } from '@/platform/notifications/notifications';
import { storage } from '@/platform/storage/storage';
import type { SavedItem } from '@/server-access/endpoints/savedProducts';

import { openTestApp } from '../../scripts/jest/openTestApp';

const item = (id: number): SavedItem => ({ id, name: `Gel ${id}`, brand: 'Aqua+' });

const app = openTestApp(
  async () => ({
    ...(await import('@/server-access/endpoints/savedProducts')),
    ...(await import('./dropLostReminders')),
    ...(await import('./generateMockData')),
    ...(await import('./listWrites')),
    ...(await import('./productWrites')),
    ...(await import('./queries')),
    ...(await import('./saveNotes')),
    ...(await import('./useAddProductToDefaultList')),
    ...(await import('./useBulkShelfAdd')),
    ...(await import('./useDeleteOneList')),
    ...(await import('./useSaveOnLists')),
  }),
  { 'product-filters': [1, 2].map((id) => ({ ...item(id) })) },
);
const { settled, until } = app;
beforeEach(app.signIn);

/** Chooses lists for the first product, as the heart on its card does. */
function useChoice() {
  const { id: product_id, saved_lists } = app.useGetSavedProductDetailsFromProductCatalogId()(1) ?? {};
  return app.useSaveOnLists({ savedLists: saved_lists ?? [], product_id, product_details: item(1) });
}

/** All hooks that the screens of lists use, in one component. */
const useScreen = () => ({
  choose: useChoice(),
  lists: app.useGetSavedLists(),
  products: app.useGetSavedProducts(),
  counts: app.useGetSavedProductCountPerList(),
  find: app.useGetSavedProductDetailsFromProductCatalogId(),
  addList: app.useAddNewList(),
  editList: app.useEditListName(),
  deleteList: app.useDeleteOneList(),
  addProduct: app.useAddProductToList(),
  updateProduct: app.useUpdateSavedProduct(),
  deleteProduct: app.useDeleteProductFomList(),
  review: app.useAddProductToDefaultList(),
  shelve: app.useAddProductToDefaultList('shelf'),
});
let now: () => ReturnType<typeof useScreen>;
const open = async () => void (now = await app.show(useScreen));

const names = () => now().lists.data?.map(({ listName }) => listName);
const listsOf = (product: number) =>
  now()
    .find(product)
    ?.saved_lists?.map(({ listName }) => listName);
const listNamed = (name: string) => now().lists.data!.find(({ listName }) => listName === name)!;
const toasts = () => app.toastStore.getState().toasts.length;
const sent = async (method: string, path: string) =>
  (await app.server.requests()).filter(
    (request) => request.method === method && request.path.startsWith(path),
  );

/** Saves a product on the lists of these names, as the list chooser does. */
async function save(product: number, ...lists: string[]) {
  const savedLists = lists.map(listNamed);
  await act(async () =>
    now().addProduct.mutate({
      data: { product_details: product, product_scan: null, saved_lists: savedLists.map(({ id }) => id) },
      mock: app.generateMockData({ type: 'savedProducts', item_details: item(product), savedLists }),
    }),
  );
  await until(() => listsOf(product)?.includes(lists.at(-1)!) === true);
}

test('a new user gets bookmarks; a refused list is asked for once, and again after a pull to refresh', async () => {
  await app.server.refuse({ path: '/api/user-saved-lists', status: 500 });
  await open();
  while ((await sent('POST', '/api/user-saved-lists')).length === 0) await settled();
  await settled();
  // The refused list was shown for a moment.
  await until(() => names()?.length === 0);
  expect(await sent('POST', '/api/user-saved-lists')).toHaveLength(1);
  expect(toasts()).toBe(0);

  await app.server.allowAll();
  await act(async () => void now().lists.refetch());
  await until(() => (now().lists.data?.[0]?.id ?? 0) > 0);
  expect(names()).toEqual(['bookmarked']);
});

describe('with lists', () => {
  beforeEach(async () => {
    for (const listName of ['bookmarked', 'summer', 'constructor']) await app.addANewList({ listName });
    await open();
    await until(() => now().lists.data?.length === 3 && now().products.data !== undefined);
  });

  test('a product is saved at once; refused, it is gone again and a toast says so', async () => {
    await app.server.refuse({ path: '/api/user-saved-products', status: 500, times: 1, hold: true });
    await save(1, 'summer');
    expect(now().counts).toMatchObject({ summer: 1, bookmarked: 0, constructor: 0 });
    await app.server.letGo();
    await until(() => toasts() === 1 && now().products.data?.length === 0);

    await save(1, 'summer');
    await settled();
    expect(now().products.data).toMatchObject([
      { id: expect.any(Number), product_details: { name: 'Gel 1' } },
    ]);
    expect(now().products.data![0]!.id).toBeGreaterThan(0);
  });

  test('saved twice, a product stands there once with the lists of both', async () => {
    await save(1, 'summer');
    await save(1, 'bookmarked');
    await settled();
    expect(now().products.data).toHaveLength(1);
    expect(listsOf(1)?.sort()).toEqual(['bookmarked', 'summer']);
    expect(await sent('POST', '/api/user-saved-products')).toHaveLength(1);
  });

  test('lists that another window has chosen meanwhile stay', async () => {
    await save(1, 'summer');
    await settled();
    const [bookmarked, summer] = [listNamed('bookmarked').id, listNamed('summer').id];
    await app.updateSavedProduct(now().find(1)!.id!, {
      saved_lists: { connect: [bookmarked], disconnect: [] },
    });
    await act(async () => now().choose(['constructor']));
    await until(() => listsOf(1)?.length === 2);
    expect(listsOf(1)).toEqual(['bookmarked', 'constructor']);
    const changes = (await sent('PUT', '/api/user-saved-products')).map(({ body }) => String(body));
    expect(changes[1]).toContain(`"disconnect":[${summer}]`);
  });

  test('what is written to rows that are still being stored waits for their real ids', async () => {
    await app.server.refuse({ path: '/api/user-saved', hold: true });
    await act(async () => now().addList.mutate({ listName: 'trip', emoji: '🏝' }));
    await until(() => listNamed('trip') !== undefined);
    await save(2, 'trip');
    const product_id = now().find(2)!.id!;
    expect(product_id).toBeLessThan(0);
    await act(async () =>
      now().updateProduct.mutate({
        product_id,
        data: { personal_note: 'mine' },
        mock: { personal_note: 'mine' },
      }),
    );
    await act(async () => now().editList.mutate({ id: listNamed('trip').id, data: { listName: 'voyage' } }));
    await until(() => listsOf(2)?.[0] === 'voyage');
    await app.server.letGo();
    await settled();
    await act(async () => void now().products.refetch());
    await settled();
    expect(now().find(2)).toMatchObject({ personal_note: 'mine', saved_lists: [{ listName: 'voyage' }] });
    expect(toasts()).toBe(0);
    const requests = [
      ...(await sent('POST', '/api/user-saved')),
      ...(await sent('PUT', '/api/user-saved')),
    ].map(({ path, body }) => `${path} ${body}`);
    expect(requests).toHaveLength(7);
    expect(requests.filter((request) => /[/:[,]-\d/.test(request))).toEqual([]);
  });

  test('a refused rename shows the old name, and sent again it leaves what another phone has changed', async () => {
    await save(1, 'summer');
    await settled();
    await app.server.refuse({ path: '/api/user-saved-lists', status: 500, hold: true });
    const summer = listNamed('summer');
    await act(async () => now().editList.mutate({ id: summer.id, data: { listName: 'winter' } }));
    await until(() => listsOf(1)?.[0] === 'winter' && names()?.[1] === 'winter');
    await app.server.letGo();
    await until(() => toasts() === 1 && names()?.[1] === 'summer');
    expect(listsOf(1)).toEqual(['summer']);

    await app.server.allowAll();
    await app.editOneList(summer.id, { emoji: '🏝' });
    await act(async () => app.toastStore.getState().toasts[0]!.action!.onPress());
    await until(() => listNamed('winter')?.emoji === '🏝');
  });

  test('a deleted list leaves its products on their other lists, or with the bookmarks', async () => {
    await save(1, 'summer');
    await save(2, 'summer', 'constructor');
    await settled();
    await act(async () => now().deleteList.mutate(listNamed('summer').id));
    await settled();
    await act(async () => void now().products.refetch());
    await settled();
    expect(names()).toEqual(['bookmarked', 'constructor']);
    expect([listsOf(1), listsOf(2)]).toEqual([['bookmarked'], ['constructor']]);
    expect(now().products.data).toHaveLength(2);
  });

  test('what another phone has put on a list stays saved when that is deleted, or the list stays', async () => {
    const { id } = listNamed('summer');
    await app.saveSavedProduct({ product_details: 1, saved_lists: [id] });
    await app.server.refuse({ path: '/api/user-saved-products', method: 'PUT', status: 500, times: 1 });
    await act(async () => now().deleteList.mutate(id));
    await until(() => toasts() === 1 && names()?.includes('summer') === true);

    await act(async () => now().deleteList.mutate(id));
    await settled();
    expect([names(), listsOf(1)]).toEqual([['bookmarked', 'constructor'], ['bookmarked']]);
  });

  test('a list that another phone has deleted is offered no more once it was chosen in vain', async () => {
    await app.deleteOneList(listNamed('summer').id);
    await app.server.refuse({ path: '/api/user-saved-products', hold: true });
    await save(1, 'summer');
    await app.server.letGo();
    await until(() => toasts() === 1 && names()?.join() === 'bookmarked,constructor');
    expect(now().products.data).toEqual([]);
  });

  test('a deleted product takes its reminder with it, also one that it does not know of', async () => {
    await save(1, 'summer');
    await settled();
    const { id } = now().find(1)!;
    const reminder = await notifications.schedule({ title: 'Expiry', body: '' }, { at: Date.now() + 1e9 });
    const key = `notifications.expirationReminders.${id}`;
    storage.set(key, JSON.stringify({ id: reminder }));
    await act(async () => now().deleteProduct.mutate(id!));
    await settled();
    expect(now().find(1)).toEqual({});
    expect(storage.contains(key)).toBe(false);
    expect(await notifications.pending()).toEqual([]);
  });

  test('nobody is reminded of a product that another phone has deleted', async () => {
    await save(1, 'summer');
    await save(2, 'summer');
    await settled();
    const [gone, kept] = [now().find(1)!.id!, now().find(2)!.id!];
    for (const product of [gone, kept]) {
      const id = await notifications.schedule({ title: 'Expiry', body: '' }, { at: Date.now() + 1e9 });
      storage.set(`notifications.expirationReminders.${product}`, JSON.stringify({ id }));
    }
    await app.deleteSavedProduct(gone);
    await act(async () => void now().products.refetch());
    await settled();
    await app.dropLostReminders();
    expect(storage.contains(`notifications.expirationReminders.${gone}`)).toBe(false);
    expect(storage.contains(`notifications.expirationReminders.${kept}`)).toBe(true);
    expect(await notifications.pending()).toHaveLength(1);
    await notifications.cancelAll();
  });

  test('what another phone has deleted can be deleted here too', async () => {
    await save(1, 'summer');
    await settled();
    const { id } = now().find(1)!;
    await app.deleteSavedProduct(id!);
    await app.deleteOneList(listNamed('summer').id);
    await act(async () => now().deleteProduct.mutate(id!));
    await act(async () => now().deleteList.mutate(listNamed('summer').id));
    await settled();
    expect(now().products.data).toEqual([]);
    expect(names()).toEqual(['bookmarked', 'constructor']);
    expect(toasts()).toBe(0);
  });

  test('a refused note goes with the next one, but never over it', async () => {
    await save(1, 'summer');
    await settled();
    const id = now().find(1)!.id!;
    await app.server.refuse({ path: '/api/user-saved-products', status: 500, times: 1 });
    await act(() => app.saveNotes(id, { personal_note: 'early', pao: 6 }));
    expect(app.unsentNotes(id)).toEqual({ personal_note: 'early', pao: 6 });
    expect(toasts()).toBe(1);
    await act(() => app.saveNotes(id, { personal_note: 'late' }));
    expect(toasts()).toBe(0);
    await act(async () => void now().products.refetch());
    await settled();
    expect(now().find(1)).toMatchObject({ personal_note: 'late', pao: 6 });

    await app.deleteSavedProduct(id);
    await act(() => app.saveNotes(id, { personal_note: 'lost' }));
    await until(() => now().products.data?.length === 0);
    expect(app.toastStore.getState().toasts.map(({ action }) => action)).toEqual([undefined]);
  });

  test('products put on a built-in list that is missing make it once', async () => {
    await act(async () => {
      now().shelve(item(1));
      now().shelve(item(2));
    });
    await until(() => listsOf(2) !== undefined);
    await settled();
    await until(() => listNamed('shelf').id > 0 && now().products.data!.every((product) => product.id > 0));
    expect([listsOf(1), listsOf(2)]).toEqual([['shelf'], ['shelf']]);
    expect(await sent('POST', '/api/user-saved-lists')).toHaveLength(4);
  });

  test('products of a photo reach the shelf by one request, and none stands there twice', async () => {
    await save(1, 'summer');
    await settled();
    await app.server.refuse({ path: '/api/user-saved-products/bulk-create', status: 500, times: 1 });
    await act(() => expect(app.addBulk([item(1), item(2), item(2)])).rejects.toThrow());
    expect([listsOf(1), listsOf(2), toasts()]).toEqual([['summer'], undefined, 1]);

    for (let press = 0; press < 2; press++) await act(() => app.addBulk([item(1), item(2)]));
    await until(() => listsOf(2) !== undefined);
    expect([listsOf(1)?.sort(), listsOf(2)]).toEqual([['shelf', 'summer'], ['shelf']]);
    expect(now().products.data).toHaveLength(2);
    expect(await sent('POST', '/api/user-saved-products/bulk-create')).toHaveLength(2);
  });

  test('a list that another phone has made meanwhile is taken as it is', async () => {
    const { id } = (await app.addANewList({ listName: 'shelf' })).data.data;
    await act(async () => void now().shelve(item(1)));
    await until(() => listNamed('shelf')?.id === id && listsOf(1) !== undefined);
    await settled();
    expect(listsOf(1)).toEqual(['shelf']);
    expect(toasts()).toBe(0);
  });
});

test('a product that waits for its new list when its user leaves reaches nobody', async () => {
  await open();
  await until(() => (now().lists.data?.[0]?.id ?? 0) > 0);
  await app.server.refuse({ path: '/api/user-saved-lists', hold: true });
  await act(async () => void now().shelve(item(1)));
  await until(() => listsOf(1) !== undefined);
  await act(async () => app.forgetAccount());
  await app.server.letGo();
  await act(() => new Promise((resolve) => setTimeout(resolve, 150)));
  expect(await sent('POST', '/api/user-saved-lists')).toHaveLength(2);
  expect(await sent('POST', '/api/user-saved-products')).toEqual([]);
});

test('a review written before anything was loaded leaves the product on its other lists', async () => {
  const { id: list } = (await app.addANewList({ listName: 'summer' })).data.data;
  const { id } = (await app.saveSavedProduct({ product_details: 1, saved_lists: [list] })).data.data;
  await app.server.refuse({ path: '/api/users/me', hold: true });
  await open();
  await act(async () => void now().review(item(1), 12, id));
  await app.server.letGo();
  await until(() => listsOf(1)?.length === 2);
  await settled();
  await act(async () => void now().products.refetch());
  await settled();
  // Waits, because the refetch may have come before the review.
  await until(() => now().find(1)?.review_id === 12);
  expect(now().find(1)).toMatchObject({ id, didReview: true });
  expect(listsOf(1)).toEqual(['summer', 'reviewed']);

  // Putting the product on the shelf later must keep its review.
  await act(async () => void now().shelve(item(1)));
  await until(() => listsOf(1)?.length === 3);
  await settled();
  expect(now().find(1)).toMatchObject({ id, review_id: 12, didReview: true });
});
