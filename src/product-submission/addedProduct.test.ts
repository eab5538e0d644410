import { storage } from '@/platform/storage/storage';

import { readProduct, shownPrice } from './addedProduct';

test('the price of an earlier submission follows the currency, and a typed one keeps its figures', () => {
  const earlier = readProduct({ itemProduct: { price: 9.99 } });
  const typed = { ...earlier, price: 12 };
  const prices = ['EUR', 'HUF'].map((currency) => {
    storage.set('app.currency', currency);
    return [shownPrice(earlier), shownPrice(typed)];
  });
  expect(prices).toEqual([
    [9.99, 12],
    [3846.15, 12],
  ]);
});
