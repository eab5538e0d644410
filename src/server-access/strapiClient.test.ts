import { setLanguage } from '@/language/i18n';
import { storage } from '@/platform/storage/storage';

import { openHttpServer } from '../../local-server/frame/httpServer';
import type { ServerAnswer, ServerRequest } from '../../local-server/frame/service';
import { statusOf } from './httpClient';
import type { apiPath as ApiPath, strapiClient as StrapiClient } from './strapiClient';
import { hideToast, toastStore } from './toasts/toastStore';

let http: Awaited<ReturnType<typeof openHttpServer>>;
let client: typeof StrapiClient;
let apiPath: typeof ApiPath;
let requests: ServerRequest[] = [];
let answer: ServerAnswer = { status: 200, body: {} };

beforeAll(async () => {
  const handle = async (request: ServerRequest) => {
    requests.push(request);
    return answer;
  };
  http = await openHttpServer({
    services: [{ name: 'any', handle }],
    port: 0,
    host: '127.0.0.1',
    log: () => {},
  });
  process.env.EXPO_PUBLIC_SERVER_URL = `http://127.0.0.1:${http.port}`;
  ({ apiPath, strapiClient: client } = await import('./strapiClient'));
});
afterAll(() => http.close());

const written: string[] = [];
beforeEach(() => {
  requests = [];
  written.length = 0;
  for (const level of ['log', 'error'] as const) {
    jest.spyOn(console, level).mockImplementation((...parts) => void written.push(parts.join(' ')));
  }
});
afterEach(() => toastStore.getState().toasts.forEach(({ id }) => hideToast(id)));

test('each request carries the token that is stored when it is sent', async () => {
  storage.set('jwt', 'first');
  await client.get('users/me');
  storage.set('jwt', 'second');
  await client.get('users/me');
  storage.set('jwt', '');
  await client.get('users/me');
  expect(requests.map(({ headers }) => headers.authorization)).toEqual([
    'Bearer first',
    'Bearer second',
    'Bearer',
  ]);
});

test('each request asks for the language that the app speaks by then', async () => {
  setLanguage('de');
  await client.get('programs');
  setLanguage('en');
  await client.get('programs');
  expect(requests.map(({ headers }) => headers['accept-language'])).toEqual(['de', 'en']);
});

test('queries arrive as they were meant, whatever the user typed', async () => {
  await client.get('ingredients', {
    filters: { $or: [{ name: { $containsi: 'a&b=c#+%/é' } }, { id: { $in: [1, 2] } }], brand: undefined },
    fields: ['id', 'name'],
    populate: { image: true, votes: false },
  });
  expect(requests[0]?.path).toBe('/api/ingredients');
  expect([...new URLSearchParams(requests[0]?.query)]).toEqual([
    ['filters[$or][0][name][$containsi]', 'a&b=c#+%/é'],
    ['filters[$or][1][id][$in][0]', '1'],
    ['filters[$or][1][id][$in][1]', '2'],
    ['fields[0]', 'id'],
    ['fields[1]', 'name'],
    ['populate[image]', 'true'],
    ['populate[votes]', 'false'],
  ]);
});

test('an id from a link stays one segment of the path', () => {
  const pathOf = (id: string) => apiPath`user-routines/${id}`;
  expect(['7', '../users/me', '7?populate=*', '..', ''].map(pathOf)).toEqual([
    'user-routines/7',
    'user-routines/..%2Fusers%2Fme',
    'user-routines/7%3Fpopulate%3D*',
    'user-routines/-',
    'user-routines/-',
  ]);
});

test('a refusal reaches the caller with its status and is reported; too many requests get a toast', async () => {
  answer = { status: 429, body: { data: null, error: { status: 429, message: 'Too many' } } };
  const refused = await client.get('brands').catch((error: unknown) => error);
  expect(statusOf(refused)).toBe(429);
  expect(toastStore.getState().toasts.map(({ description }) => description)).toEqual([
    'Slow down! Too many requests 🥵',
  ]);
  expect(written.join()).toContain('Response Error: Request failed with status code 429 | Details: {"url"');
});

test('the session log fails without a report or a toast', async () => {
  answer = { status: 429, body: {} };
  await expect(client.post('log-app-open-users', {})).rejects.toThrow();
  expect(toastStore.getState().toasts).toEqual([]);
  expect(written.join()).not.toContain('Details');
});
