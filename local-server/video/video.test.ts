import { openHttpServer, type HttpServer } from '../frame/httpServer';
import { createNeighbours, type NeighbourOptions } from '../neighbours';
import { createSearchIndexes } from '../search/searchIndexes';

let server: HttpServer;
beforeAll(async () => {
  const context = { dataDir: '', now: Date.now, log: () => undefined };
  const search = createSearchIndexes();
  search['product-filter'].put([
    { id: 7, name: 'Balm <b>1</b>', brand: 'Oak', sub_group: 'lip care' },
    { id: 8, name: 'Meadow' },
  ]);
  search.ean.put([
    { id: 7, ean: '02000000000800', product_details: 7 },
    { id: 8, ean: '02000000000879', product_details: 8 },
  ]);
  const options: Partial<NeighbourOptions> = { search };
  server = await openHttpServer({ services: createNeighbours(context, options as NeighbourOptions) });
});
afterAll(() => server.close());
const ask = (path: string, headers = {}) => fetch(`http://127.0.0.1:${server.port}${path}`, { headers });

test('a video is sent whole and in parts, as players ask for it', async () => {
  const film = Buffer.from(await (await ask('/video/lesson-3/medium.mp4')).arrayBuffer());
  expect(film.subarray(0, 4).toString('hex')).toBe('1a45dfa3');
  const part = await ask('/video/lesson-3/medium.mp4', { range: 'bytes=100-' });
  expect([part.status, part.headers.get('content-range')]).toEqual([
    206,
    `bytes 100-${film.length - 1}/${film.length}`,
  ]);
  expect(Buffer.from(await part.arrayBuffer()).equals(film.subarray(100))).toBe(true);
  expect((await ask('/video/lesson-3/medium.mp4', { range: `bytes=${film.length}-` })).status).toBe(416);
  expect((await ask('/video/lesson-3/thumbnail.png')).headers.get('content-type')).toBe('image/jpeg');
  for (const path of ['/video/embed/%22%3E', '/video/a.b/thumbnail.png', '/video/1/x']) {
    expect((await ask(path)).status).toBe(404);
  }
});

test('a photo waits for one of somebody else at most, however many they ask for', async () => {
  const order: string[] = [];
  const draw = async (address: string, size: number) => {
    const headers = { 'x-forwarded-for': address };
    await (await ask(`/stock-photos/photos/1/x.jpeg?w=${size}&blur=240`, headers)).arrayBuffer();
    order.push(address);
  };
  const many = Array.from({ length: 6 }, () => draw('203.0.113.1', 2400));
  await many[0];
  await Promise.all([...many, draw('203.0.113.2', 100)]);
  expect(order.at(-1)).toBe('203.0.113.1');
});

test('the barcode site lists what the address names, in the form of the real one', async () => {
  const page = await (await ask('/barcode-site/oak-balm')).text();
  expect(page).toContain('<p>Balm &#60;b&#62;1&#60;/b&#62;</p><p>Barcode: 2000000000800</p>');
  expect(await (await ask('/barcode-site/meadow')).text()).toContain('<p>Meadow</p>');
  expect(await (await ask('/barcode-site/elm')).text()).toContain('No product has these words');
  expect((await ask('/barcode-site/%')).status).toBe(400);
});
