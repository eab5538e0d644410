import sharp from 'sharp';

import { openHttpServer, type HttpServer } from '../frame/httpServer';
import { loadWhenAsked } from '../frame/loadWhenAsked';
import { photographLabel } from '../photos/photographLabel';
import { createTextRecognition } from './textRecognitionService';

const list = 'Ingredients: Aqua, Glycerin,\nNiacinamide, Cetearyl Alcohol,\nPanthenol, Phenoxyethanol';

const blank = (width: number, height: number) =>
  sharp({ create: { width, height, channels: 3, background: '#eee' } })
    .jpeg()
    .toBuffer();

let server: HttpServer;
beforeAll(async () => {
  const photos: Record<string, Buffer> = {
    'http://localhost/uploads/a.jpg': await photographLabel('Oak Barrier Cream', {
      print: '#fff',
      label: '#4b7a5d',
    }),
  };
  const load = async () => createTextRecognition(async (address) => photos[address]);
  server = await openHttpServer({ services: [loadWhenAsked('/vision', load)] });
});
afterAll(() => server.close());

const features = [{ type: 'TEXT_DETECTION', maxResults: 1 }];
const annotate = (images: object[], key?: string, address?: string) =>
  request(
    images.map((image) => ({ image, features })),
    key,
    address,
  );

async function request(requests: unknown[], key = 'k', address = '203.0.113.1') {
  const answer = await fetch(`http://127.0.0.1:${server.port}/vision/v1/images:annotate?key=${key}`, {
    method: 'POST',
    headers: { 'x-forwarded-for': address },
    body: JSON.stringify({ requests }),
  });
  return { status: answer.status, body: await answer.json() };
}
const inline = (photo: Buffer) => ({ content: photo.toString('base64') });

test('reads a tilted ingredient list, and light letters on a coloured pack by their address', async () => {
  const { body } = await annotate([
    inline(await photographLabel(list, { tilt: 6 })),
    { source: { imageUri: 'http://localhost/uploads/a.jpg' } },
    inline(await blank(800, 600)),
  ]);
  expect(body.responses[0].fullTextAnnotation.text).toBe(list);
  expect(body.responses[1].fullTextAnnotation.text).toContain('Oak Barrier Cream');
  expect(body.responses[2]).toEqual({});
});

test('what is no photo, too large or not on this machine gets an error of its own, and the others are read', async () => {
  const { status, body } = await annotate([
    { content: 'bm8gcGljdHVyZQ==' },
    inline((await photographLabel(list)).subarray(0, 900)),
    inline(await blank(8000, 5000)),
    { source: { imageUri: 'http://169.254.169.254/latest' } },
    inline(await photographLabel('Oak Barrier Cream')),
  ]);
  expect(status).toBe(200);
  expect(body.responses).toMatchObject([
    { error: { code: 3, message: expect.stringContaining('no JPEG') } },
    { error: { code: 3, message: expect.stringContaining('damaged') } },
    { error: { code: 3, message: expect.stringContaining('36 million pixels') } },
    { error: { code: 3 } },
    { fullTextAnnotation: { text: 'Oak Barrier Cream' } },
  ]);
  expect((await request([null])).status).toBe(400);
});

test('a drawing that only looks like a photo never reaches the decoder', async () => {
  const drawing = Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" width="800" height="600"/>');
  const { body } = await annotate([inline(drawing), inline(await sharp(drawing).tiff().toBuffer())]);
  const refusal = { error: { message: expect.stringContaining('no JPEG') } };
  expect(body.responses).toMatchObject([refusal, refusal]);
});

test('millions of lists in place of a photo are refused before anybody has to wait for them', async () => {
  const lists = `[${'[],'.repeat(3_000_000)}[]]`;
  const answer = await fetch(`http://127.0.0.1:${server.port}/vision/v1/images:annotate?key=k`, {
    method: 'POST',
    body: `{"requests":${lists}}`,
  });
  expect(await answer.json()).toMatchObject({
    error: { code: 400, message: expect.stringContaining('too many') },
  });
});

test('ten photos in one request or too many requests are refused at once, and keep nobody else out', async () => {
  const photo = inline(await photographLabel(list));
  expect(await annotate(Array(10).fill(photo))).toMatchObject({
    status: 400,
    body: { error: { code: 400, status: 'INVALID_ARGUMENT' } },
  });
  const many = Array.from({ length: 14 }, () => annotate([photo]));
  await Promise.any(many.map(async (one) => expect((await one).status).toBe(429)));
  expect((await annotate([photo], 'k', '203.0.113.2')).status).toBe(200);
  const answers = await Promise.all(many);
  const refused = answers.filter(({ status }) => status === 429);
  expect(refused).toHaveLength(4);
  expect(refused[0]!.body).toMatchObject({ error: { status: 'RESOURCE_EXHAUSTED' } });
  expect((await annotate([photo], '')).status).toBe(403);
});
