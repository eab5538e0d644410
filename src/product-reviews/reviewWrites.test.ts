import { act } from 'react-test-renderer';

import { openTestApp } from '../../scripts/jest/openTestApp';

const product = (id: number) => ({ id, name: `Gel ${id}`, super_group: 'cleanser' });

const load = async () => ({
  ...(await import('@/saved-products/queries')),
  ...(await import('@/server-access/endpoints/reviews')),
  ...(await import('@/server-access/outbox/entries')),
  ...(await import('./queries')),
  ...(await import('./reviewDraft')),
  ...(await import('./reviewWrites')),
});
const app = openTestApp(load, { 'product-filters': [product(1), product(2)] });
const { settled, until } = app;

const useScreen = () => ({
  draft: app.useReviewDraft(1),
  onList: app.useGetSavedProductsPerList('reviewed'),
  counted: app.useGetSingleProductReviews(1),
});
let now: () => ReturnType<typeof useScreen>;

const reviews = async () => (await app.getUserReviews()).data.product_reviews!;
const toasts = () => app.toastStore.getState().toasts.map(({ description }) => description);
const send = async (id: number, answers: object) => {
  app.keepInDraft(id, answers);
  await act(async () => app.sendReview(product(id), null));
  await until(() => app.allEntries().every(({ isRefused }) => isRefused));
  await settled();
};

beforeEach(async () => {
  await app.signIn();
  now = await app.show(useScreen);
  await settled();
});

test('a person has one review of a product, which stands on the list and in the figures', async () => {
  await app.saveNewReview({ data: { product: 2, product_id: 2, overall: 2 } });
  // The review stays saved when the recount of the product's reviews fails afterwards.
  await app.server.refuse({ path: '/api/product-reviews/get-acc', status: 500, times: 1 });
  await send(1, { overall: 4.5, texture: 11 });
  await send(1, { overall: 3 });
  expect(await reviews()).toMatchObject([
    { product_id: 2, overall: 2 },
    { product_id: 1, overall: 3, texture: null, productCategory: 'cleanser' },
  ]);
  await until(() => now().onList?.length === 1);
  const isCounted = () =>
    now().counted.data?.some(({ skinType, overall }) => skinType === 'overall' && overall === 3);
  await until(() => isCounted() ?? false);
  expect([now().onList, now().draft, toasts()]).toEqual([[1], {}, []]);
});

test('an answer that is changed while the review is on its way arrives too', async () => {
  await app.server.refuse({ path: '/api/product-reviews', method: 'POST', hold: true });
  app.keepInDraft(1, { overall: 4 });
  await act(async () => app.sendReview(product(1), null));
  app.keepInDraft(1, { overall: 2 });
  await app.server.letGo();
  await until(() => now().onList?.length === 1);
  expect([now().draft, await reviews()]).toEqual([{}, [expect.objectContaining({ overall: 2 })]]);
});

test('what the server will never take is told, and the answers are still there', async () => {
  await app.server.refuse({ path: '/api/product-reviews', method: 'POST', status: 400 });
  await send(1, { overall: 4 });
  expect([app.allEntries(), now().draft]).toEqual([[], { overall: 4 }]);
  expect(toasts()).toEqual([expect.stringContaining('Your answers are kept')]);
});
