import type { IncomingHttpHeaders } from 'node:http';

import english from '../../src/ui-texts/en.json';
import { createCatalogue } from '../catalogue/createCatalogue';
import type { ServerRequest } from '../frame/service';
import { createSearchIndexes } from '../search/searchIndexes';
import { createWebsiteService } from '../websites/websiteService';
import { createPictureService } from './pictureService';
import { barcodeBits } from './productPictures';

const catalogue = createCatalogue();
const search = createSearchIndexes();
search['product-filter'].put(catalogue['product-filters']!);
const pictures = createPictureService(search);
const websites = createWebsiteService(search);

async function get(path: string, headers: IncomingHttpHeaders = {}) {
  const request = { method: 'GET', path, query: '', headers } as ServerRequest;
  const service = path.startsWith('/shops/') ? websites : pictures;
  return service.handle(request).catch((error: { status: number }) => ({
    status: error.status,
    headers: {} as Record<string, string>,
    body: '',
  }));
}

test('every picture and shop that a record links to is there, and small', async () => {
  const { 'product-filters': products, 'product-details': _, ...others } = catalogue;
  const text = JSON.stringify([products!.filter(({ id }) => id % 40 === 1), others]);
  const links = new Set([...text.matchAll(/(?<=["(])\/(?:pictures|shops)\/[^")]+/g)].map(([link]) => link));
  expect(links.size).toBeGreaterThan(500);
  const broken: string[] = [];
  let bytes = 0;
  for (const link of links) {
    const answer = await get(link);
    if (answer?.status !== 200 || !/^<(svg|!doctype)/.test(String(answer.body))) broken.push(link);
    if (!link.includes('/flags/')) bytes += String(answer?.body).length;
  }
  expect(broken).toEqual([]);
  expect(bytes / links.size).toBeLessThan(5000);
});

test('every slide of the tours has its picture', async () => {
  for (const slide of Object.keys(english.walkthrough)) {
    const answer = await get(`/pictures/tours/${slide}.svg`);
    expect([slide, answer?.status]).toEqual([slide, 200]);
  }
});

test('a picture is drawn alike each time, and not sent again to whoever has it', async () => {
  const first = await get('/pictures/products/300/main.svg');
  const again = await get('/pictures/products/300/main.svg');
  expect(again).toEqual(first);
  const etag = first?.headers?.etag;
  expect(await get('/pictures/products/300/main.svg', { 'if-none-match': etag })).toMatchObject({
    status: 304,
  });
});

test.each([
  '/pictures/products/999999999/main.svg',
  '/pictures/products/300/constructor.svg',
  '/pictures/products/300.svg',
  '/pictures/scenes/toString.svg',
  '/pictures/flags/..%2f..%2fpackage.svg',
  '/pictures/flags/qq.svg',
  '/pictures/%E0%A4%A/x.svg',
  '/pictures/brands/300.svg',
  '/pictures',
])('%s is not found', async (path) => {
  expect(await get(path)).toMatchObject({ status: 404 });
});

test('a name that somebody typed stays text', async () => {
  search['product-filter'].put([
    { id: 5_000_000, name: '</text><script>alert(1)</script>', brand: 'A & "B"' },
  ]);
  const { body } = (await get('/pictures/products/5000000/back.svg'))!;
  expect(body).not.toContain('<script');
  expect(body).toContain('A &#38; &#34;B&#34;');
});

test('prints the bars of a code as the standard has them', () => {
  expect(barcodeBits('4003994155486')).toBe(
    `101${['0001101', '0100111', '0111101', '0001011', '0010111', '0011101'].join('')}01010${['1100110', '1001110', '1001110', '1011100', '1001000', '1010000'].join('')}101`,
  );
});
