import 'fake-indexeddb/auto';

import { initialProduct, readProduct, type AddedProduct } from './addedProduct';
import { keepDraft, readDraft } from './addProductDraft';

const product = { ...initialProduct, ean: '04006381333931', name: 'Oak Balm', photoFront: 'blob:1', id: 7 };
const draft = {
  key: 'a',
  step: 'product',
  option: 'barcode',
  pageIndex: 3,
  detectedIngredients: null,
  notSkincareProduct: false,
  product,
} as const;

test.each<[opened: string, given: Partial<AddedProduct>, isFound: boolean]>([
  ['a page loaded anew', {}, true],
  ['a page with the barcode in its address', { ean: product.ean }, true],
  ['the same product, scanned anew', { ean: product.ean, name: 'Oak' }, true],
  ['another barcode', { ean: '04006381333948' }, false],
  ['another submission', { ean: product.ean, id: 8 }, false],
  ['a scan that brings its ingredients', { ingredients: 'Aqua' }, false],
])('what was entered is found again for its own product alone: %s', (_, given, isFound) => {
  keepDraft(draft);
  // After a reload the photo's address is no longer valid.
  const found = { ...draft, product: { ...product, photoFront: null } };
  expect(readDraft(readProduct(given))).toEqual(isFound ? expect.objectContaining(found) : undefined);
  expect(Boolean(readDraft(readProduct({})))).toBe(isFound);
});
