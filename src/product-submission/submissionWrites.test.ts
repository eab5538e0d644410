import { openTestApp } from '../../scripts/jest/openTestApp';

const app = openTestApp(async () => ({
  ...(await import('@/server-access/endpoints/scans')),
  ...(await import('@/server-access/outbox/entries')),
  ...(await import('./addedProduct')),
  ...(await import('./submissionWrites')),
}));
beforeEach(() => app.signIn());

test('a product whose answer was lost arrives once, however many its user has sent in before', async () => {
  const submit = (name: string, key?: string) =>
    app.submitProduct({ name, brand: 'Oak', extraInfo: { key } });
  for (let earlier = 0; earlier < 100; earlier += 1) await submit(`Cream ${earlier}`);
  await submit('Day Cream', 'lost');

  app.sendProduct({ key: 'lost', product: { ...app.initialProduct, name: 'Day Cream', brand: 'Oak' } });
  await app.until(() => app.allEntries().length === 0);
  const { meta } = (await app.getSubmittedProducts(1, 1)).data;
  expect(meta.pagination?.total).toBe(101);
});
