import { openHttpServer, type HttpServer } from './httpServer';
import type { Service } from './service';
import { createTestClock } from './testClock';
import { createTestSwitches } from './testSwitches';

const clock = createTestClock();
const echo: Service = {
  name: 'echo',
  handle: async (request) => ({ status: 200, body: (await request.json()) as object }),
};
let server: HttpServer;

beforeAll(async () => {
  const services = [createTestSwitches(clock), echo];
  server = await openHttpServer({ services });
});
afterAll(() => server.close());

const call = (path: string, body?: object, method = 'POST') =>
  fetch(`http://127.0.0.1:${server.port}${path}`, { method, body: body && JSON.stringify(body) });
const statuses = async (...paths: string[]) => {
  const found = [];
  for (const path of paths)
    found.push(
      await call(path, {}).then(
        ({ status }) => status,
        () => 'broken',
      ),
    );
  return found;
};

test('requests fail as often as asked, or break, until all are allowed again', async () => {
  await call('/_test/switches', { path: '/a', status: 503, times: 2 });
  await call('/_test/switches', { path: '/b', drop: true });
  expect(await statuses('/a', '/ab', '/a', '/b', '/c')).toEqual([503, 503, 200, 'broken', 200]);
  await call('/_test/switches', undefined, 'DELETE');
  expect(await statuses('/b')).toEqual([200]);
});

test('a held answer comes as its switch says when it is let go, also if the request is late', async () => {
  await call('/_test/switches', { path: '/a', status: 503, times: 2, hold: true });
  const answered = jest.fn();
  const answer = statuses('/a').finally(answered);
  expect(await statuses('/b')).toEqual([200]);
  expect(answered).not.toHaveBeenCalled();
  await call('/_test/held', undefined, 'DELETE');
  expect(await answer).toEqual([503]);
  expect(await statuses('/a', '/a')).toEqual([503, 200]);
});

test('a test reads what was sent, though the service read it too', async () => {
  await call('/_test/requests', undefined, 'DELETE');
  expect(await (await call('/x?y=%2F', { z: 1 })).json()).toEqual({ z: 1 });
  const [seen] = await (await call('/_test/requests', undefined, 'GET')).json();
  expect(seen).toMatchObject({ method: 'POST', path: '/x', query: 'y=%2F', body: '{"z":1}' });
});

test('the clock runs on from where it was set', async () => {
  await call('/_test/clock', { now: '2026-03-29T00:59:00Z' });
  expect(new Date(clock.now()).toISOString()).toMatch(/^2026-03-29T00:59:0/);
  await call('/_test/clock', undefined, 'DELETE');
  expect(Math.abs(clock.now() - Date.now())).toBeLessThan(1000);
});

test('a body that is no JSON, and one that is too large, are told as such', async () => {
  const send = (body: string) => fetch(`http://127.0.0.1:${server.port}/x`, { method: 'POST', body });
  expect((await send('{"a":')).status).toBe(400);
  expect((await send(' '.repeat(41 * 1024 * 1024))).status).toBe(413);
  expect((await send('{}')).status).toBe(200);
});
