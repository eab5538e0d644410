import { openHttpServer, type HttpServer } from '../../../local-server/frame/httpServer';
import { createNeighbours } from '../../../local-server/neighbours';
import { svg } from '../../../local-server/pictures/svg';
import { createSearchIndexes } from '../../../local-server/search/searchIndexes';

const load = async () => ({
  ...(await import('./askAssistant')),
  ...(await import('./callGoogleVisionAsync')),
  ...(await import('./fetchCurrentWeather')),
  ...(await import('./stockPhotos')),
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
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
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

test('an answer of the assistant is read while it arrives, whole at the end, in both its styles', async () => {
  const ask = async (prompt: string) => {
    const seen: string[] = [];
    const whole = await services.askAssistant({ prompt }, (text) => void seen.push(text));
    expect(seen.length).toBeGreaterThan(3);
    expect(seen.every((text) => whole.startsWith(text))).toBe(true);
    const lines = whole.split('\n').filter(Boolean);
    expect(lines.at(-1)).toBe('data: [DONE]');
    const [thread, ...pieces] = lines.slice(0, -1).map((line) => JSON.parse(line.replace('data: ', '')));
    expect(thread).toEqual({ type: 'thread_id', content: expect.any(String) });
    return pieces.map(({ content }) => content).join('');
  };
  expect(await ask('How much sunscreen do I need?')).toContain('Two full fingers');
  const fenced = await ask('What does niacinamide do?');
  expect(JSON.parse(fenced.replace(/^```json|\n```$/g, ''))).toEqual({
    response: expect.stringContaining('strengthens the barrier'),
    thinking: expect.any(String),
    'follow-up suggestions': expect.arrayContaining(['Which serum has Niacinamide?']),
    filters: { include_ingredients: ['Niacinamide'] },
  });
});

test('a question of 10,000 characters is refused at once', async () => {
  const onText = jest.fn();
  await expect(services.askAssistant({ prompt: 'retinol? '.repeat(1200) }, onText)).rejects.toMatchObject({
    response: { status: 413, data: { error: expect.stringContaining('1500 fit') } },
  });
  expect(onText).not.toHaveBeenCalled();
});

test('stock photos and videos are found and can be fetched; a missing one is no error', async () => {
  const { getRandomPexelPhoto, getPexelLink, getPexelVideoLink } = services;
  const [photo] = await getRandomPexelPhoto(['sun']);
  expect(photo).toMatchObject({ author: 'Velora', alt: 'A drawing: sunscreen' });
  const video = await getPexelVideoLink(42, 'hd');
  const link = getPexelLink(photo!.id, { settings: { q: 80, w: 300, blur: 10 } });
  expect(link).toMatch(/pexels-photo-1\.jpeg\?auto=compress&cs=tinysrgb&dpr=1&blur=10&w=300&q=80$/);
  const kinds = [photo!.url, link, video!.thumbnailUrl, video!.videoUrl].map(async (url) =>
    (await fetch(url, { headers: { range: 'bytes=0-99' } })).headers.get('content-type'),
  );
  expect(await Promise.all(kinds)).toEqual(['image/jpeg', 'image/jpeg', 'image/jpeg', 'video/webm']);
  expect(await getPexelVideoLink('x', 'hd')).toBeNull();
  // The service refuses endless searches, because it compares each word with every photo.
  const address = `${process.env.EXPO_PUBLIC_SERVER_URL}/stock-photos/v1/search?query=${'sun+'.repeat(100)}`;
  expect((await fetch(address, { headers: { authorization: 'key' } })).status).toBe(400);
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
