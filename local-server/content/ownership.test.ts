import type { QueryValue } from '@/server-access/queryString';

import { shapes } from './collections/shape';
import { openTestContent, type TestUser } from './openTestContent';

let server: Awaited<ReturnType<typeof openTestContent>>;
let [ana, bob] = [] as unknown as [TestUser, TestUser];
beforeAll(async () => {
  server = await openTestContent({ 'product-filters': [{ id: 1, name: 'Gel' }] });
  [ana, bob] = await Promise.all([server.signIn('ana'), server.signIn('bob')]);
});
afterAll(() => server.close());

const ownCollections = [...shapes.values()]
  .filter(({ access, isInner, name }) => access === 'own' && !isInner && name !== 'log-app-opens')
  .map(({ name }) => name);

test.each(ownCollections)("nobody reads, changes or deletes somebody else's %s", async (name) => {
  // The owner comes from the token, whatever the body says.
  const stolen = { user_id: bob.id, user: bob.id, owner: bob.id, usr: String(bob.id), id: 5 };
  const created = await ana.post(name, { data: stolen });
  expect(created).toMatchObject({ status: 200, body: { data: { user_id: ana.id } } });
  const path = `${name}/${created.body.data.id}`;

  const answers = await Promise.all([
    bob.get(path),
    bob.put(path, { data: { user_id: bob.id } }),
    bob.delete(path),
  ]);
  expect(answers.map(({ status }) => status)).toEqual([404, 404, 404]);
  const listed = await bob.get(name, { filters: { user_id: ana.id }, publicationState: 'preview' });
  expect(listed.body.data.filter((record) => record.user_id !== bob.id)).toEqual([]);
  expect(await ana.get(path, { publicationState: 'preview' })).toMatchObject({ status: 200 });
});

test("a record can't point to somebody else's", async () => {
  const list = await ana.post('user-saved-lists', { data: { listName: 'shelf' } });
  const routine = await ana.post('user-routines', { data: { routineName: 'Evening' } });
  const refused = await Promise.all([
    bob.post('user-saved-products', { data: { product_details: 1, saved_lists: [list.body.data.id] } }),
    bob.post('user-routines-products', { data: { routine_id: routine.body.data.id, product_id: 1 } }),
    bob.post('user-routines-products/bulk-create', { data: [{ routine: routine.body.data.id }] }),
    bob.post('user-saved-products', { data: { product_details: 99 } }),
  ]);
  expect(refused.map(({ status }) => status)).toEqual([400, 400, 400, 400]);
  expect((await bob.get('user-routines-products')).body.data).toEqual([]);
});

test('a shared comparison shows its products to all and its author to nobody', async () => {
  const shared = { listName: 'Gels', slug: 'slug-gels', products: [1], country: 'ES', owner: 'bob' };
  const { body } = await ana.post('compare-products', { data: shared });
  expect(body.data).toMatchObject({ owner: 'ana', user_id: ana.id, slug: 'slug-gels' });

  const query = { filters: { slug: 'slug-gels' }, populate: { products: { fields: ['name'] } } };
  const [seen] = (await bob.get('compare-products', query)).body.data;
  expect(seen).toMatchObject({ listName: 'Gels', products: [{ id: 1, name: 'Gel' }] });
  expect(seen).not.toHaveProperty('owner');
  expect(seen).not.toHaveProperty('user_id');
  expect((await bob.put(`compare-products/${body.data.id}`, { data: { listName: 'Mine' } })).status).toBe(
    404,
  );
  expect((await bob.get('compare-products', { filters: { user_id: ana.id } })).body.data).toEqual([]);
  const guess = (owner: string) => bob.get('compare-products', { filters: { owner } });
  expect((await guess('ana')).body).toEqual((await guess('nobody')).body);

  const bait = await bob.post('compare-products', { data: { listName: 'Bait', slug: 'slug-bait' } });
  await bob.put(`compare-products/${bait.body.data.id}`, { data: { slug: 'slug-gels' } });
  expect((await bob.get('compare-products', query)).body.data).toEqual([seen]);
});

test('a comparison of private scans is found by its link alone', async () => {
  const scan = await ana.post('product-scan/paste', { ingredients_text: 'Aqua, Glycerin', name: 'Ointment' });
  const product_scans = [scan.body.id];
  const { id } = (await ana.post('compare-products', { data: { slug: 'slug-care-1', product_scans } })).body
    .data;
  const idsFor = async (user: TestUser, filters: QueryValue = {}) => {
    const query = { filters, populate: 'product_scans', publicationState: 'preview' as const };
    return (await user.get('compare-products', query)).body.data.map((found) => found.id);
  };
  expect(await idsFor(ana)).toContain(id);
  expect(await idsFor(bob)).not.toContain(id);
  expect(await idsFor(bob, { slug: { $startsWith: 'slug-care' } })).toEqual([]);
  expect((await bob.get(`compare-products/${id}`)).status).toBe(404);
  expect(await idsFor(bob, { slug: 'slug-care-1' })).toEqual([id]);
});

test('no order tells what a shared record hides', async () => {
  const review = (user: TestUser, userCountry: string) =>
    user.post('product-reviews', { data: { product: 1, overall: 4, userCountry } });
  await review(ana, 'ES');
  await review(bob, 'AT');
  await review(ana, 'DE');
  const idsBy = async (sort: string) =>
    (await bob.get('product-reviews', { sort: [sort] })).body.data.map(({ id }) => id);
  const ids = await idsBy('id');
  expect([await idsBy('userCountry'), await idsBy('user_id')]).toEqual([ids, ids]);
});

test('under a load of mixed requests nobody gets a word of the other', async () => {
  const write = async (user: TestUser, secret: string, number: number) => {
    const note = await user.post('log-routine-notes', {
      data: { note: `${secret} ${number}`, log_date: '2026-01-01' },
    });
    const { id } = note.body.data;
    return Promise.all([
      user.put(`log-routine-notes/${id}`, { data: { note: `${secret} ${number}b` } }),
      user.get('log-routine-notes', { pagination: { limit: -1 } }),
      user.post('user-saved-lists', { data: { listName: `${secret} ${number}` } }),
      user.get('users/me', { populate: '*' }),
      user.post('message-users/create', { subject: secret, message: { user: secret } }),
      user.put('users/me', { share_code: secret }),
    ]);
  };
  const rounds = Array.from({ length: 60 }, (_, number) => number);
  const [anas, bobs] = await Promise.all([
    Promise.all(rounds.map((number) => write(ana, 'violet', number))),
    Promise.all(rounds.map((number) => write(bob, 'amber', number))),
  ]);
  expect(anas.flat().filter(({ status }) => status !== 200)).toEqual([]);
  expect(JSON.stringify(anas)).not.toContain('amber');
  expect(JSON.stringify(bobs)).not.toContain('violet');
  const { total } = (await ana.get('log-routine-notes')).body.meta;
  expect(total).toBeGreaterThanOrEqual(rounds.length);
});

test('a thousand writes at once are all answered and all kept', async () => {
  const notes = Array.from({ length: 1000 }, (_, number) =>
    ana.post('log-mood-ratings', { data: { rating: number } }),
  );
  const answers = await Promise.all(notes);
  expect(answers.filter(({ status }) => status !== 200)).toEqual([]);
  const { data } = (await ana.get('log-mood-ratings', { pagination: { limit: -1 } })).body;
  expect(new Set(data.map(({ rating }) => rating)).size).toBeGreaterThanOrEqual(1000);
});

test.each([
  ['no token', ''],
  ['an empty token', 'Bearer '],
  ['a forged token', `Bearer x.${Buffer.from('{"id":1000001,"exp":9999999999}').toString('base64url')}.y`],
])('%s opens nothing', async (_, authorization) => {
  const answer = await server.ask('GET', '/api/users/me', authorization);
  expect(answer).toMatchObject({ status: 401, body: { data: null, error: { status: 401 } } });
});
