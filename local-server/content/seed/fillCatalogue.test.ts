import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { getShape } from '../collections/shape';
import { openContentStore, readRow, type ContentStore } from '../contentStore';
import { sql } from '../query/sql';
import { linkBarcode } from '../write/linkBarcode';
import { createRecord } from '../write/writeRecords';
import { fillCatalogue } from './fillCatalogue';

const dataDir = mkdtempSync(join(tmpdir(), 'velora-catalogue-'));
const store: ContentStore = openContentStore({ dataDir, now: Date.now, log: () => undefined });
afterAll(() => {
  store.close();
  rmSync(dataDir, { recursive: true });
});

const catalogue = (version: string, name: string) => ({
  version,
  create: () => ({
    'product-filters': [{ id: 1, name, number_of_reviews: 0 }],
    eans: [{ id: 1, ean: '00000000000017', product_details: null }],
    // An owner without an account.
    'compare-products': name === 'Old' ? [{ id: 1, owner: 7 }] : [],
  }),
});
const all = (collection: string) => store.rows(collection, sql('')).map(readRow);

test('a new version of the catalogue replaces its records and keeps what users added to them', () => {
  fillCatalogue(store, catalogue('1', 'Old'));
  const { id: user } = store.insert('users', 0, { uid: 'ana' });
  createRecord(store, getShape('product-reviews'), { product: 1, overall: 4 }, user);
  linkBarcode(store, '00000000000017', { id: 1, name: 'Old' }, user);
  fillCatalogue(store, catalogue('1', 'Not read again'));
  expect(all('product-filters')).toMatchObject([{ name: 'Old', number_of_reviews: 1 }]);

  fillCatalogue(store, catalogue('2', 'New'));
  expect(all('product-filters')).toMatchObject([{ name: 'New', number_of_reviews: 1, review_score: 4 }]);
  expect(all('eans')).toMatchObject([{ product_details: 1 }]);
  expect(all('compare-products')).toEqual([]);
});
