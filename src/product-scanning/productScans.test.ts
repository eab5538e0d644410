import { act } from 'react-test-renderer';

import { openTestApp } from '../../scripts/jest/openTestApp';

const app = openTestApp(async () => ({
  ...(await import('./analyzeIngredients')),
  ...(await import('./productScans')),
}));
beforeEach(() => app.signIn());

test('a scan without a name is called by the moment it was saved, and has one picture everywhere', () => {
  const output = { product_DB: { id: 900, name: 'Analysed', oily: 0.5 } };
  const scan = { id: 5, output, publishedAt: '2027-03-07T18:30:00.000Z', front_photo: 'https://x/1.png' };
  expect(app.transformScans({ ...scan, saved_product: { id: 8 } })).toMatchObject({
    id: 5,
    saved_id: 8,
    product_details: {
      id: 5,
      isScan: true,
      oily: 0.5,
      name: expect.stringMatching(/^March [78], 2027 /),
      image_hero_link: 'https://x/1.png',
      image_thumbnail_link: 'https://x/1.png',
    },
  });
});

test('a deleted scan leaves the list at once, and comes back when the server keeps it', async () => {
  for (const name of ['First', 'Second']) await app.analyzeIngredients('Aqua', null, 1, 'saveScan', { name });
  const screen = await app.show(() => ({
    scans: app.useGetScannedProducts(),
    update: app.useUpdateScanProduct(),
  }));
  const names = () => screen().scans.data?.map((scan) => scan.product_details.name);
  await app.until(() => names()?.length === 2);
  const deleted = { publishedAt: null, front_photo: null, name: null, brand: null };
  const id = screen().scans.data![0]!.id;
  const kept = names();

  await app.server.refuse({
    path: '/api/product-scans',
    method: 'PUT',
    status: 400,
    hold: true,
    body: { error: { message: 'Not today' } },
  });
  await act(async () => screen().update.mutate({ id, data: deleted }));
  await app.until(() => names()?.length === 1);
  await app.server.letGo();
  await app.settled();
  expect(names()).toEqual(kept);
  expect(app.toastStore.getState().toasts).toMatchObject([{ description: 'Not today' }]);

  await app.server.allowAll();
  await act(async () => screen().update.mutate({ id, data: deleted }));
  await app.settled();
  expect(names()).toEqual(kept?.slice(1));
});
