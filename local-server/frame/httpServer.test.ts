import { EventEmitter } from 'node:events';
import { createReadStream } from 'node:fs';
import { request, type Server } from 'node:http';

import { openHttpServer } from './httpServer';
import { createPublicAddress } from './publicAddress';
import type { Service } from './service';
import { acceptAll, takeTurns } from './takeTurns';

test('a file that vanishes while its head is asked for ends no server', async () => {
  let closed: Promise<unknown> | undefined;
  const service: Service = {
    name: 'files',
    async handle() {
      const body = createReadStream('/nowhere/app.js');
      closed = new Promise<void>((resolve) => body.on('close', resolve));
      return { status: 200, body };
    },
  };
  const server = await openHttpServer({ services: [service] });
  const { status } = await fetch(`http://127.0.0.1:${server.port}/app.js`, { method: 'HEAD' });
  // Waits for the stream to close: an error that the server doesn't handle would fail this test.
  await closed;
  await server.close();
  expect(status).toBe(200);
});

test('a long answer travels compressed to whoever can read it so', async () => {
  const products = Array.from({ length: 500 }, (_, id) => ({ id, name: 'Calm Day Cream' }));
  const service: Service = { name: 'shelf', handle: async () => ({ status: 200, body: products }) };
  const server = await openHttpServer({ services: [service] });
  const ask = async (encoding: string) => {
    const headers = { 'accept-encoding': encoding };
    const answer = await fetch(`http://127.0.0.1:${server.port}/`, { headers });
    return [answer.headers.get('content-encoding'), await answer.json()];
  };
  expect([await ask('gzip, br'), await ask('identity')]).toEqual([
    ['gzip', products],
    [null, products],
  ]);
  await server.close();
});

test('whoever sends many requests at once lets those of others through, whatever tokens they show', async () => {
  const served = async (...senders: [address: string, token: string][]) => {
    const turn = takeTurns();
    const order: string[] = [];
    await Promise.all(senders.map((sender) => turn(...sender).then(() => order.push(sender.join(' ')))));
    return order;
  };
  expect(await served(['a', 'ana'], ['a', 'ana'], ['a', 'ana'], ['b', 'bob'])).toEqual([
    'a ana',
    'b bob',
    'a ana',
    'a ana',
  ]);
  expect(await served(['a', '1'], ['a', '2'], ['a', '3'], ['b', 'bob'])).toEqual([
    'a 1',
    'b bob',
    'a 2',
    'a 3',
  ]);
  // People who share an address, as at home, take turns by their tokens.
  expect(await served(['a', 'ana'], ['a', 'ana'], ['a', 'ana'], ['a', 'bob'])).toEqual([
    'a ana',
    'a bob',
    'a ana',
    'a ana',
  ]);
});

test('a crowd of requests from one network keeps nobody else at the door, and ends when its clients leave', async () => {
  const served: string[] = [];
  const service: Service = {
    name: 'guests',
    async handle({ sender }) {
      if (served.push(sender) === 10) for (const one of crowd.slice(100)) one.destroy();
      return { status: 200 };
    },
  };
  const server = await openHttpServer({ services: [service] });
  const send = (sender: string) => {
    const headers = { 'x-forwarded-for': sender };
    const sent = request({ port: server.port, agent: false, headers }, (answer) => answer.resume());
    return sent.on('error', () => undefined).end();
  };
  const closed = (sent: (typeof crowd)[number]) => new Promise((resolve) => sent.on('close', resolve));
  const crowd = Array.from({ length: 200 }, () => send('crowd'));
  await Promise.all([...crowd, send('guest')].map(closed));
  await server.close();
  expect(served.indexOf('guest')).toBeLessThan(10);
  expect(served.length).toBeLessThan(120);
});

test('however many come in, those who wait get their turn', async () => {
  const door = new EventEmitter();
  let came = 0;
  let isOpen = true;
  const come = () => {
    const end = performance.now() + 1;
    // Each of them keeps the server busy for a millisecond.
    while (performance.now() < end) Math.random();
    came += 1;
    door.emit('connection');
    if (isOpen) setImmediate(come);
  };
  const nextTurn = acceptAll(door as Server);
  come();
  await nextTurn();
  isOpen = false;
  expect(came).toBeLessThan(500);
});

test('bodies that never end fill no memory, and keep nobody else from sending theirs', async () => {
  const service: Service = {
    name: 'lengths',
    handle: async (request) => ({ status: 200, body: { length: (await request.body()).length } }),
  };
  const server = await openHttpServer({ services: [service] });
  const part = Buffer.alloc(14 * 1024 * 1024);
  const stalled = Array.from({ length: 11 }, () => {
    const headers = { 'content-length': part.length + 1, 'x-forwarded-for': '2001:db8::1' };
    const sent = request({ port: server.port, method: 'POST', headers }).on('error', () => undefined);
    return new Promise<typeof sent>((resolve) => sent.write(part, () => resolve(sent)));
  });
  const all = await Promise.all(stalled);
  const send = async (address: string) => {
    const headers = { 'x-forwarded-for': address };
    return (await fetch(`http://127.0.0.1:${server.port}`, { method: 'POST', headers, body: part })).status;
  };
  // The stalled bodies count once the server has read them from its sockets.
  while ((await send('2001:db8::2:0:0:1')) !== 429);
  expect([await send('2001:db8:0:1::1'), await send('203.0.113.7')]).toEqual([200, 200]);
  for (const sent of all) sent.destroy();
  await server.close();
});

test('behind a proxy a request comes from whom the proxy names, whatever the client has written before', async () => {
  const server = await openHttpServer({ services: [createPublicAddress()] });
  const addressOf = async (headers: Record<string, string>) =>
    (await fetch(`http://127.0.0.1:${server.port}/public-ip`, { headers })).json();
  expect(await addressOf({})).toEqual({ ip: '127.0.0.1' });
  expect(await addressOf({ 'x-forwarded-for': '127.0.0.1, 203.0.113.7' })).toEqual({ ip: '203.0.113.7' });
  await server.close();
});
