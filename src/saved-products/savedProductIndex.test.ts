import type { SavedList, SavedProduct } from '@/server-access/endpoints/savedProducts';

import { getListCount, savedProductIndex } from './savedProductIndex';
import { transformSavedLists, transformSavedProducts } from './transformSavedProducts';

const list = (id: number, listName: string, createdAt = '2026-01-01T08:00:00.000Z'): SavedList => ({
  id,
  listName,
  createdAt,
});

test('of lists with one name the newest stays, at the place of the first; of equally old ones the first', () => {
  const lists = [
    list(1, 'shelf'),
    list(2, 'trip'),
    list(3, 'shelf', '2026-02-01T08:00:00.000Z'),
    list(4, 'trip'),
  ];
  expect(transformSavedLists(lists).map(({ id }) => id)).toEqual([3, 2]);
});

test('a scan is a product with its own photo, and is not mistaken for the product of the same number', () => {
  const scan = transformSavedProducts({
    id: 5,
    saved_lists: [list(1, 'shelf')],
    product_scan: {
      id: 7,
      name: 'My gel',
      brand: 'Mira',
      front_photo: 'https://x/1.png',
      output: { product_DB: { id: 99, name: 'unknown', oily: 0.8 } },
    },
  });
  const product: SavedProduct = { id: 6, product_details: { id: 7 }, saved_lists: [list(1, 'shelf')] };
  const again: SavedProduct = { id: 8, product_details: { id: 7 }, saved_lists: [] };
  const products = [scan, product, again];

  const item = {
    id: 7,
    saved_id: 5,
    name: 'My gel',
    oily: 0.8,
    isScan: true,
    image_list_link: 'https://x/1.png',
  };
  expect(savedProductIndex(products).scans.get(7)).toMatchObject({ scanSaved: true, product_details: item });
  expect(savedProductIndex(products).products.get(7)).toBe(product);
  expect(savedProductIndex(products).lists.shelf).toEqual([scan, product]);
  expect({ ...getListCount(['trip'], products) }).toEqual({ trip: 0, shelf: 2 });
});
