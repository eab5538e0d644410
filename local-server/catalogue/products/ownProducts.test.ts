import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { dangerousIngredients } from '@/product-knowledge/ingredients/labelDoubt';
import { cardWarning } from '@/product-knowledge/productWarning';

import { catalogueOf } from '../catalogueOf';
import { createOwnProducts, readOwnProducts } from './ownProducts';

const cream = {
  id: 7,
  brand: 'Rosé & Co',
  name: 'Calm Day Cream SPF 30',
  category: 'day cream spf',
  consistency: 'cream',
  ingredients: 'Aqua, Glycerin, Zinc Oxide, Panthenol, Parfum',
  picture: 'https://shop.example/7.jpg',
  barcodes: ['4006381333931'],
  price: 12.5,
};
const serum = { id: 3, brand: 'Rosé & Co', name: 'Serum', ingredients: 'Aqua, Niacinamide', offers: null };

test('an own list in the data folder is read and judged like other products, and nothing invented is left', () => {
  const dataDir = mkdtempSync(join(tmpdir(), 'velora-products-'));
  const open = () => catalogueOf({ dataDir, now: Date.now, log: () => undefined }, true);
  const { version } = open();
  writeFileSync(join(dataDir, 'products.json'), JSON.stringify([cream, serum]));
  expect(open().version).not.toBe(version);
  const catalogue = open().create();
  rmSync(dataDir, { recursive: true });
  expect(catalogue['product-filters']).toHaveLength(2);
  expect(catalogue['product-filters']![0]).toMatchObject({
    id: 7,
    brand_details: 3,
    product_details: 7,
    price_euro: 12.5,
    super_group: 'moisturizer',
    spf: 30,
    tag_fragrance: true,
    image_list_link: cream.picture,
    ingredients_normalized: expect.arrayContaining(['Panthenol']),
  });
  expect(catalogue['product-details']![0]).toMatchObject({ id: 7, lvl_fragrance: 1 });
  expect(catalogue.eans).toMatchObject([{ id: 7, ean: '04006381333931', product_details: 7 }]);
  expect(catalogue.brands).toMatchObject([{ id: 3, brand: 'Rosé & Co', products: 2 }]);
  expect(catalogue['user-tags']).toContainEqual({ id: 8, tag: 'follow_ros____co' });
  for (const invented of ['product-reviews', 'compare-products', 'user-saved-contents', 'global-messages'])
    expect(catalogue[invented]).toEqual([]);
});

test('a product of whose ingredients too few are known says itself that it has no scores', () => {
  const herbal = { ...serum, ingredients: 'Aqua, Achillea Moschata Extract, Gentiana Punctata Root Extract' };
  const catalogue = createOwnProducts(readOwnProducts(JSON.stringify([herbal])), 0);
  expect(catalogue['product-filters']).toMatchObject([{ normal: null, oily: null }]);
});

test('an own product with a medicine or a strong peel is warned of like a scanned one', () => {
  const list = [
    { ...serum, ingredients: 'Tretinoin 0.05%, Water, Stearic Acid, Glycerin' },
    { ...serum, id: 4, ingredients: 'Water, Glycolic Acid (40% unbuffered), Glycerin' },
  ];
  const products = createOwnProducts(readOwnProducts(JSON.stringify(list)), 0)['product-filters'];
  const adult = { isPregnant: false, isTeenager: false, isBelow15: false };
  const warnings = products.map(({ ingredient_filter }) => cardWarning({ ingredient_filter }, adult));
  expect(warnings).toEqual(['medicine', 'tooStrong']);
  expect(dangerousIngredients(products[1], 'burning')).toEqual(['Glycolic Acid']);
});

test('a list may begin with a byte order mark and hold empty rows, but no letters that are lost', () => {
  const list = JSON.stringify([null, { ...serum, offers: [null], barcodes: [null] }]);
  expect(readOwnProducts(`\uFEFF${list}`)).toEqual([{ ...serum, offers: [], barcodes: [] }]);
  const saved = Buffer.from(JSON.stringify([cream]), 'latin1').toString('utf8');
  expect(() => readOwnProducts(saved)).toThrow('UTF-8');
});

test('a price may be a text, and a field that nothing reads is told', () => {
  const told: string[] = [];
  const offer = { region: 'DE', store_group: 'Notino', currency: 'EUR' };
  const products = readOwnProducts(
    JSON.stringify([
      { ...cream, price: '12,50', barcode: '1' },
      { ...serum, price: '', offers: [{ ...offer, price: '9.9', link: '/' }] },
    ]),
    (line) => told.push(line),
  );
  const prices = createOwnProducts(products, 0)['product-filters'].map(({ price_euro }) => price_euro);
  expect(prices).toEqual([12.5, 9.9]);
  expect(told).toEqual([
    expect.stringContaining('Not read: barcode.'),
    expect.stringContaining('Not read: link.'),
  ]);
});

test('a list that holds mistakes is refused, and every one of them is named', () => {
  const list = [
    cream,
    cream,
    { ...serum, id: 2_000_000, category: 'creme' },
    { ...serum, ingredients: undefined, barcodes: ['12'] },
    { ...serum, id: 4, offers: [{ region: 'DE', currency: 'Euro' }], since: 'soon' },
    { ...serum, id: 6, name: ' ' },
    { ...serum, id: 5, price: '1.250', picture: '5.jpg', barcodes: '4006381333931', offers: {} },
  ];
  const read = () => readOwnProducts(JSON.stringify(list));
  for (const fault of [
    'Product 7: this id is given twice',
    'Product 2000000: "id" must be',
    'Product 2000000: the category "creme" is unknown',
    'Product 3: "brand", "name" and "ingredients"',
    'Product 3: "barcodes"',
    'Product 4: "since" must be a date',
    'Product 4: an offer has an unknown currency',
    'Product 4: the "price" of an offer',
    'Product 6: "brand", "name" and',
    'Product 5: "price" must be a number',
    'Product 5: "picture"',
    'Product 5: "barcodes" must be a list',
    'Product 5: "offers" must be a list',
  ])
    expect(read).toThrow(fault);
});
