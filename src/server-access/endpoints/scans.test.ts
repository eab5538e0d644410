import { openTestEndpoints } from '../../../scripts/jest/openTestEndpoints';

const app = openTestEndpoints(
  async () => ({
    ...(await import('./scans')),
    ...(await import('./uploads')),
  }),
  {
    eans: [{ id: 1, ean: '00000000000017' }],
  },
);

test('scans and submitted products with their photos', async () => {
  const { api, server, user, mine } = app;
  const pasted = {
    ingredients_text: 'Aqua, Glycerin, Salicylic Acid',
    sub_group: 'gel cleanser',
    consistency: 'gel',
    user_str: String(user.id),
    vision: false,
  };
  const scan = (await api.analyzeScanPaste(pasted)).data;
  if (scan === 'timeout') throw new Error('The analysis took too long');
  expect(scan.output?.product_DB).toBeTruthy();
  expect((await api.getScan(scan.id)).data.data).toMatchObject({ id: scan.id, publishedAt: null });
  await api.updateAnalyzedScan(scan.id, { name: 'My gel', publishedAt: new Date().toISOString() });
  expect((await api.getScan(scan.id)).data.data).toMatchObject({ name: 'My gel' });
  expect((await api.getScannedProducts(1)).data.data[0]).toMatchObject({ id: scan.id, name: 'My gel' });
  expect((await api.getScannedProductsToday(user.id, '2020-01-01T00:00:00.000Z')).data.meta).toMatchObject({
    total: 1,
  });
  await api.analyzeProductPhoto({ img_url: `${server.url}/shelf.png`, gs_url: 'gs://bucket/shelf.png' });

  const submission = (await api.submitProduct({ name: 'New gel', brand: 'Aqua+', country: 'ES' })).data.data;
  await api.editSubmittedProduct(submission.id, { price: 12 });
  const photo = `data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==`;
  const [file] = await api.uploadPhoto(photo, {
    name: 'submitted_front_new-gel',
    ref: 'api::submitted-product.submitted-product',
    refId: submission.id,
    field: 'frontPhoto',
  });
  expect(file?.formats?.small?.url).toMatch(/^http/);
  const submitted = (await api.getSubmittedProducts(1, 20)).data;
  expect(submitted.data[0]).toMatchObject({
    name: 'New gel',
    price: 12,
    message: null,
    frontPhoto: { url: expect.any(String) },
  });
  expect(submitted.meta.pagination.total).toBe(1);
  await api.submitProductLink({ ...mine, ean_id: 1, ean: '00000000000017', product_details: 1 });
});
