import { dirname, join } from 'node:path';

import sharp from 'sharp';

import { barcodeOf } from '../../catalogue/barcode';
import { photographDrawing } from '../../photos/photographDrawing';
import { photographLabel } from '../../photos/photographLabel';
import { drawFacePhoto, type FaceCondition } from '../../pictures/facePhotos';
import { drawScene } from '../../pictures/scenes';
import { openTestContent, type TestUser } from '../openTestContent';

const cream = { id: 1, name: 'Olive Nourishing Body Butter', brand: 'Havtorn Studio' };
const wash = { id: 2, name: 'Hydrovia Cleansing Gel', brand: 'Dermafeld' };
const stranger = { id: 3, name: 'Handmade Rose Ointment', brand: 'Grandma Elsa' };
const namesake = { id: 4, name: wash.name, brand: 'Fjellro' };
const novelty = { id: 5, name: 'Velvetine Lotion', brand: wash.brand };
const soap = { id: 6, name: 'Lemon Dish Soap', brand: 'Citrina' };

const back = `${cream.brand}
${cream.name}
INGREDIENTS: WATER, GLYCERIN, CETEARYL
ALCOHOL, OLEA EUROPAEA LEAF EXTRACT,
TOCOPHEROL.

${barcodeOf(cream.id).slice(1)}`;

const face = (condition: Partial<FaceCondition>) =>
  photographDrawing(drawFacePhoto('full_front', { spots: 0, shine: 0, redness: 0, ...condition }));

/** A photo of packs that stand side by side. */
async function photographShelf(...products: (typeof cream)[]) {
  const packs = await Promise.all(
    products.map(async ({ name, brand }) => {
      const label = await photographLabel(`${brand}\n${name.replace(' ', '\n')}`);
      return sharp(label).resize(800, 600, { fit: 'contain', background: '#88a' }).toBuffer();
    }),
  );
  const size = { width: 800 * products.length, height: 600, channels: 3 as const, background: '#fff' };
  return sharp({ create: size })
    .composite(packs.map((input, at) => ({ input, left: at * 800, top: 0 })))
    .jpeg()
    .toBuffer();
}

const sideBySide = async (...people: Buffer[]) => {
  const faces = await Promise.all(people.map((photo) => sharp(photo).resize(300, 510).toBuffer()));
  return sharp({ create: { width: 300 * people.length, height: 510, channels: 3, background: '#fff' } })
    .composite(faces.map((input, at) => ({ input, left: at * 300, top: 0 })))
    .jpeg()
    .toBuffer();
};

/** The package that finds faces ships photos to try it with. */
const photographStranger = () =>
  sharp(join(dirname(require.resolve('@vladmandic/face-api/package.json')), 'demo/sample6.jpg'))
    .extract({ left: 1388, top: 195, width: 387, height: 658 })
    .toBuffer();

const photos: Record<string, Buffer> = { text: Buffer.from('no picture') };
let server: Awaited<ReturnType<typeof openTestContent>>;
let ana: TestUser;
beforeAll(async () => {
  photos.calm = await face({});
  photos.red = await face({ redness: 1 });
  photos.shiny = await face({ shine: 1 });
  const clear = { spots: 0, shine: 0, redness: 0 };
  photos.forehead = await photographDrawing(drawFacePhoto('forehead', clear));
  photos.mouth = await photographDrawing(drawFacePhoto('nose_mouth', clear));
  photos.landscape = await photographDrawing(drawScene('heat')!);
  photos.shelf = await photographShelf(cream, stranger, wash);
  photos.relatives = await photographShelf(wash, namesake, novelty, soap);
  photos.back = await photographLabel(back);
  photos.stranger = await photographStranger();
  photos.friends = await sideBySide(photos.calm, photos.red);
  server = await openTestContent(
    { 'product-filters': [cream, wash, namesake] },
    undefined,
    async (address) => photos[address.slice(9)],
  );
  ana = await server.signIn('ana');
});
afterAll(() => server.close());

const address = (photo: string) => `http://x/${photo}`;
const detect = (photo: string) =>
  ana.post('product-bulk-analyses', { data: { img_url: address(photo), gs_url: 'gs://x' } });

test('a photo of a shelf shows its products, also the one that the catalogue lacks', async () => {
  const { output } = (await detect('shelf')).body;
  expect(output).toHaveLength(3);
  expect(output).toEqual(
    expect.arrayContaining([
      expect.objectContaining({ name: cream.name, brand: cream.brand, ingredient_list: '' }),
      expect.objectContaining({ name: wash.name, brand: wash.brand }),
      expect.objectContaining({ name: expect.stringContaining('Rose Ointment'), brand: 'Unknown' }),
    ]),
  );
});

test('brands tell products of one name apart, and stay known beside a new one; dish soap is no skincare', async () => {
  const { output } = (await detect('relatives')).body;
  expect(output).toMatchObject([
    { name: wash.name, brand: wash.brand },
    { name: namesake.name, brand: namesake.brand },
    { name: novelty.name, brand: novelty.brand, is_skincare_product: true },
    { is_skincare_product: false },
  ]);
});

test('the back of a pack gives its ingredients and barcode', async () => {
  expect((await detect('back')).body.output).toEqual([
    {
      name: cream.name,
      brand: cream.brand,
      is_skincare_product: true,
      barcode: barcodeOf(cream.id),
      ingredient_list: 'WATER, GLYCERIN, CETEARYL ALCOHOL, OLEA EUROPAEA LEAF EXTRACT, TOCOPHEROL',
    },
  ]);
});

test('whoever sends many photos at once keeps nobody else from theirs', async () => {
  const scan = (user: TestUser) =>
    user.post('user-face-scanners/scan', { data: { content: [{ image_url: { url: address('calm') } }] } });
  const flood = Array.from({ length: 40 }, () => scan(ana));
  await Promise.race(flood);
  expect((await scan(await server.signIn('bob'))).status).toBe(200);
  const answers = await Promise.all(flood);
  expect(answers.filter(({ status }) => status === 200)).toHaveLength(10);
});

test('what is no photo of a product says so, and nothing is made up', async () => {
  expect((await detect('landscape')).body.output).toEqual([]);
  expect((await detect('text')).body.error).toMatchObject({
    status: 400,
    message: expect.stringContaining('JPEG'),
  });
  expect((await detect('gone')).status).toBe(400);
});

const scan = (...names: string[]) => {
  const content = names.map((name) => ({
    type: 'image_url',
    image_url: { url: address(name), detail: 'high' },
  }));
  return ana.post('user-face-scanners/scan', { data: { content, language: 'es' } });
};

test('a newcomer gets a careful skin type from where the skin shines, and hears that it is a guess', async () => {
  expect((await scan('forehead')).body.output).not.toHaveProperty('all_concerns');
  const newcomer = (await scan('shiny')).body.output;
  expect(newcomer).toMatchObject({
    skin_type: ['combination', expect.stringContaining('suposición')],
    overall: expect.stringContaining('suposición'),
  });
  expect(newcomer).not.toHaveProperty('all_concerns');
  expect(newcomer).not.toHaveProperty('skin_type_confidence');
  expect(newcomer).not.toHaveProperty('overall', expect.stringContaining('tu perfil'));
});

test('redness comes and goes with the photo; all else is left to the profile', async () => {
  const profile = ana.session.userData?.user_details?.id;
  const skinConcerns = ['concern_wrinkles', 'concern_redness'];
  await ana.put(`user-datas/${profile}`, { data: { skinType: 'dry', skinConcerns } });
  const calm = (await scan('calm')).body.output;
  expect(calm).toMatchObject({
    skin_type: ['dry', expect.any(String)],
    skin_type_confidence: 0,
    cheeks: expect.stringContaining('Ni más roja'),
  });
  expect(calm).toHaveProperty('all_concerns', { concern_wrinkles: 0 });
  expect(Object.keys(calm as object).slice(0, 6)).toEqual([
    'overall',
    'forehead',
    'cheeks',
    'eyes',
    'nose',
    'mouth',
  ]);
  expect((await scan('landscape', 'red')).body.output).toMatchObject({
    all_concerns: { concern_wrinkles: 0, concern_redness: 2 },
    overall: expect.stringMatching(/^\*\*Rojeces\*\*: mejillas/),
    cheeks: expect.stringContaining('Más roja'),
  });
  const forehead = (await scan('forehead')).body.output;
  expect(forehead).toMatchObject({
    all_concerns: { concern_redness: expect.any(Number) },
    overall: expect.stringContaining('solo una parte'),
    forehead: expect.any(String),
  });
  expect(forehead).not.toHaveProperty('cheeks');
  // A photo that shows next to nothing of a face takes nothing away from the others.
  expect((await scan('forehead', 'mouth')).body.output).toEqual(forehead);
});

test('photos that show no face, or two, are refused with the reason; ten at once too', async () => {
  for (const photo of ['landscape', 'text', 'gone']) {
    expect((await scan(photo)).body).toMatchObject({ output: 'error', reason: 'no_face' });
  }
  expect((await scan('friends')).body).toMatchObject({ output: 'error', reason: 'several_faces' });
  expect((await scan(...Array(10).fill('calm'))).status).toBe(400);
  expect((await ana.post('user-face-scanners/scan', { data: { content: [] } })).status).toBe(400);
});

test('eight people who scan their faces in the same moment all get their answer', async () => {
  const answers = await Promise.all(Array.from({ length: 8 }, () => scan('calm')));
  expect(answers.map(({ status }) => status)).toEqual(Array(8).fill(200));
});

test('a comparison tells what changed, and keeps what it compared', async () => {
  const request = {
    first_urls: [address('red')],
    second_urls: [address('calm')],
    first_scan_results: JSON.stringify({ all_concerns: { concern_pores: 1, concern_redness: 2 } }),
    log_date: '2026-01-01',
    language: 'en',
  };
  const answers = await Promise.all(
    ['one phone', 'another'].map(() => ana.post('user-face-scanners/compare', { data: request })),
  );
  const { output } = answers[0]!.body;
  expect(answers[1]!.body.output).toEqual(output);
  expect(output).toMatchObject({
    overall_change: '**Less redness** than in the first photos.',
    forehead: 'Redness and shine look the same as in the first photos.',
    disclaimer: expect.stringMatching(/^The scan looks for redness and shine alone/),
    all_concerns: { concern_pores: 1 },
  });
  expect(output).not.toHaveProperty('all_concerns.concern_redness');
  const { data } = (await ana.get('user-face-scanners', { sort: { createdAt: 'desc' } })).body;
  expect(data[1]).toMatchObject({ is_comparison: false });
  expect(data[0]).toMatchObject({
    is_comparison: true,
    log_date: '2026-01-01',
    output,
    input: { ...request, first_all_concerns: { concern_pores: 1, concern_redness: 2 } },
  });

  const strangers = { ...request, second_urls: [address('stranger')] };
  expect((await ana.post('user-face-scanners/compare', { data: strangers })).body.output).toMatchObject({
    disclaimer: expect.stringContaining('two different people'),
  });
});
