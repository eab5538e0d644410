import { openHttpServer, type HttpServer } from '../../../local-server/frame/httpServer';
import { createNeighbours } from '../../../local-server/neighbours';
import { svg } from '../../../local-server/pictures/svg';
import { createSearchIndexes } from '../../../local-server/search/searchIndexes';

const load = async () => ({
  ...(await import('./callGoogleVisionAsync')),
  ...(await import('./fetchCurrentWeather')),
  ...(await import('@/platform/location/location')),
});

let server: HttpServer;
let services: Awaited<ReturnType<typeof load>>;
const written: string[] = [];

beforeAll(async () => {
  const context = { dataDir: '', now: Date.now, log: () => undefined };
  const photoAt = async () => Buffer.from(svg(300, 200, '<rect width="300" height="200" fill="#fff"/>'));
  const neighbours = createNeighbours(context, { search: createSearchIndexes(), photoAt });
  server = await openHttpServer({ services: neighbours });
  process.env.EXPO_PUBLIC_SERVER_URL = `http://127.0.0.1:${server.port}`;
  services = await load();
  for (const level of ['error', 'warn'] as const) {
    jest.spyOn(console, level).mockImplementation((...parts) => void written.push(parts.join(' ')));
  }
});
afterAll(() => server.close().catch(() => undefined));

test('a position gets its place and its weather, the open sea neither', async () => {
  const { location, fetchCurrentWeather } = services;
  expect(await location.placeOf({ latitude: 40.4168, longitude: -3.7038 })).toEqual({
    city: 'Madrid',
    country: 'Spain',
    isoCountryCode: 'ES',
  });
  expect(await location.placeOf({ latitude: 30, longitude: -40 })).toBeUndefined();
  expect(await fetchCurrentWeather('40.4168,-3.7038')).toMatchObject({
    location: { name: 'Madrid' },
    current: { uv: expect.any(Number), air_quality: { 'us-epa-index': expect.any(Number) } },
  });
  await expect(fetchCurrentWeather('30,-40')).rejects.toMatchObject({ response: { status: 400 } });
});

test('a photo without print, and one that is none, give no text and no key to the log', async () => {
  expect(await services.callGoogleVisionAsync('http://127.0.0.1/pictures/scenes/labels.svg')).toBeNull();
  expect(await services.callGoogleVisionAsync('bm8gcGljdHVyZQ==')).toBeNull();
  expect(written).toEqual([expect.stringContaining('No text detected'), expect.stringContaining('no JPEG')]);
  await server.close();
  expect(await services.callGoogleVisionAsync('bm8gcGljdHVyZQ==')).toBeNull();
  expect(written.at(-1)).toContain('Error calling Google Vision API');
  expect(written.join()).not.toContain('local-text-recognition-key');
});
