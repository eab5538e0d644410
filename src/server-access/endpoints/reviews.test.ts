import { openTestEndpoints } from '../../../scripts/jest/openTestEndpoints';

const app = openTestEndpoints(() => import('./reviews'));

test('reviews by their writer and by skin type', async () => {
  const { api } = app;
  const review = { overall: 4.5, valueForMoney: 5, product: 1, product_id: 1, userSkinType: 'oily' };
  const written = (await api.saveNewReview({ data: review })).data.data;
  await api.updateReview(written.id, { data: { overall: 3 } });
  expect((await api.getReview(written.id)).data.data.overall).toBe(3);
  expect((await api.getUserReviews()).data.product_reviews).toHaveLength(1);
  expect((await api.getRecentReviews()).data.data[0]?.product?.name).toBe('Gel & Co 1');
  for (const groups of [await api.getSingleProductReviews(1), await api.getSingleProductReviewsNoCache(1)]) {
    expect(groups.data).toContainEqual(
      expect.objectContaining({ skinType: 'overall', reviewCount: expect.any(Number) }),
    );
  }
});
