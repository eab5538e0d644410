import { openTestEndpoints } from '../../../scripts/jest/openTestEndpoints';

const app = openTestEndpoints(() => import('./savedProducts'));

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
  const savedProducts = (await api.getSavedProducts()).data.user_saved_products ?? [];
  expect(savedProducts).toHaveLength(2);
  expect(savedProducts.find(({ id }) => id === saved.id)).toMatchObject({
    personal_note: 'Morning',
    product_details: { name: 'Gel & Co 1' },
    saved_lists: [{ listName: 'autumn' }],
  });
  await api.deleteSavedProduct(saved.id);
  await api.deleteSavedProductBulk({ id: { $in: savedProducts.map(({ id }) => id) } });
  expect((await api.getSavedProducts()).data.user_saved_products).toEqual([]);
  await api.deleteOneList(list.id);
  expect((await api.getRecentStoreModeSessions()).data.log_store_modes).toEqual([]);
});
