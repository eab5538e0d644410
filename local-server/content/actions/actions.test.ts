import type { StatsFs } from 'node:fs';
import files from 'node:fs/promises';

import { createSearchIndexes } from '../../search/searchIndexes';
import { openTestContent, type TestUser } from '../openTestContent';

const label = 'Aqua, Glycerin, Salicylic Acid, Niacinamide, Panthenol, Phenoxyethanol';
const search = createSearchIndexes();
let server: Awaited<ReturnType<typeof openTestContent>>;
let [ana, bob] = [] as unknown as [TestUser, TestUser];
beforeAll(async () => {
  process.env.STAFF_KEY = 'secret';
  const catalogue = {
    'product-filters': [{ id: 1, name: 'Gel', brand: 'Oak', super_group: 'cleanser', product_details: 1 }],
    'product-details': [{ id: 1, ingredients: ['Aqua', 'Glycerin'] }],
    eans: [
      { id: 1, ean: '00000000000017', name: 'Gel', product_details: 1 },
      { id: 2, ean: '00000000000024', name: 'Nameless', product_details: null },
    ],
    'product-reviews': [
      { id: 1, product: 1, overall: 5, userSkinType: 'oily', buyAgain: 4, shine: 0, texture: 11 },
      { id: 2, product: 1, overall: 4, userSkinType: 'dry', buyAgain: 2, texture: 11 },
    ],
  };
  server = await openTestContent(catalogue, search);
  [ana, bob] = [await server.signIn('ana'), await server.signIn('bob')];
});
afterAll(() => server.close());

const findBarcode = (text: string) =>
  search.ean.search({ text, filter: [], sort: [], offset: 0, limit: 1 }).hits[0];

test('a pasted list becomes a scan with its analysis, listed once it is saved', async () => {
  const paste = {
    ingredients_text: label,
    sub_group: 'gel cleanser',
    consistency: 'gel',
    user_str: '7',
    vision: true,
  };
  const { id, output } = (await ana.post('product-scan/paste', { ...paste, mode: 'scan' })).body;
  expect(output).toMatchObject({
    product_DB: { algorithmic_group: 'cleanser', oily: expect.any(Number), ingredients: label.split(', ') },
  });
  const listed = async () => (await ana.get('product-scans', { publicationState: 'live' })).body.data;
  expect(await listed()).toEqual([]);
  await ana.put(`product-scans/${id}`, { data: { name: 'Mine', publishedAt: '2026-01-01', output: null } });
  expect(await listed()).toMatchObject([{ id, name: 'Mine', output }]);
  for (const ingredients_text of [' ', 'Aqua, '.repeat(4000)])
    expect((await ana.post('product-scan/paste', { ...paste, ingredients_text })).status).toBe(400);
  const noList = { ...paste, mode: 'saveScan', ingredients_text: 'Dear diary, my cat sat here' };
  expect((await ana.post('product-scan/paste', noList)).body.output).toBeNull();
  expect(await listed()).toHaveLength(1);

  const photo = '/v0/b/velora/o/scans%2Fana%2Fx.png?alt=media&token=t';
  for (const [sent, kept] of [
    [`http://10.0.2.2:1${photo}`, server.url + photo],
    ['https://stranger.example/x.png', null],
  ]) {
    const { body } = await ana.put(`product-scans/${id}`, { data: { front_photo: sent } });
    expect(body.data.front_photo).toBe(kept);
  }
});

test('a submission with a photo is accepted, and its barcode finds the new product', async () => {
  const submission = {
    name: 'Leaf cream',
    brand: 'Elm',
    category: 'day cream',
    consistency: 'cream',
    ingredients: label,
  };
  const { id } = (
    await ana.post('submitted-products', { data: { ...submission, ean: '31', price: 9, publishedAt: null } })
  ).body.data;
  const form = new FormData();
  form.append('files', new Blob([Buffer.from('ffd8ffe000104a46', 'hex')]), 'front.jpg');
  const target = { ref: 'api::submitted-product.submitted-product', refId: String(id), field: 'frontPhoto' };
  for (const [name, value] of Object.entries(target)) form.append(name, value);
  const upload = (user: TestUser) =>
    fetch(`${server.url}/api/upload`, { method: 'POST', headers: { authorization: user.token }, body: form });
  expect((await upload(bob)).status).toBe(404);
  const [file] = await (await upload(ana)).json();
  const picture = await fetch(file.formats.small.url);
  expect([picture.headers.get('content-type'), (await picture.arrayBuffer()).byteLength]).toEqual([
    'image/jpeg',
    8,
  ]);

  await ana.put(`submitted-products/${id}`, { data: { ean: '00000000000031', add_automatically: true } });
  const query = {
    populate: { frontPhoto: true, product_filter: true },
    publicationState: 'preview',
  } as const;
  const [mine] = (await ana.get('submitted-products/findMine', query)).body.data;
  expect(mine).toMatchObject({
    accepted: true,
    publishedAt: expect.any(String),
    frontPhoto: { url: file.url },
    product_filter: { name: 'Leaf cream', from_user: true, image_main_link: file.url },
  });
  expect(findBarcode('00000000000031')).toMatchObject({
    product_details: { name: 'Leaf cream', brand: 'Elm' },
  });

  // Idempotent: a submission that is sent again changes the same product. A picture on a foreign host is dropped.
  await ana.put(`submitted-products/${id}`, {
    data: { name: 'Leaf balm', frontPhotoUrl: 'https://stranger.example/x.png', add_automatically: true },
  });
  expect(findBarcode('00000000000031')).toMatchObject({
    product_details: {
      id: mine?.product_id,
      name: 'Leaf balm',
      image_list_link: `/uploads/${file.hash}.jpg`,
    },
  });

  const second = { ...submission, name: 'Another cream', ean: '00000000000031', add_automatically: true };
  expect((await bob.post('submitted-products', { data: second })).body.data).toMatchObject({
    accepted: false,
    message: 'This barcode belongs to another product.',
  });

  const invisible = { ...submission, name: '\u200B \u2060', add_automatically: true };
  expect((await bob.post('submitted-products', { data: invisible })).body.data.accepted).toBe(false);
  const medicine = { ...submission, ingredients: 'Tretinoin, Water', add_automatically: true };
  expect((await bob.post('submitted-products', { data: medicine })).body.data).toMatchObject({
    accepted: false,
    message: expect.stringContaining('This is a medicine.'),
  });

  await ana.put(`submitted-products/${id}`, {
    data: { name: 'Please reject', language: 'es', add_automatically: true },
  });
  const [refused] = (await ana.get('submitted-products/findMine', query)).body.data;
  expect(refused).toMatchObject({ accepted: false, message: 'Esto no parece el nombre de un producto.' });
});

test('a barcode without a product gets one, and keeps it', async () => {
  const link = (ean: string, product_details: number) =>
    ana.post('eans/addEanProduct', { data: { ean, ean_id: 2, name: 'x', product_details } });
  expect((await link('24', 1)).status).toBe(400);
  expect((await link('00000000000024', 99)).status).toBe(400);
  expect((await link('00000000000024', 1)).status).toBe(200);
  expect(findBarcode('00000000000024')).toMatchObject({ product_details: { id: 1 } });
  const other = search['product-filter'].search({ text: 'Leaf', filter: [], sort: [], offset: 0, limit: 1 })
    .hits[0];
  expect((await link('00000000000017', other!.id as number)).status).toBe(400);
});

test('reviews are told for all and for each skin type', async () => {
  const { body } = await ana.post('product-reviews/get-accumulated-reviews', { product_id: 1 });
  expect(body).toEqual([
    expect.objectContaining({
      skinType: 'overall',
      reviewCount: 2,
      overall: 4.5,
      buyAgain: 0.5,
      shine: 0,
      texture: { 11: 2 },
    }),
    expect.objectContaining({ skinType: 'oily', reviewCount: 1, buyAgain: 1 }),
    expect.objectContaining({ skinType: 'dry', reviewCount: 1, buyAgain: 0 }),
  ]);
  expect((await ana.get('product-reviews/accumulate-reviews/1')).body).toEqual(body);
  await ana.post('product-reviews', { data: { product_id: 1, overall: 3 } });
  expect((await ana.get('product-filters/1')).body.data).toMatchObject({
    number_of_reviews: 3,
    review_score: 4,
  });
  expect((await ana.get('product-reviews/accumulate-reviews/x')).body).toEqual([]);

  await bob.post('product-reviews', { data: { product_id: 1, texture: 11 } });
  expect((await ana.get('product-reviews/accumulate-reviews/1')).body).toContainEqual(
    expect.objectContaining({ skinType: 'overall', reviewCount: 3, overall: 4, texture: { 11: 3 } }),
  );
});

test('pictures leave room on the disk for everything else', async () => {
  const form = new FormData();
  form.append('files', new Blob([Buffer.from('ffd8ff', 'hex')]), 'x.jpg');
  const upload = async () => {
    const headers = { authorization: ana.token };
    return (await fetch(`${server.url}/api/upload`, { method: 'POST', headers, body: form })).status;
  };
  const disk = jest
    .spyOn(files, 'statfs')
    .mockResolvedValue({ blocks: 1e8, bavail: 1e5, bsize: 4096 } as StatsFs);
  for (const status of [await upload(), await upload()]) expect(status).toBe(507);
  expect(server.logged.filter((line) => /disk is nearly full/.test(line))).toHaveLength(1);
  expect((await ana.post('log-routine-notes', { data: { note: 'Calm' } })).status).toBe(200);
  disk.mockRestore();
  expect(await upload()).toBe(200);
});

test('a conversation with the staff', async () => {
  const message = { user: 'Hello?', time: '2020-01-01' };
  await ana.post('message-users/create', {
    subject: 'Sun',
    message,
    read: true,
    messages: [{ velora: 'forged' }],
  });
  const thread = async () => {
    const [head] = (await ana.get('users/me', { populate: 'velora_messages' })).body.velora_messages as {
      id: number;
    }[];
    return (await ana.get(`message-users/${head!.id}`)).body.data;
  };
  const { id } = await thread();
  const answer = { messageId: id, text: 'Hi!', button: ['HomeStack', 'HomeScreen'] };
  expect((await server.ask('POST', '/api/staff/messages', 'Staff guess', answer)).status).toBe(404);
  const waiting = async () => (await server.ask('GET', '/api/staff/messages', 'Staff secret')).body;
  expect(await waiting()).toMatchObject([{ messageId: id, subject: 'Sun', messages: [{ user: 'Hello?' }] }]);
  expect((await server.ask('POST', '/api/staff/messages', 'Staff secret', answer)).status).toBe(200);
  expect(await waiting()).toEqual([]);
  expect(await thread()).toMatchObject({ read: false, messages: [{ user: 'Hello?' }, { velora: 'Hi!' }] });

  await ana.put(`message-users/${id}`, { data: { read: true, readOnly: false, messages: [] } });
  await ana.post('message-users/add', { messageId: id, message: { user: 'Thanks' } });
  expect((await bob.post('message-users/add', { messageId: id, message: { user: 'Me too' } })).status).toBe(
    404,
  );
  expect((await ana.post('message-users/add', { messageId: id, message: { user: '' } })).status).toBe(400);
  const { read, messages } = await thread();
  expect([read, (messages as unknown[]).length]).toEqual([true, 3]);

  // One user's many messages don't push the threads of other users out of the staff's list.
  const write = (user: TestUser, subject: string) =>
    user.post('message-users/create', { subject, message: { user: 'x'.repeat(19_000) } });
  for (let written = 0; written < 60; written += 1) await write(ana, 'Again');
  await write(bob, 'Help');
  expect(await waiting()).toMatchObject([{ messageId: id }, { subject: 'Help' }]);
});

test.each([
  ['a text', new Blob(['<script>']), 400],
  ['a picture of 10 MB', new Blob([Buffer.from('ffd8ff', 'hex'), Buffer.alloc(10_000_000)]), 200],
  ['a picture of 50 MB', new Blob([Buffer.from('ffd8ff', 'hex'), Buffer.alloc(50_000_000)]), 413],
])('%s uploaded is answered with %i', async (_, file, status) => {
  const form = new FormData();
  form.append('files', file, '../../x.jpg');
  const answer = await fetch(`${server.url}/api/upload`, {
    method: 'POST',
    headers: { authorization: ana.token },
    body: form,
  });
  expect([answer.status, (await answer.json()).error?.status]).toEqual([
    status,
    status === 200 ? undefined : status,
  ]);
});
