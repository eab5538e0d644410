import { execFile } from 'node:child_process';
import { promisify } from 'node:util';

import { Meilisearch } from 'meilisearch';

import { product_catalog_fields_tags } from '@/product-knowledge/productFields';
import { skin_concerns, skinTypes } from '@/product-knowledge/skin/skinModel';

import { type HttpServer, openHttpServer } from '../frame/httpServer';
import { createSearchIndexes } from './searchIndexes';
import { createSearchService } from './searchService';
import settings from './searchSettings.json';

const context = { dataDir: '', now: () => 0, log: () => undefined };
const product = (id: number, name: string, brand: string, more: object = {}) => ({
  id,
  name,
  brand,
  sub_group: 'gel cleanser',
  ingredients_normalized: ['Water', 'Niacinamide'],
  image_list_link: `/pictures/products/${id}/list.svg`,
  ...more,
});

let server: HttpServer;
let address: string;
const indexes = createSearchIndexes();
const client = (apiKey = 'the key') => new Meilisearch({ host: address, apiKey });

beforeAll(async () => {
  indexes['product-filter'].put([
    product(1, 'Calm Water Gel', 'Norrlyn', { oily: 0.9, price_euro_affiliates: 12 }),
    product(2, 'Calming Cream', 'Norrlyn', { oily: 0.2, price_euro_affiliates: 8 }),
    product(3, 'Crème de Nuit', 'Maison Calm', { oily: 0.9, price_euro_affiliates: null }),
    product(4, 'Salicylic Wash', 'Tidewren', { oily: 0.7, ingredients_normalized: ['Salicylic Acid'] }),
  ]);
  indexes.ean.put([
    { id: 1, ean: '04006381333931', name: 'Calm Water Gel', product_details: 1 },
    { id: 2, ean: '04006381333948', name: 'Unknown to the catalogue' },
  ]);
  const service = createSearchService(context, indexes, 'the key', 'the admin key');
  server = await openHttpServer({ services: [service] });
  address = `http://127.0.0.1:${server.port}/search`;
});
afterAll(() => server.close());

const idsFor = async (text: string, options: object = {}) =>
  (await client().index('product-filter').search(text, options)).hits.map((hit) => hit.id);

test.each<[reason: string, text: string, ids: number[]]>([
  ['a whole word before the beginning of one, a name before a brand', 'calm', [1, 2, 3]],
  ['the last word while it is typed', 'calm wat', [1, 3]],
  ['a typing error', 'salycilic wash', [4]],
  ['an accent that was left out', 'creme de nuit', [3, 2]],
  ['brand and name in one text', 'norrlyn gel', [1, 2]],
  ['an ingredient', 'niacin', [1, 2, 3]],
  ['two words written as one', 'watergel', [1]],
  ['one word written as two', 'nor rlyn', [1, 2]],
  ['no beginnings of words once a blank has ended the word', 'niacin ', []],
  ['a kind of product by its German name', 'Reiniger wash', [4, 1, 2, 3]],
  ['a kind whose name has several words', 'leche limpiadora', [2]],
  ['a word that nothing holds', 'shampoo', []],
  ['signs without a word', '?!', [1, 2, 3, 4]],
])('finds %s', async (_reason, text, ids) => {
  expect(await idsFor(text)).toEqual(ids);
});

test('sorts by one field after the other, products without a value last, and pages', async () => {
  const sort = ['oily:desc', 'price_euro_affiliates:asc'];
  expect(await idsFor('', { sort })).toEqual([1, 3, 4, 2]);
  expect(await idsFor('', { sort: ['price_euro_affiliates:desc'] })).toEqual([1, 2, 3, 4]);
  const page = await client().index('product-filter').search('', { sort, offset: 1, limit: 2 });
  expect(page.hits.map((hit) => hit.id)).toEqual([3, 4]);
  expect(page).toMatchObject({ estimatedTotalHits: 4, offset: 1, limit: 2, query: '' });
});

test('a barcode finds its own product only, as the catalogue holds it now', async () => {
  indexes['product-filter'].put([product(1, 'Calm Water Gel', 'Norrlyn', { oily: 0.95 })]);
  const lookUp = async (code: string) => (await client().index('ean').search(code)).hits;
  expect(await lookUp('04006381333931')).toMatchObject([{ id: 1, product_details: { id: 1, oily: 0.95 } }]);
  expect(await lookUp('04006381333930')).toEqual([]);
  expect((await lookUp('04006381333948'))[0]).not.toHaveProperty('product_details');
});

test('hands out only the fields asked for, and pictures with their whole address', async () => {
  const { hits } = await client()
    .index('product-filter')
    .search('wash', { attributesToRetrieve: ['id', 'image_list_link'] });
  expect(hits).toEqual([
    { id: 4, image_list_link: `http://127.0.0.1:${server.port}/pictures/products/4/list.svg` },
  ]);
});

test('a letter that is a word finds products with this word before any with its beginning', async () => {
  indexes['product-filter'].put([
    product(7, 'Vitamin E Concentrate', 'Tidewren', { oily: 0.9 }),
    product(8, 'Vitamin C Drops', 'Tidewren', { oily: 0.5 }),
  ]);
  expect(await idsFor('vitamin c', { sort: ['oily:desc'] })).toEqual([8, 7]);
  indexes['product-filter'].remove(7);
  indexes['product-filter'].remove(8);
});

test('a changed product is found by its new name, a removed one not at all', async () => {
  indexes['product-filter'].put([product(9, 'Oat Veil', 'Tidewren')]);
  indexes['product-filter'].put([product(9, 'Barley Veil', 'Tidewren')]);
  expect([await idsFor('oat veil'), await idsFor('barley')]).toEqual([[], [9]]);
  indexes['product-filter'].remove(9);
  expect(await idsFor('barley')).toEqual([]);
});

test.each<[status: number, code: string, key: string, index: string, options: object]>([
  [400, 'invalid_search_filter', 'the key', 'product-filter', { filter: 'oily >=' }],
  [400, 'invalid_search_sort', 'the key', 'product-filter', { sort: ['ingredients_normalized:asc'] }],
  [400, 'invalid_search_limit', 'the key', 'product-filter', { limit: -1 }],
  [413, 'payload_too_large', 'the key', 'product-filter', { filter: Array(7000).fill('id = 1') }],
  [403, 'invalid_api_key', 'another key', 'product-filter', {}],
  [404, 'index_not_found', 'the key', 'constructor', {}],
])('answers %i %s in the form that the client reads', async (status, code, key, index, options) => {
  await expect(client(key).index(index).search('', options)).rejects.toMatchObject({
    response: { status },
    cause: { code, message: expect.any(String) },
  });
});

test("a search with all of the app's filters is far from too long", async () => {
  const brands = Array.from({ length: 4000 }, (_, at) => `"Brand ${at}"`);
  expect(await idsFor('', { filter: [`brand IN [${brands.join()}]`] })).toEqual([]);
});

test('the settings name every field that the app filters and sorts by', () => {
  const { filterableAttributes, sortableAttributes } = settings['product-filter'];
  const scores = [...skinTypes, ...skin_concerns];
  expect(filterableAttributes).toEqual(expect.arrayContaining([...scores, ...product_catalog_fields_tags]));
  expect(sortableAttributes).toEqual(expect.arrayContaining(scores));
});

test('the command for operators fills an empty search server, and nobody fills it without the key', async () => {
  const empty = createSearchIndexes();
  for (const index of Object.values(empty)) index.declare({ searchable: [], filterable: [], sortable: [] });
  const services = [createSearchService(context, empty, 'local-search-key', 'secret')];
  const target = await openHttpServer({ services });
  const fill = (SEARCH_ADMIN_KEY: string) => {
    const [to, from] = [`http://127.0.0.1:${target.port}/search`, address.replace(/\/search$/, '')];
    const env = {
      ...process.env,
      SEARCH_ADMIN_KEY,
      SEARCH_KEY: 'the key',
      EXPO_PUBLIC_SERVER_URL: 'https://velora.example',
    };
    return promisify(execFile)(process.execPath, ['scripts/fillSearch.mjs', to, from], { env });
  };
  await expect(fill('local-search-key')).rejects.toThrow("The search server isn't filled: ");
  expect(empty['product-filter'].size).toBe(0);
  await fill('secret');
  const found = empty['product-filter'].search({
    text: 'calm',
    filter: 'oily >= 0.9',
    sort: ['oily:desc'],
    offset: 0,
    limit: 9,
  });
  expect(found.hits).toMatchObject(
    [1, 3].map((id) => ({ id, image_list_link: `https://velora.example/pictures/products/${id}/list.svg` })),
  );
  await target.close();
});
