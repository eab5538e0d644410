import sharp from 'sharp';

import { barcodeOf } from '../../catalogue/barcode';
import { photographLabel } from '../../photos/photographLabel';
import { drawFacePhoto, type FaceCondition } from '../../pictures/facePhotos';
import { drawScene } from '../../pictures/scenes';
import { openTestContent, type TestUser } from '../openTestContent';

const cream = { id: 1, name: 'Olive Nourishing Body Butter', brand: 'Havtorn Studio' };
const wash = { id: 2, name: 'Hydrovia Cleansing Gel', brand: 'Dermafeld' };
const stranger = { id: 3, name: 'Handmade Rose Ointment', brand: 'Grandma Elsa' };

const back = `${cream.brand}
${cream.name}
INGREDIENTS: WATER, GLYCERIN, CETEARYL
ALCOHOL, OLEA EUROPAEA LEAF EXTRACT,
TOCOPHEROL.

${barcodeOf(cream.id).slice(1)}`;

const face = (condition: Partial<FaceCondition>) =>
  Buffer.from(drawFacePhoto('full_front', { spots: 0, shine: 0, redness: 0, ...condition }));

/** Three packs side by side. */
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

const photos: Record<string, Buffer> = {
  calm: face({}),
  red: face({ redness: 1 }),
  landscape: Buffer.from(drawScene('heat')!),
  text: Buffer.from('no picture'),
};
let server: Awaited<ReturnType<typeof openTestContent>>;
let ana: TestUser;
beforeAll(async () => {
  photos.shelf = await photographShelf(cream, stranger, wash);
  photos.back = await photographLabel(back);
  server = await openTestContent(
    { 'product-filters': [cream, wash] },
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

test('a face scan tells the redness that it sees and leaves the rest to the profile', async () => {
  const profile = ana.session.userData?.user_details?.id;
  await ana.put(`user-datas/${profile}`, { data: { skinType: 'dry', skinConcerns: ['concern_wrinkles'] } });
  const calm = (await scan('calm')).body.output;
  expect(calm).toMatchObject({
    all_concerns: { concern_wrinkles: 3 },
    skin_type: ['dry', expect.any(String)],
    cheeks: expect.stringContaining('ni rojeces ni brillos'),
  });
  expect(Object.keys(calm as object).slice(0, 6)).toEqual([
    'overall',
    'forehead',
    'cheeks',
    'eyes',
    'nose',
    'mouth',
  ]);
  expect((await scan('landscape', 'red')).body.output).toMatchObject({
    all_concerns: { concern_wrinkles: 3, concern_redness: 2 },
    cheeks: expect.stringContaining('Más roja'),
  });
});

test('photos without a face are refused, ten at once too', async () => {
  for (const photo of ['landscape', 'text', 'gone']) expect((await scan(photo)).body.output).toBe('error');
  expect((await scan(...Array(10).fill('calm'))).status).toBe(400);
  expect((await ana.post('user-face-scanners/scan', { data: { content: [] } })).status).toBe(400);
});

test('a comparison tells what changed, and keeps what it compared', async () => {
  const request = {
    first_urls: [address('red')],
    second_urls: [address('calm')],
    first_scan_results: JSON.stringify({ all_concerns: { concern_redness: 2 } }),
    log_date: '2026-01-01',
    language: 'en',
  };
  const { output } = (await ana.post('user-face-scanners/compare', { data: request })).body;
  expect(output).toMatchObject({ overall_change: '**Less redness** than in the first photos.' });
  const { data } = (await ana.get('user-face-scanners', { sort: { createdAt: 'desc' } })).body;
  expect(data[0]).toMatchObject({
    is_comparison: true,
    log_date: '2026-01-01',
    output,
    input: { ...request, first_all_concerns: { concern_redness: 2 } },
  });
});
