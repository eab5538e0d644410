import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { openHttpServer, type HttpServer } from './httpServer';
import { createWebApp } from './webApp';

const folder = mkdtempSync(join(tmpdir(), 'velora-web-'));
const web = join(folder, 'web');
const script = `js/index-${'0a'.repeat(10)}.js`;
let server: HttpServer;

beforeAll(async () => {
  mkdirSync(join(web, 'js'), { recursive: true });
  writeFileSync(join(folder, 'secret.txt'), 'secret');
  writeFileSync(join(web, '.sources'), 'hidden');
  writeFileSync(join(web, '.content-policy'), "img-src 'self' OWN-ADDRESSES");
  writeFileSync(join(web, 'index.html'), 'page');
  writeFileSync(join(web, script), 'script');
  writeFileSync(join(web, `${script}.br`), 'small');
  server = await openHttpServer({ services: [createWebApp(web)] });
});
afterAll(async () => {
  await server.close();
  rmSync(folder, { recursive: true });
});

/** `fetch` would normalise "..", so the request is written by hand. */
const get = (path: string, headers = {}, method = 'GET') =>
  new Promise<{ status?: number; body: string; headers: NodeJS.Dict<string | string[]> }>(
    (resolve, reject) => {
      request({ port: server.port, path, headers, method }, (answer) => {
        let body = '';
        answer.on('data', (chunk) => (body += chunk));
        answer.on('end', () => resolve({ status: answer.statusCode, body, headers: answer.headers }));
      })
        .on('error', reject)
        .end();
    },
  );

test.each([
  ['/', 200, 'page'],
  ['/ProfileStack/Settings?x=1', 200, 'page'],
  ['/ProfileStack/%E0%A4%A', 200, 'page'],
  [`/${script}`, 200, 'script'],
  ['/js/gone.js', 404, undefined],
  ['/../secret.txt', 404, undefined],
  ['/..%2fsecret.txt', 404, undefined],
  ['/js/..%5c..%5c..%5csecret.txt', 404, undefined],
  ['/.sources', 200, 'page'],
])('%s is answered with %s', async (path, status, body) => {
  const answer = await get(path);
  expect(answer.status).toBe(status);
  if (body) expect(answer.body).toBe(body);
  expect(answer.body).not.toContain('secret');
});

test('files are sent in their smallest form and asked for again only when they can change', async () => {
  const packed = await get(`/${script}`, { 'accept-encoding': 'gzip, br' });
  expect(packed.body).toBe('small');
  expect(packed.headers).toMatchObject({
    'content-encoding': 'br',
    'content-type': 'text/javascript; charset=utf-8',
    'cache-control': 'public, max-age=31536000, immutable',
  });
  const page = await get('/');
  expect(page.headers).toMatchObject({
    'cache-control': 'no-cache',
    'content-security-policy': expect.stringMatching(
      /^img-src 'self' http:\/\/localhost:\* http:\/\/[\d.]+:\*/,
    ),
    'x-content-type-options': 'nosniff',
  });
  expect((await get('/', { 'if-none-match': page.headers.etag })).status).toBe(304);
  expect(await get('/', {}, 'HEAD')).toMatchObject({ status: 200, body: '' });
});
