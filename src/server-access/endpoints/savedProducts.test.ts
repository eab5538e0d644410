import { storage } from '@/platform/storage/storage';

import { openTestEndpoints } from '../../../scripts/jest/openTestEndpoints';

/** Products as large as real ones: three hundred of them fill half of the largest answer that the server sends. */
const shelf = Array.from({ length: 700 }, (_, at) => ({
  id: 10 + at,
  name: `Cream ${at}`,
  ingredients_normalized: ['x'.repeat(10_000)],
}));
const app = openTestEndpoints(() => import('./savedProducts'), {
  'product-filters': [{ id: 1, name: 'Gel & Co 1' }, { id: 2 }, ...shelf],
});

test('lists and saved products', async () => {
  const { api, user } = app;
  const list = (await api.addANewList({ listName: 'summer', user: String(user.id) })).data.data;
  await api.editOneList(list.id, { listName: 'autumn' });
  expect((await api.getAllListData()).data.user_saved_lists).toContainEqual(
    expect.objectContaining({ listName: 'autumn' }),
  );
  expect((await api.getUserLists(1)).data.data).toHaveLength(1);

  const saved = (await api.saveSavedProduct({ product_details: 1, saved_lists: [list.id] })).data.data;
  await api.updateSavedProduct(saved.id, { personal_note: 'Morning' });
  await api.bulkAddSavedProducts([{ product_details: 2, saved_lists: [list.id] }]);
  const savedProducts = await api.getSavedProducts();
  expect(savedProducts).toHaveLength(2);
  expect(savedProducts.find(({ id }) => id === saved.id)).toMatchObject({
    personal_note: 'Morning',
    product_details: { name: 'Gel & Co 1' },
    saved_lists: [{ listName: 'autumn' }],
  });
  await api.editOneList(list.id, { listName: 'shelf' });
  expect((await user.get('user-datas/allCounts')).body).toMatchObject({
    countSavedProducts: 2,
    countShelf: 2,
  });
  await api.deleteSavedProduct(saved.id);
  await api.deleteSavedProductBulk({ id: { $in: savedProducts.map(({ id }) => id) } });
  expect(await api.getSavedProducts()).toEqual([]);
  await api.deleteOneList(list.id);
  expect((await api.getRecentStoreModeSessions()).data.log_store_modes).toEqual([]);
});

test('a shelf is read whole, however full it is', async () => {
  const { api, server } = app;
  const collector = await server.signIn('collector');
  storage.set('jwt', collector.session.jwt ?? '');
  const products = shelf.map(({ id }) => ({ product_details: id }));
  for (const from of [0, 200, 400, 600]) await api.bulkAddSavedProducts(products.slice(from, from + 200));
  const saved = await api.getSavedProducts();
  expect(saved.map(({ product_details }) => product_details?.id)).toEqual(
    products.map(({ product_details }) => product_details),
  );
});

test('years of shopping are read some sessions at a time, the last one first', async () => {
  const { api, server } = app;
  const shopper = await server.signIn('shopper');
  storage.set('jwt', shopper.session.jwt ?? '');
  const products = shelf.slice(0, 30).map(({ id }) => id);
  for (let visit = 1; visit <= 30; visit += 1)
    await shopper.post('log-store-modes', { data: { session: `Visit ${visit}`, products } });
  const read = async (before?: number) =>
    (await api.getRecentStoreModeSessions(before)).data.log_store_modes ?? [];
  const latest = await read();
  const others = await read(latest.at(-1)?.id);
  expect([...latest, ...others].map(({ session }) => session)).toEqual(
    Array.from({ length: 30 }, (_, at) => `Visit ${30 - at}`),
  );
});
