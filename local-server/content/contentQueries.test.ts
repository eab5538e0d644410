import { queryString } from '@/server-access/queryString';

import { openTestContent, type TestUser } from './openTestContent';

const day = (number: number) => new Date(Date.UTC(2026, 0, number)).toISOString();

const posts = [
  {
    id: 1,
    title: 'Crema y Acné',
    preview: 'uno',
    locale: 'es',
    main_category: 1,
    contentOrder: 2,
    updatedAt: day(3),
  },
  {
    id: 2,
    title: 'Sun "care" & you',
    preview: 'two',
    locale: 'en',
    main_category: 2,
    new_version: true,
    updatedAt: day(1),
  },
  {
    id: 3,
    title: 'Ácido',
    preview: 'all about ACNE',
    locale: 'es',
    main_category: 1,
    contentOrder: 1,
    updatedAt: day(2),
  },
  {
    id: 4,
    title: 'Draft',
    preview: '',
    locale: 'en',
    main_category: null,
    publishedAt: null,
    updatedAt: day(4),
  },
];
const catalogue = {
  'app-contents': posts.map((post) => ({
    ...post,
    main_img: { formats: { small: { url: `/pictures/${post.id}` } } },
  })),
  'content-categories': [
    { id: 1, title: 'Piel, rutina', locale: 'es' },
    { id: 2, title: 'Sun', locale: 'en' },
  ],
  'user-saved-contents': [1, 1, 3].map((post, index) => ({
    id: index + 1,
    post,
    postId: post,
    reactionText: 'love',
  })),
  'program-lessons': [
    { id: 5, title: 'Wash', speakers: [{ name: 'Ada' }], translations: { es: { title: 'Lavar' } } },
  ],
  'program-session-items': [{ id: 8, program_lesson: 5, lesson_quiz: null }],
  'program-sessions': [{ id: 7, title: 'Session 1', lessons: [8] }],
  programs: [{ id: 1, name: 'Module', available: true, schedule: [null, 7] }],
  'program-bundles': [{ id: 1, programs: Array(100_001).fill(1) }],
  'product-filters': [{ id: 1, name: 'Gel' }],
  // More tags than an answer can hold.
  'user-tags': Array.from({ length: 8001 }, (_, index) => ({ id: index + 1 })),
  'product-reviews': Array.from({ length: 60 }, (_, index) => ({ id: index + 1, product: 1 })),
  'extra-app-datas': [{ id: 1, type: 'descriptions' }],
  'extra-app-texts': [
    { id: 1, app_data: 1, language: 'en', content: { serum: 'A serum' } },
    { id: 2, app_data: 1, language: 'es', content: { serum: 'Un sérum' } },
  ],
};

const relationFilters = (count: number) =>
  Array.from({ length: count }, (_, at) => `filters[$or][${at}][saved_lists][listName]=x`).join('&');
const backAndForth = (steps: number) =>
  Array.from({ length: steps }, (_, step) => (step % 2 ? 'product' : 'product_reviews')).join('.');

let server: Awaited<ReturnType<typeof openTestContent>>;
let user: TestUser;
beforeAll(async () => {
  server = await openTestContent(catalogue);
  user = await server.signIn('reader');
});
afterAll(() => server.close());

const list = (query: string) => server.ask('GET', `/api/app-contents?locale=all&${query}`, user.token);

test.each([
  ['', [1, 2, 3]],
  ['publicationState=preview', [1, 2, 3, 4]],
  ['locale=es', [1, 3]],
  ['filters[id][$in][0]=1&filters[id][$in][1]=2&locale=en', [2]],
  ['filters[id][$in][0]=1&filters[id][$in][1]=2&locale=all', [1, 2]],
  ['filters[id][$in]=1', [1]],
  ['filters[title]=Draft&publicationState=preview', [4]],
  ['filters[title][$eq]=Sun%20%22care%22%20%26%20you', [2]],
  ['filters[title][$ne]=%C3%81cido', [1, 2]],
  ['filters[$or][0][title][$containsi]=ACNE&filters[$or][1][preview][$containsi]=acn%C3%A9', [1, 3]],
  ['filters[title][$startsWithi]=acid', [3]],
  ['filters[title][$startsWith]=acid', []],
  ['filters[contentOrder][$gt]=1', [1]],
  ['filters[contentOrder][$gte]=1&filters[contentOrder][$lte]=1', [3]],
  ['filters[contentOrder][$null]=true', [2]],
  ['filters[contentOrder][$notNull]=true', [1, 3]],
  ['filters[new_version]=true', [2]],
  [`filters[updatedAt][$gt]=${day(2)}`, [1]],
  ['filters[main_category]=2', [2]],
  ['filters[main_category][title][$in]=Piel,%20rutina', [1, 3]],
  ['filters[main_category][title][$in][0]=Sun&filters[main_category][title][$in][1]=Other', [2]],
  ['filters[main_category][$null]=true&publicationState=preview', [4]],
  ['filters[contentReactions][reactionText]=love&publicationState=preview', []],
  ['filters[$not][main_category][title]=Sun', [1, 3]],
  ['filters[$and][0][locale]=es&filters[$and][1][contentOrder]=2', [1]],
  ['sort[updatedAt]=desc', [1, 3, 2]],
  ['sort[0]=updatedAt:DESC', [1, 3, 2]],
  ['sort=title', [3, 1, 2]],
  ['sort=contentOrder', [3, 1, 2]],
  ['pagination[page]=2&pagination[pageSize]=2', [3]],
  ['pagination[limit]=-1', [1, 2, 3]],
  ['pagination[start]=1&pagination[limit]=1', [2]],
])('%s gives %j', async (query, ids) => {
  const { status, body } = await list(query);
  expect([status, body.data.map(({ id }) => id)]).toEqual([200, ids]);
});

test('who names no language gets English, and records that name none', async () => {
  expect((await user.get('app-contents')).body.data).toMatchObject([{ id: 2 }]);
  expect((await user.get('programs')).body.data).toMatchObject([{ id: 1 }]);
});

test('what names no language itself is there in all of them', async () => {
  for (const locale of ['en', 'es'])
    expect((await user.get('programs', { locale })).body.data).toMatchObject([{ name: 'Module' }]);
});

test.each(['filters[nothing]=1', 'filters[$or][0][constructor]=1', 'sort=nothing', 'fields=title,nothing'])(
  'a misspelt name is refused: %s',
  async (query) => expect((await list(query)).status).toBe(400),
);

test('a page says how many there are', async () => {
  const paged = await list('pagination[page]=1&pagination[pageSize]=2');
  expect(paged.body.meta).toEqual({ total: 3, pagination: { page: 1, pageSize: 2, pageCount: 2, total: 3 } });
  const limited = await list('pagination[limit]=2');
  expect(limited.body.meta.pagination).toEqual({ start: 0, limit: 2, total: 3 });
});

test('a record holds the chosen fields and what is populated, to any depth', async () => {
  const post = await user.get('app-contents/1', {
    fields: ['title'],
    populate: { main_category: { fields: ['title'] }, main_img: true, contentReactions: true, slug: false },
  });
  expect(post.body).toEqual({
    data: {
      id: 1,
      title: 'Crema y Acné',
      main_category: { id: 1, title: 'Piel, rutina' },
      main_img: { formats: { small: { url: `${server.url}/pictures/1` } } },
      // Of all reactions to the post, only the reader's own.
      contentReactions: [],
    },
    meta: {},
  });

  const texts = await user.get('extra-app-datas', {
    filters: { type: 'descriptions' },
    populate: { language: { filters: { language: 'es' }, fields: ['content'] } },
  });
  expect(texts.body.data[0]?.language).toEqual([{ id: 2, content: { serum: 'Un sérum' } }]);
});

test('a program comes with its gaps and all levels below it, in the language of the reader', async () => {
  const query = queryString({
    fields: ['id'],
    populate: {
      schedule: { fields: ['title'], populate: ['lessons.program_lesson.speakers', 'lessons.lesson_quiz'] },
    },
  });
  const read = async (language: string) => {
    const headers = { authorization: user.token, 'accept-language': language };
    return (await fetch(`${server.url}/api/programs/1?${query}`, { headers })).json();
  };
  const lesson = { id: 5, title: 'Wash', speakers: [{ name: 'Ada' }] };
  const lessons = [{ id: 8, program_lesson: lesson, lesson_quiz: null }];
  expect((await read('fr')).data).toMatchObject({ schedule: [null, { id: 7, title: 'Session 1', lessons }] });

  const inSpanish = [{ program_lesson: { ...lesson, title: 'Lavar' } }];
  for (const language of ['es', 'es-MX,es;q=0.9,en;q=0.8'])
    expect((await read(language)).data).toMatchObject({ schedule: [null, { lessons: inSpanish }] });
});

test.each([
  ['GET', '/api/app-contents?filters=abc', 400],
  ['GET', '/api/program-bundles/1?populate[programs][pagination][limit]=1', 400],
  [
    'GET',
    `/api/app-contents?${Array.from({ length: 102 }, (_, at) => `filters[id][$in][${at}]=1`).join('&')}`,
    400,
  ],
  ['GET', '/api/app-contents?filters[title][$like]=x', 400],
  ['GET', '/api/app-contents?filters[title][$eq][$eq]=x', 400],
  ['GET', '/api/app-contents?pagination[page]=0', 400],
  ['GET', '/api/app-contents?filters[title]=%E0%A4%A', 400],
  ['GET', `/api/app-contents?filters${'[$not]'.repeat(30)}=1`, 400],
  ['GET', '/api/app-contents?filters[title][$containsi][a]=x', 400],
  ['GET', '/api/app-contents?filters[contentReactions][post][title]=x', 400],
  ['GET', '/api/app-contents?sort[title][a]=asc', 400],
  ['GET', '/api/app-contents?fields[a][b]=title', 400],
  ['GET', '/api/app-contents?pagination[page][a]=1', 400],
  // Requests that would block the event loop.
  ['GET', '/api/user-tags?pagination[limit]=-1', 400],
  ['GET', '/api/app-contents?filters[btn_mapper][$containsi]=x', 400],
  ['GET', '/api/app-contents?sort=title,preview,emoji,slug,locale,contentOrder', 400],
  ['GET', '/api/log-product-searches?filters[product][name]=x', 400],
  ['GET', `/api/user-saved-products?${relationFilters(2)}`, 400],
  ['GET', `/api/product-filters/1?populate=${backAndForth(5)}`, 400],
  ['GET', `/api/product-filters/1?populate=${backAndForth(300)}`, 400],
  ['GET', '/api/app-contents/99', 404],
  ['GET', '/api/app-contents/1%20OR%201', 404],
  ['GET', '/api/app-contents/..%2Fusers', 404],
  ['GET', '/api/users', 404],
  ['GET', '/api/constructor', 404],
  ['GET', '/api/product-details', 404],
  ['POST', '/api/app-contents', 405],
  ['DELETE', '/api/app-contents/1', 405],
])('%s %s is refused with %i in the form of all errors', async (method, path, status) => {
  const answer = await server.ask(method, path, user.token, method === 'POST' ? { data: {} } : undefined);
  expect(answer.status).toBe(status);
  expect(answer.body).toEqual({
    data: null,
    error: { status, name: expect.any(String), message: expect.any(String), details: {} },
  });
});
