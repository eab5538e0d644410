import type { SavedProduct } from '@/server-access/endpoints/savedProducts';

import { openDatabase, type Database } from '../../frame/database';
import { openTestContent, type TestUser } from '../openTestContent';

/** More related records than one list can have. */
const manyIds = Array.from({ length: 201 }, (_, at) => 100 + at);

let server: Awaited<ReturnType<typeof openTestContent>>;
let user: TestUser;
beforeAll(async () => {
  server = await openTestContent({
    'product-filters': [
      ...[1, 2, 3].map((id) => ({ id, name: `Product ${id}` })),
      { id: 4, ingredients_normalized: ['x'.repeat(400_000)] },
      ...manyIds.map((id) => ({ id })),
    ],
    'content-quizzes': [
      { id: 1, title: 'Skin', user_results: { users: 10, a: 10 }, updatedAt: '2026-01-01' },
      {
        id: 2,
        options: [{ outcome: 'Dry' }, { outcome: 'Oily' }],
        translations: { es: { options: [{ outcome: 'Seca' }, { outcome: 'Grasa' }] } },
      },
    ],
    'app-contents': [{ id: 1, title: 'Post' }],
    // The ids of users' records begin behind a million.
    'log-app-opens': [{ id: 985_001 }, { id: 985_002 }],
  });
  user = await server.signIn('ana');
});
afterAll(() => server.close());

const create = async (collection: string, data: object) => (await user.post(collection, { data })).body.data;

test('a product is saved once, however often and to however many lists it is added', async () => {
  const [shelf, trip] = [
    await create('user-saved-lists', { listName: 'shelf' }),
    await create('user-saved-lists', { listName: 'trip' }),
  ];
  expect(await user.post('user-saved-lists', { data: { listName: 'trip' } })).toMatchObject({
    status: 400,
    body: { error: { message: 'List name must be unique' } },
  });
  const renamed = await user.put(`user-saved-lists/${trip.id}`, { data: { listName: 'trip', emoji: '🏝' } });
  expect(renamed.status).toBe(200);

  const saved = await create('user-saved-products', {
    product_details: 1,
    saved_lists: shelf.id,
    personal_note: 'mine',
  });
  const entry = { saved_lists: [trip.id], product_details: 1, product_scan: null, personal_note: null };
  await user.post('user-saved-products/bulk-create', { data: [entry, { ...entry, product_details: 2 }] });
  const populate = {
    user_saved_products: { populate: { saved_lists: true, product_details: { fields: ['name'] } } },
  };
  const all = (await user.get('users/me', { populate })).body.user_saved_products as SavedProduct[];
  expect(all).toMatchObject([
    { id: saved.id, personal_note: 'mine', product_details: { id: 1, name: 'Product 1' } },
    { product_details: { id: 2 }, saved_lists: [{ listName: 'trip' }] },
  ]);
  expect(all[0]?.saved_lists?.map(({ id }) => id)).toEqual([shelf.id, trip.id]);

  // The editor sends the whole record back, with related records in place of their ids.
  const edited = await user.put(`user-saved-products/${saved.id}`, {
    data: { ...all[0], pao: '6', keepTrack: true },
  });
  expect(edited.body.data).toMatchObject({ id: saved.id, pao: 6 });

  for (const deleteMe of [undefined, {}, { nothing: 1 }]) {
    expect((await user.post('user-saved-products/bulkDelete', { data: { deleteMe } })).status).toBe(400);
  }
  await user.post('user-saved-products/bulkDelete', { data: { deleteMe: { id: { $in: [saved.id, 5] } } } });
  expect((await user.get('user-saved-products')).body.meta.total).toBe(1);
});

test('names hold what can be seen, and a list has one', async () => {
  const shared = await create('compare-products', { listName: ' Cream \u202Eand\nserum ' });
  expect(shared.listName).toBe('Cream and serum');
  for (const collection of ['compare-products', 'user-saved-lists'])
    expect((await user.post(collection, { data: { listName: '\u200B ' } })).status).toBe(400);
});

test("a routine's order knows its products, and they go with it", async () => {
  const routine = await create('user-routines', { routineName: 'Evening', id: -1 });
  const add = (data: object) => create('user-routines-products', { id: -1, routine_id: routine.id, ...data });
  const [first, second] = [await add({ product: 1 }), await add({ product_id: 2, product_scan_id: null })];
  const order = async () => (await user.get(`user-routines/${routine.id}`)).body.data.product_order;
  expect(await order()).toBeNull();

  await user.put(`user-routines/${routine.id}`, { data: { product_order: [second.id, first.id] } });
  const third = await add({ product: 3 });
  const cleanser = await add({ product: 1, schedule: { step: 'cleansing' } });
  expect(await order()).toEqual([cleanser.id, second.id, first.id, third.id]);
  await user.delete(`user-routines-products/${cleanser.id}`);
  await user.delete(`user-routines-products/${first.id}`);
  expect(await order()).toEqual([second.id, third.id]);

  const populate = { routine_products: { populate: { product: { fields: ['name'] } } } };
  const { data } = (await user.get(`user-routines/${routine.id}`, { populate })).body;
  expect(data.routine_products).toMatchObject([
    { id: second.id, product_id: 2, product: { name: 'Product 2' } },
    { id: third.id, product_id: 3, product: { name: 'Product 3' } },
  ]);
  await user.delete(`user-routines/${routine.id}`);
  expect((await user.get('user-routines-products')).body.data).toEqual([]);
});

test('a review that is sent again counts once, and one without a rating takes no stars away', async () => {
  const reviewer = await server.signIn('reviewer');
  await reviewer.post('product-reviews', { data: { product_id: 3 } });
  const first = await create('product-reviews', { product_id: 3, overall: 5 });
  expect(await create('product-reviews', { product_id: 3, overall: 2 })).toMatchObject({ id: first.id });
  const { body } = await user.get('product-filters/3', { fields: ['number_of_reviews', 'review_score'] });
  expect(body.data).toMatchObject({ number_of_reviews: 1, review_score: 2 });
});

test("a day has one routine log, a post one reaction, and a quiz counts each user's last outcome", async () => {
  const opened = await create('log-tracker-routines', { log_date: '2026-01-01', routine: null });
  const saved = await create('log-tracker-routines', {
    log_date: '2026-01-01',
    routine_log: { amList: { 1: true } },
  });
  expect(saved).toMatchObject({ id: opened.id, routine_log: { amList: { 1: true } } });

  const others = await server.signIn('reader');
  await others.post('user-saved-contents', { data: { post: 1, postId: 1, reactionText: 'love' } });
  const readPost = async () =>
    (await user.get('app-contents/1', { populate: ['contentReactions'] })).body.data;
  await create('user-saved-contents', { post: 1, postId: 1, reactionText: 'love' });
  const reaction = await create('user-saved-contents', { post: 1, postId: 1, reactionText: 'idea' });
  // A post has the number of all reactions, and only the reader's own reaction itself.
  expect(await readPost()).toMatchObject({
    contentReactions: [{ id: reaction.id, reactionText: 'idea' }],
    reaction_counts: { love: 1, idea: 1 },
    saved_count: 2,
  });
  await user.delete(`user-saved-contents/${reaction.id}`);
  expect(await readPost()).toMatchObject({ reaction_counts: { love: 1, idea: 0 }, saved_count: 1 });

  const log = await create('log-quizzes', { quiz: 1, quiz_id: 1 });
  for (const outcome_letter of ['a', 'b', 'b']) {
    await user.put(`log-quizzes/${log.id}`, { data: { completed: true, outcome_letter } });
  }
  const quiz = await user.get('content-quizzes/1', { populate: ['user_results'] });
  expect(quiz.body.data).toMatchObject({ user_results: { users: 11, a: 10, b: 1 }, updatedAt: '2026-01-01' });
});

test('a new quiz counts its first outcomes, in whatever language they were reached', async () => {
  const log = await create('log-quizzes', { quiz: 2, quiz_id: 2 });
  for (const outcome of ['Dry', 'Grasa']) {
    await user.put(`log-quizzes/${log.id}`, { data: { completed: true, outcome, outcome_letter: '' } });
    const { body } = await user.get('content-quizzes/2', { populate: ['user_results'] });
    expect(body.data.user_results).toEqual(outcome === 'Dry' ? { users: 1, a: 1 } : { users: 1, a: 0, b: 1 });
  }
});

test.each([
  ['user-saved-products', { personal_rating: 'good' }],
  ['user-saved-products', { in_use: 'perhaps' }],
  ['user-saved-lists', { listName: { text: 'shelf' } }],
  ['user-saved-products', { saved_lists: [-1] }],
  ['product-scans', { publishedAt: 'soon' }],
  ['user-saved-lists', [1]],
])('%s refuses %j', async (collection, data) => {
  expect((await user.post(collection, { data })).status).toBe(400);
});

test('a body that is no record, or has levels without end, is refused', async () => {
  let levels: unknown[] = [];
  for (let level = 0; level < 2000; level += 1) levels = [levels];
  const path = `user-datas/${user.session.userData?.user_details?.id}`;
  for (const body of [null, 5, { data: { blacklisted: levels } }]) {
    expect(await user.put(path, body)).toMatchObject({ status: 400, body: { error: { status: 400 } } });
  }
  const manyFilters = { $or: Array.from({ length: 2000 }, (_, id) => ({ id })) };
  const refused = await user.post('user-saved-products/bulkDelete', { data: { deleteMe: manyFilters } });
  expect(refused.body.error.message).toBe('The filter is too complicated');
  // SQLite could take a hundred conditions, but would check each for every record.
  expect(
    (await user.get('product-reviews', { filters: { $or: manyFilters.$or.slice(0, 100) } })).status,
  ).toBe(400);
  expect((await user.post('user-routines', { data: { product_order: Array(1000).fill(1) } })).status).toBe(
    400,
  );
});

test('a name from the prototype is a field that nobody knows', async () => {
  const data = JSON.parse('{"listName":"odd","__proto__":{"emoji":"x"},"constructor":1,"nothing":2}');
  expect(await create('user-saved-lists', data)).toMatchObject({ listName: 'odd', emoji: null });
  expect({}).not.toHaveProperty('emoji');
});

test('no text or price of one user can spoil a list for all others', async () => {
  const submission = { name: 'Cream', brand: 'Oak', ingredients: 'Aqua, Glycerin', add_automatically: true };
  const statusOf = async (path: string, body: object) => (await user.post(path, body)).status;
  for (const wrong of [{ name: 'x'.repeat(301) }, { ingredients: 'x, '.repeat(9000) }, { price: -1 }]) {
    expect(await statusOf('submitted-products', { data: { ...submission, ...wrong } })).toBe(400);
  }
  expect(await statusOf('submitted-products', { data: { ...submission, price: 9.5 } })).toBe(200);

  // Comparisons are limited in length, because everybody sees the latest ones with their products.
  expect(await statusOf('compare-products', { data: { products: [1, 2] } })).toBe(200);
  expect(await statusOf('compare-products', { data: { products: [1, 4] } })).toBe(400);
  expect(await statusOf('compare-products', { data: { products: manyIds } })).toBe(400);
  expect(await statusOf('compare-products', { data: { products: manyIds.slice(1) } })).toBe(200);

  const { id: messageId } = await create('message-users', { subject: 'Help' });
  const say = (length: number) =>
    statusOf('message-users/add', { messageId, message: { user: 'x'.repeat(length) } });
  expect(await say(20_001)).toBe(400);
  const answers = [];
  for (let message = 0; message < 105; message += 1) answers.push(await say(20_000));
  expect(answers.filter((status) => status === 200)).toHaveLength(100);
});

test('a user has room for far more than anybody needs, and not for more', async () => {
  const ana = await server.signIn('collector');
  const add = (count: number) =>
    ana.post('user-routines-products/bulk-create', { data: Array.from({ length: count }, () => ({})) });
  expect((await add(201)).status).toBe(400);
  for (let have = 0; have < 2000; have += 200) expect((await add(200)).status).toBe(200);
  const refused = await ana.post('user-routines-products', { data: {} });
  expect(refused.body.error).toMatchObject({ details: { limit: 'records' } });

  const { data } = (await ana.get('user-routines-products', { pagination: { limit: 1 } })).body;
  const path = `user-routines-products/${data[0]!.id}`;
  expect((await ana.put(path, { data: { schedule: ['am'] } })).status).toBe(200);
  await ana.delete(path);
  expect((await ana.post('user-routines-products', { data: {} })).status).toBe(200);
});

test('a diary has room for two years in one, with eighty products in the morning and in the evening', async () => {
  const ana = await server.signIn('diarist');
  const products = Array.from({ length: 80 }, (_, id) => ({ id, name: 'x'.repeat(200) }));
  for (let day = 0; day < 730; day += 10) {
    // As many products in one record as are used in ten days.
    const product_log = Array(10).fill(products).flat();
    const { status } = await ana.post('log-tracker-routines', {
      data: { log_date: `day ${day}`, product_log },
    });
    expect(status).toBe(200);
  }
});

test('phones that read a day before either has written it keep the marks of all', async () => {
  const ana = await server.signIn('two phones');
  const log_date = '2027-03-01';
  const product_log = [1, 2, 3].map((id) => ({ id }));
  const amList = { 1: false, 2: true, 3: false };
  const send = async (known: object, marks: object) => {
    const routine_log = { amList: { ...known, ...marks }, pmList: {}, marks: { amList: marks } };
    const { data } = (
      await ana.post('log-tracker-routines', { data: { log_date, routine_log, product_log } })
    ).body;
    return ana.put(`log-tracker-routines/${data.id}`, { data: { log_date, routine_log, product_log } });
  };
  await send(amList, {});
  for (const marks of [{ 1: true }, { 2: false }, { 3: true }]) await send(amList, marks);
  const { data } = (await ana.get('log-tracker-routines')).body;
  const routine_log = { amList: { 1: true, 2: false, 3: true }, pmList: {} };
  expect(data.map((log) => [log.routine_log, log.product_log])).toEqual([[routine_log, product_log]]);

  const tooMany = Array.from({ length: 1001 }, (_, id) => ({ id }));
  expect((await ana.post('log-tracker-routines', { data: { product_log: tooMany } })).status).toBe(400);
});

test('records are kept and read a few megabytes at a time, and a diary is never full', async () => {
  const ana = await server.signIn('writer');
  const evaluation_log = Array.from({ length: 24 }, () => 'x'.repeat(20_000));
  const statuses = [];
  for (let log = 0; log < 42; log += 1)
    statuses.push((await ana.post('log-daily-logs', { data: { evaluation_log } })).status);
  expect(statuses.filter((status) => status === 200)).toHaveLength(16);
  expect((await ana.get('log-daily-logs', { pagination: { limit: 10 } })).body.data).toHaveLength(10);

  server.passTime(366 * 86_400_000);
  const later = await server.signIn('writer');
  expect((await later.post('log-daily-logs', { data: { evaluation_log } })).status).toBe(200);
  expect((await later.get('log-daily-logs')).status).toBe(400);
});

test('a user writes down forty things of a kind a day, year after year', async () => {
  const ana = await server.signIn('walker');
  const numbers =
    'WITH RECURSIVE numbers(n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM numbers WHERE n < 15000)';
  inDatabase((database) =>
    database.run(
      `${numbers} INSERT INTO "log-content-reads" (owner, createdAt, updatedAt, data)
        SELECT ?, ?2, ?2, '{}' FROM numbers`,
      ana.id,
      new Date(server.now()).toISOString(),
    ),
  );
  expect((await ana.post('log-content-reads', { data: {} })).status).toBe(400);
  server.passTime(366 * 86_400_000);
  const later = await server.signIn('walker');
  expect((await later.post('log-content-reads', { data: {} })).status).toBe(200);
});

test('of what devices tell before anybody is signed in, the latest is kept', async () => {
  const tell = () => server.ask('POST', '/api/log-app-opens', '', { data: { os: 'android' } });
  expect((await tell()).body.data.id).toBe(1_000_001);
  const kept = inDatabase((database) => database.all('SELECT id FROM "log-app-opens"'));
  expect(kept).toEqual([{ id: 985_002 }, { id: 1_000_001 }]);
});

function inDatabase<Result>(work: (database: Database) => Result): Result {
  const context = { dataDir: server.dataDir, now: Date.now, log: () => undefined };
  const database = openDatabase(context, 'content', '');
  try {
    return work(database);
  } finally {
    database.close();
  }
}
