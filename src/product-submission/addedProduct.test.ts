import { storage } from '@/platform/storage/storage';

import { productOfBarcode, readProduct, shownPrice } from './addedProduct';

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

test('a barcode whose record says little takes nothing away that a scan has brought along', () => {
  const scan = readProduct({ name: 'Day Cream', photoFront: 'https://velora.example/front.png' });
  const record = { id: 7, ean: '04006000111117', brand: 'Corner Shop', name: null, image_main_link: null };
  expect({ ...scan, ...productOfBarcode(record.ean, record) }).toEqual({
    ...scan,
    ean: record.ean,
    db_ean: 7,
    brand: 'Corner Shop',
  });
});
