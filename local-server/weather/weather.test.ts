import { openHttpServer, type HttpServer } from '../frame/httpServer';
import { createNeighbours, type NeighbourOptions } from '../neighbours';
import { conditionsAt } from './climate';

let now = Date.parse('2026-06-21T12:10:00Z');
let server: HttpServer;
beforeAll(async () => {
  const context = { dataDir: '', now: () => now, log: () => undefined };
  server = await openHttpServer({ services: createNeighbours(context, {} as NeighbourOptions) });
});
afterAll(() => server.close());

async function ask(path: string) {
  const answer = await fetch(`http://127.0.0.1:${server.port}${path}`);
  return { status: answer.status, body: await answer.json() };
}

test.each([
  ['Madrid', 40.4168, -3.7038, 'Madrid', 'Spain', 'es'],
  ['Kreuzberg', 52.497, 13.41, 'Berlin', 'Germany', 'de'],
  ['Réunion', -20.88, 55.45, 'Saint-Denis', 'Réunion', 're'],
  ['the Sahara', 23.5, 11.5, undefined, 'Algeria', 'dz'],
])('%s has a name', async (_, lat, lon, city, country, country_code) => {
  const { body } = await ask(`/places?format=jsonv2&lat=${lat}&lon=${lon}`);
  expect(body.address).toEqual({ country, country_code, ...(city && { city }) });
});

test('the open sea and what is no position have neither name nor weather', async () => {
  expect(await ask('/places?lat=30&lon=-40')).toEqual({ status: 404, body: { error: 'Unable to geocode' } });
  expect((await ask('/places?lat=north&lon=200')).status).toBe(400);
  for (const place of ['30,-40', 'north', '95,10', '1,2,3']) {
    expect(await ask(`/weather/v1/current.json?key=k&q=${place}`)).toEqual({
      status: 400,
      body: { error: { code: 1006, message: 'No matching location found.' } },
    });
  }
  expect((await ask('/weather/v1/current.json?q=40,3')).body.error.code).toBe(1002);
});

test('weather fits the place, the season and the hour, and a day keeps it', async () => {
  const madrid = async () => (await ask('/weather/v1/current.json?key=k&q=40.4168,-3.7038&aqi=yes')).body;
  const noon = await madrid();
  expect(noon).toMatchObject({
    location: { name: 'Madrid', country: 'Spain' },
    current: {
      is_day: 1,
      last_updated_epoch: now / 1000 - 600,
      air_quality: { 'us-epa-index': expect.any(Number) },
    },
  });
  expect(await madrid()).toEqual(noon);
  now = Date.parse('2026-06-21T23:30:00Z');
  expect((await madrid()).current).toMatchObject({ is_day: 0, uv: 0 });

  const [january, july] = ['2026-01-15T12:00Z', '2026-07-15T12:00Z'].map(Date.parse) as [number, number];
  const oslo = { latitude: 59.9, longitude: 10.7 };
  const sydney = { latitude: -33.9, longitude: 151.2 };
  expect(conditionsAt(oslo, january).temperature).toBeLessThan(conditionsAt(oslo, july).temperature - 8);
  expect(conditionsAt(sydney, january).temperature).toBeGreaterThan(conditionsAt(sydney, july).temperature);
  expect(conditionsAt(oslo, january).uvIndex).toBeLessThan(1);
  expect(conditionsAt({ latitude: 0, longitude: 0 }, july).uvIndex).toBeGreaterThan(4);
});
