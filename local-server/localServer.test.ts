import { mkdtempSync, mkdirSync, readdirSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { networkInterfaces, tmpdir } from 'node:os';
import { join } from 'node:path';

import type { HttpServer } from './frame/httpServer';
import { openLocalServer } from './localServer';

const dataDir = mkdtempSync(join(tmpdir(), 'velora-server-'));
const options = { port: 0, host: '0.0.0.0', dataDir, webDir: dataDir, log: () => undefined };
let server: HttpServer;
beforeAll(async () => {
  // Files as a power cut can leave them.
  for (const [folder, file] of [
    ['uploads', 'half.new'],
    ['uploads', 'whole'],
    ['cloud', 'session-token.key'],
  ] as const) {
    mkdirSync(join(dataDir, folder), { recursive: true });
    writeFileSync(join(dataDir, folder, file), '');
  }
  server = await openLocalServer(options);
});
afterAll(async () => {
  await server.close();
  rmSync(dataDir, { recursive: true, force: true });
});

const ask = async (path: string, body: object, authorization = '', host = '127.0.0.1') => {
  const answer = await fetch(`http://${host}:${server.port}${path}`, {
    method: 'POST',
    headers: { authorization },
    body: JSON.stringify(body),
  });
  return { status: answer.status, body: await answer.json() };
};
const account = (operation: string, body: object, host?: string) =>
  ask(`/identitytoolkit.googleapis.com/v1/accounts:${operation}`, body, '', host);

test('a second server leaves the data folder of the first alone', async () => {
  await expect(openLocalServer(options)).rejects.toThrow('Another Velora is running');
});

test('a start with the settings of another cloud project leaves the users of this one alone', async () => {
  process.env.EXPO_PUBLIC_CLOUD_PROJECT = 'another';
  await expect(openLocalServer(options)).rejects.toThrow('belongs to the accounts of this machine');
  delete process.env.EXPO_PUBLIC_CLOUD_PROJECT;
});

test('a start clears what a power cut left half done, and keeps the pictures of a lost database', () => {
  expect(readdirSync(join(dataDir, 'uploads'))).toEqual(['whole']);
  // With an empty key anybody could sign tokens.
  expect(statSync(join(dataDir, 'cloud', 'session-token.key')).size).toBe(32);
});

test('a new password and a deleted account end what the user was given before', async () => {
  const email = 'ana@velora.example';
  const enter = async (operation: string, password: string) => {
    const { idToken } = (await account(operation, { email, password })).body;
    const { jwt } = (await ask('/api/firebase/auth', {}, `token ${idToken}`)).body;
    const exchange = () => ask('/api/firebase/auth', {}, `token ${idToken}`);
    const write = () => ask('/api/log-routine-notes', { data: { note: 'x' } }, `Bearer ${jwt}`);
    return { idToken, statuses: async () => [(await exchange()).status, (await write()).status] };
  };
  const first = await enter('signUp', 'secret1');
  expect(await first.statuses()).toEqual([200, 200]);
  await account('update', { idToken: first.idToken, password: 'secret2' });
  expect(await first.statuses()).toEqual([401, 401]);

  const second = await enter('signInWithPassword', 'secret2');
  expect(await second.statuses()).toEqual([200, 200]);
  await account('delete', { idToken: second.idToken });
  expect(await second.statuses()).toEqual([401, 401]);
});

test('mails and accounts without a password are for the machine itself alone', async () => {
  const outbox = (host: string) => fetch(`http://${host}:${server.port}/outbox`).then(({ status }) => status);
  expect(await outbox('127.0.0.1')).toBe(200);
  const address = Object.values(networkInterfaces())
    .flat()
    .find((one) => one?.family === 'IPv4' && !one.internal)?.address;
  if (!address) return;
  expect(await outbox(address)).toBe(403);
  const google = { postBody: 'providerId=google.com&id_token={"sub":"g","email":"demo@velora.example"}' };
  expect((await account('signInWithIdp', google, address)).status).toBe(400);
  expect((await account('signInWithIdp', google)).status).toBe(200);
});

test('a record of many megabytes is refused before anybody waits for it', async () => {
  const { status } = await account('signUp', { email: 'x'.repeat(5_000_000) });
  expect(status).toBe(413);
});

test('the first question is answered once the assistant has learned, which keeps nobody else waiting', async () => {
  const address = `http://127.0.0.1:${server.port}`;
  const question = { method: 'POST', body: JSON.stringify({ prompt: 'What does niacinamide do?' }) };
  const answer = fetch(`${address}/assistant`, question);
  const answered = answer.then(() => true);
  const askAnother = () => fetch(`${address}/outbox`).then(() => false);
  let others = 0;
  while (!(await Promise.race([answered, askAnother()]))) others++;
  expect(others).toBeGreaterThan(10);
  expect(await (await answer).text()).toContain('Niacinamide');
});

test('a closed server leaves nothing beside its databases that would have to be copied or read again', async () => {
  await server.close();
  const journals = readdirSync(dataDir).filter((name) => name.endsWith('-wal'));
  expect(journals.map((name) => statSync(join(dataDir, name)).size)).toEqual(journals.map(() => 0));
});
