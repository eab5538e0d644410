import { storage } from '@/platform/storage/storage';

import { openTestContent } from '../../../local-server/content/openTestContent';
import type { ImportedRecord } from '../../../local-server/content/contentStore';

const load = async () => ({
  ...(await import('./account')),
  ...(await import('./authStrapi')),
  ...(await import('./brands')),
  ...(await import('./comparisons')),
  ...(await import('./content')),
  ...(await import('./dailyLogs')),
  ...(await import('./faceScans')),
  ...(await import('./learningLogs')),
  ...(await import('./messages')),
  ...(await import('./products')),
  ...(await import('./programs')),
  ...(await import('./quizzes')),
  ...(await import('./reviews')),
  ...(await import('./routines')),
  ...(await import('./savedProducts')),
  ...(await import('./scans')),
  ...(await import('./uploads')),
  ...(await import('./usageLogs')),
  ...(await import('./weather')),
});
type Api = Awaited<ReturnType<typeof load>>;

const product = (id: number, fields = {}) => ({
  id,
  name: `Gel & Co ${id}`,
  brand: 'Aqua+',
  super_group: 'cleanser',
  sub_group: 'gel cleanser',
  oily: 0.9,
  product_details: id,
  brand_details: 1,
  affiliates: [{ region: 'ES', price: 9 }],
  ...fields,
});

const records: Record<string, ImportedRecord[]> = {
  'product-filters': [product(1), product(2)],
  'product-details': [1, 2].map((id) => ({
    id,
    ingredients: ['Aqua', 'Glycerin'],
    mini_description_en: 'Mild',
  })),
  brands: [
    { id: 1, brand: 'Aqua+', country_code: 'ES' },
    { id: 2, brand: 'Seoul', country_code: 'KR' },
  ],
  'brand-profiles': [{ id: 1, brand: 'Aqua+', db_brand: 1, sections: [{ bullets: [{ text: 'One' }] }] }],
  'featured-search-brands': [{ id: 1, brand: 'Aqua+', weight: 3 }],
  eans: [{ id: 1, ean: '00000000000017' }],
  ingredients: [
    { id: 1, name: 'Glycerin' },
    { id: 2, name: 'Glycolic Acid' },
  ],
  'ingredient-data-evaluations': [{ id: 1, ingredient: 'Retinol', interactions: [{ ingredient: 'AHA' }] }],
  'uv-filters-infos': Array.from({ length: 120 }, (_, index) => ({ id: index + 1, name: `Filter ${index}` })),
  'consistency-guides': [{ id: 1, name: 'Gel', locale: 'en', image: { url: '/gel.svg' } }],
  'country-lists': [
    { id: 1, iso: 'ES', name: 'Spain', locale: 'en' },
    { id: 2, iso: 'ES', name: 'España', locale: 'es' },
  ],
  'routine-templates': [{ id: 1, skin_type: 'oily' }],
  'extra-app-datas': [{ id: 1, type: 'routine_template_descriptions' }],
  'extra-app-texts': [
    { id: 1, app_data: 1, language: 'en', content: { calm: 'Calm' } },
    { id: 2, app_data: 1, language: 'es', content: { calm: 'Calma' } },
  ],
  'user-tags': Array.from({ length: 150 }, (_, index) => ({ id: index + 1, tag: `follow_${index}` })),
  'global-messages': [{ id: 1, title: 'Hello', message: 'All is well', locale: 'en' }],
  notifications: [{ id: 1, campaign_name: 'onboarding_en', locale: 'en', notificationBody: { day1: 'Hi' } }],
  'content-categories': [{ id: 1, title: 'Skin & Sun', locale: 'en' }],
  'app-contents': [{ id: 1, title: 'Oil & water', preview: 'Why', locale: 'en', main_category: 1 }],
  'content-quizzes': [
    {
      id: 1,
      title: 'Know your skin',
      locale: 'en',
      fromPrograms: false,
      questionsAnswers: [{ question: 'Dry?', answers: [{ id: 1, answer: 'Yes' }] }],
    },
  ],
  'program-bundles': [{ id: 1, name: 'Basics', locale: 'en', programs: [1] }],
  programs: [
    {
      id: 1,
      name: 'Module 1',
      locale: 'en',
      available: true,
      schedule: [1],
      program_speakers: [{ name: 'Ana' }],
    },
  ],
  'program-sessions': [{ id: 1, title: 'First', lessons: [1], program_lesson: 1 }],
  'program-session-items': [{ id: 1, program_lesson: 1, lesson_quiz: 1 }],
  'program-lessons': [{ id: 1, title: 'Cleansing', mux_video: { playback_id: 'x' } }],
  'skin-journey-templates': [{ id: 1, title: 'Journey', blocks: [{ values: [1] }] }],
};

let server: Awaited<ReturnType<typeof openTestContent>>;
let user: Awaited<ReturnType<typeof server.signIn>>;
let api: Api;
const called = new Set<string>();

beforeAll(async () => {
  // Refusals are asked for below, and each is written to the console.
  for (const level of ['log', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  server = await openTestContent(records);
  process.env.EXPO_PUBLIC_SERVER_URL = server.url;
  user = await server.signIn('ana');
  storage.set('jwt', user.session.jwt ?? '');
  const functions = await load();
  api = new Proxy(functions, {
    get: (all, name: keyof Api) => {
      called.add(name);
      return all[name];
    },
  });
});
afterAll(() => server.close());

const day = '2026-03-04';
const mine = () => ({ user_id: user.id });

test('the account with its profile, tags, onboarding and app sessions', async () => {
  const profileId = user.session.userData?.user_details?.id ?? 0;
  await api.setUserData(profileId, { skinType: 'oily', skinConcerns: ['concern_pores'] });
  const linked = await api.emergencyLinking({ uid: 'ana', country: 'Spain' });
  expect(linked.data).toMatchObject({ id: profileId, user_strapi_id: user.id });

  const tags = (await api.getUserTags()).data.data;
  expect(tags).toHaveLength(150);
  await api.updateMe({ user_tags: [7], recent_activity: day });
  const again = await server.signIn('ana');
  expect(again.session).toMatchObject({
    userData: { user_details: { skinType: 'oily', country: 'Spain' }, user_tags: [{ tag: 'follow_6' }] },
  });

  const onboarding = (await api.initOnboarding({ onboarding_progress: { whatsNew: false } })).data.data;
  await api.updateOnboarding(onboarding.id, { onboardingSkipped: true });
  const session = (await api.logAppSession({ ...mine(), log_date: day })).data.data;
  await api.updateAppSession(session.id, {
    screens: ['HomeTab'],
    session_start: null,
    session_end: day,
    session_length: 2,
  });
  expect((await api.getAllCounts()).data).toMatchObject({ countSavedProducts: 0, countReviews: 0 });
  expect((await api.getAppVersion()).data.data.currentVersion).toMatch(/^\d+\.\d+\.\d+$/);
  expect((await api.getGlobalMessage('fr')).data.data[0]).toMatchObject({
    title: 'Hello',
    message: 'All is well',
  });
  expect((await api.generateInviteCode()).data).toMatch(/^\S+$/);
  await api.shareAppLog({ ...mine(), uid: 'ana', activityType: 'mail', link: 'https://velora.example' });
  expect((await api.getAppShares()).data.log_app_shares).toHaveLength(1);
  await api.setDiscoveryChannel({ answer_index: 1, answer: 'friend', os: 'android' });
  await api.sendSatisfaction({ data: { user_id_app: user.id, satisfaction: 5, feedback: 'Nice' } });
});

test('what is sent without the account', async () => {
  await api.sendInitLog({ installationId: 'x', os: 'android' });
  await expect(api.authStrapi('no token of ours', {})).rejects.toMatchObject({ response: { status: 401 } });
});

test('products, brands, ingredients and countries', async () => {
  const short = (await api.getSingleProduct(1)).data.data;
  expect(short).toMatchObject({ id: 1, product_details: { ingredients: ['Aqua', 'Glycerin'] } });
  expect(short.name).toBeUndefined();
  expect((await api.getSingleProduct(1, true)).data.data).toMatchObject({ name: 'Gel & Co 1', oily: 0.9 });
  expect((await api.getProductAffiliates(1)).data.data.affiliates).toHaveLength(1);
  await expect(api.getSingleProduct('../users/me' as unknown as number)).rejects.toMatchObject({
    response: { status: 404 },
  });
  expect((await api.getSunscreenData()).data.data).toHaveLength(120);
  expect((await api.getConsistencyGuide('pt')).data.data[0]?.image).toBeTruthy();
  expect((await api.getAllCountries('es')).data.data.map(({ name }) => name)).toEqual(['España']);

  await api.addProductLog({ ...mine(), product: 1, searchTerm: 'gel' });
  const history = (await api.getProductHistory(1)).data;
  expect(history.data[0]?.product?.name).toBe('Gel & Co 1');
  expect(history.meta.total).toBe(1);
  expect((await api.getClickedProductsCount()).data).toBe(1);
  await api.reportMistake({ originalData: {}, correction: { name: 'New' } });

  const brand = (await api.getSingleBrandByName('Aqua+')).data.data[0];
  expect(brand).toMatchObject({ brand: 'Aqua+', db_brand: { id: 1 } });
  expect((await api.getTopBrandsForSearch()).data.data[0]).toMatchObject({ brand: 'Aqua+', weight: 3 });
  expect((await api.searchBrandsByCountry()).data.data.map(({ brand }) => brand)).toEqual(['Aqua+']);
  expect((await api.searchBrandsByCountry('korean')).data.data.map(({ brand }) => brand)).toEqual(['Seoul']);
  await api.addBrandLog({ skinType: 'oily', user: user.id, ...mine(), brand_id: 1, brand: 1 });

  expect((await api.searchBoxIngredient('Glyc')).data.data).toHaveLength(2);
  expect((await api.getIngredientInfo('Glycerin')).data.data[0]?.name).toBe('Glycerin');
});

test('lists, saved products and scans', async () => {
  const list = (await api.addANewList({ listName: 'summer', user: String(user.id) })).data.data;
  await api.editOneList(list.id, { listName: 'autumn' });
  expect((await api.getAllListData()).data.user_saved_lists).toContainEqual(
    expect.objectContaining({ listName: 'autumn' }),
  );
  expect((await api.getUserLists(1)).data.data).toHaveLength(1);

  const saved = (await api.saveSavedProduct({ product_details: 1, saved_lists: [list.id] })).data.data;
  await api.updateSavedProduct(saved.id, { personal_note: 'Morning' });
  await api.bulkAddSavedProducts([{ product_details: 2, saved_lists: [list.id] }]);
  const savedProducts = (await api.getSavedProducts()).data.user_saved_products ?? [];
  expect(savedProducts).toHaveLength(2);
  expect(savedProducts.find(({ id }) => id === saved.id)).toMatchObject({
    personal_note: 'Morning',
    product_details: { name: 'Gel & Co 1' },
    saved_lists: [{ listName: 'autumn' }],
  });
  await api.deleteSavedProduct(saved.id);
  await api.deleteSavedProductBulk({ id: { $in: savedProducts.map(({ id }) => id) } });
  expect((await api.getSavedProducts()).data.user_saved_products).toEqual([]);
  await api.deleteOneList(list.id);
  expect((await api.getRecentStoreModeSessions()).data.log_store_modes).toEqual([]);

  const pasted = {
    ingredients_text: 'Aqua, Glycerin, Salicylic Acid',
    sub_group: 'gel cleanser',
    consistency: 'gel',
    user_str: String(user.id),
    vision: false,
  };
  const scan = (await api.analyzeScanPaste(pasted)).data;
  if (scan === 'timeout') throw new Error('The analysis took too long');
  expect(scan.output?.product_DB).toBeTruthy();
  await api.updateAnalyzedScan(scan.id, { name: 'My gel', publishedAt: new Date().toISOString() });
  expect((await api.getScannedProducts(1)).data.data[0]).toMatchObject({ id: scan.id, name: 'My gel' });
  await api.analyzeProductPhoto({ img_url: `${server.url}/shelf.png`, gs_url: 'gs://bucket/shelf.png' });

  const submission = (await api.submitProduct({ name: 'New gel', brand: 'Aqua+', country: 'ES' })).data.data;
  await api.editSubmittedProduct(submission.id, { price: 12 });
  const photo = `data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==`;
  const [file] = await api.uploadPhoto(photo, {
    name: 'submitted_front_new-gel',
    ref: 'api::submitted-product.submitted-product',
    refId: submission.id,
    field: 'frontPhoto',
  });
  expect(file?.formats?.small?.url).toMatch(/^http/);
  const submitted = (await api.getSubmittedProducts(1, 20)).data;
  expect(submitted.data[0]).toMatchObject({
    name: 'New gel',
    price: 12,
    message: null,
    frontPhoto: { url: expect.any(String) },
  });
  expect(submitted.meta.pagination.total).toBe(1);
  await api.submitProductLink({ ...mine(), ean_id: 1, ean: '00000000000017', product_details: 1 });
});

test('routines and their products', async () => {
  const routine = (await api.createRoutine({ ...mine(), routineName: 'Mine', isDefault: true })).data.data;
  const added = (
    await api.addRoutineProduct({
      ...mine(),
      routine: routine.id,
      routine_id: routine.id,
      product: 1,
      product_id: 1,
    })
  ).data.data;
  await api.bulkAddRoutineProducts([{ routine_id: routine.id, product_id: 2 }]);
  await api.updateRoutine(routine.id, { product_order: [added.id] });
  expect((await api.updateRoutineProduct(added.id, { is_scan: false })).data).toBeTruthy();
  const whole = (await api.getUserRoutineById(routine.id)).data.data;
  expect(whole.product_order).toEqual([added.id]);
  expect(whole.routine_products?.map(({ product }) => product?.name)).toEqual(['Gel & Co 1', 'Gel & Co 2']);
  expect((await api.deleteRoutineProduct(added.id)).data).toBeTruthy();
  expect((await api.getUserRoutines()).data.user_routines).toHaveLength(1);
  await api.getUserRoutineMigrationProductsById(routine.id);
  await api.deleteRoutine(routine.id);
  await expect(api.getUserRoutineById(routine.id)).rejects.toMatchObject({ response: { status: 404 } });

  expect((await api.getRoutineTemplates()).data.data).toHaveLength(1);
  expect((await api.getRoutineTemplates({ skin_type: 'dry' })).data.data).toHaveLength(0);
  const descriptions = (await api.getRoutineTemplatesDescriptions('es')).data.data[0]?.language;
  expect(descriptions).toMatchObject([{ content: { calm: 'Calma' } }]);
  expect((await api.getRoutineIngredientsDetails()).data.data[0]?.interactions).toHaveLength(1);
  await api.evaluateRoutineIngredients([]);
});

test('comparisons and reviews', async () => {
  const list = { listName: 'Gels', slug: 'slug-gels-1', owner: 'ana', products: [1, 2], product_scans: [] };
  const saved = (await api.saveCompareProductList(list)).data.data;
  await api.updateCompareProductList(saved.id, { listName: 'Two gels' });
  for (const lists of [
    await api.getCompareProductLists(1, 25),
    await api.getCompareUserProductLists(1, 30, user.id),
    await api.getCompareProductSlug('slug-gels-1'),
  ]) {
    expect(lists.data.data[0]).toMatchObject({ listName: 'Two gels', products: [{ id: 1 }, { id: 2 }] });
  }
  expect((await api.getCompareProductSelfCount()).data.product_comparisons).toHaveLength(1);
  await api.saveCompareLog({ fromDynamicLink: false, isOwner: true, listName: saved.id });
  await api.deleteCompareProductList(saved.id);
  expect((await api.getCompareProductLists(1, 25)).data.data).toHaveLength(0);

  const review = { overall: 4.5, valueForMoney: 5, product: 1, product_id: 1, userSkinType: 'oily' };
  const written = (await api.saveNewReview({ data: review })).data.data;
  await api.updateReview(written.id, { data: { overall: 3 } });
  expect((await api.getReview(written.id)).data.data.overall).toBe(3);
  expect((await api.getUserReviews()).data.product_reviews).toHaveLength(1);
  expect((await api.getRecentReviews()).data.data[0]?.product?.name).toBe('Gel & Co 1');
  for (const groups of [await api.getSingleProductReviews(1), await api.getSingleProductReviewsNoCache(1)]) {
    expect(groups.data).toContainEqual(
      expect.objectContaining({ skinType: 'overall', reviewCount: expect.any(Number) }),
    );
  }
});

test('the logs of a day', async () => {
  const log = { ...mine(), log_date: day };
  const routineLog = (await api.routineLogCreate(log)).data.data;
  await api.routineLogUpdate(routineLog.id, { ...log, routine_log: { amList: { 1: true } } });
  const [found] = (await api.getRoutineLogByDate({ ...mine(), today: day }, 'today')).data.data;
  expect(found).toMatchObject({ id: routineLog.id, routine_log: { amList: { 1: true } } });
  await expect(api.getRoutineLogByDate(mine(), 'weekly' as 'basic')).rejects.toThrow('Invalid mode: weekly');

  const note = (await api.noteLogCreate({ ...log, note: 'Dry' })).data.data;
  await api.noteLogUpdate(note.id, { ...log, note: 'Less dry' });
  await api.noteLogCreate({ ...mine(), log_date: '2026-03-05', note: 'Fine' });
  const pages = (await api.getNotesByDate({ ...mine(), page: 1, pageSize: 1 }, 'basic')).data;
  expect(pages.data.map(({ note }) => note)).toEqual(['Fine']);
  expect((await api.getNotesByDate({ ...mine(), today: day })).data.data).toMatchObject([
    { note: 'Less dry' },
  ]);
  await api.noteLogDelete(note.id);

  const mood = (await api.moodLogCreate({ ...log, rating: 'content' })).data.data;
  await api.moodLogUpdate(mood.id, { ...log, rating: 'radiant' });
  expect((await api.getMoodLogsByDate({ ...mine(), today: day })).data.data).toMatchObject([
    { rating: 'radiant' },
  ]);
  await api.moodLogDelete(mood.id);

  const rating = (await api.skinLogCreate({ ...log, rating: 4, skin_tags: ['dry'] })).data.data;
  await api.skinLogUpdate(rating.id, { ...log, rating: 5 });
  expect((await api.getSkinRatingLogsByDate({ ...mine(), today: day })).data.data).toMatchObject([
    { rating: 5, skin_tags: ['dry'] },
  ]);
  await api.skinLogDelete(rating.id);

  const coordinates = '39.47,-0.37';
  await api.createWeatherLog({ coordinates, ...log, data: { uv: 5 }, full_data: { is_day: 1 } });
  expect((await api.getWeatherData(coordinates, day)).data.data).toMatchObject([{ data: { uv: 5 } }]);
});

test('posts, quizzes and programs with their logs', async () => {
  expect((await api.searchContentByKeyword('oil &', 'en')).data.data).toHaveLength(1);
  expect((await api.getContentByCategory('Skin & Sun', 'fr')).data.data).toHaveLength(1);
  expect((await api.getAllContentCategories('en')).data.data).toHaveLength(1);
  expect((await api.getContentByIds([1])).data.data).toHaveLength(1);
  expect((await api.getTopAppContent('es')).status).toBe(200);
  const reaction = (await api.addContentReaction({ post: 1, postId: 1, reactionText: 'love' })).data.data;
  await api.updateContentReaction(reaction.id, { reactionText: 'idea' });
  expect((await api.getUserContentReactions()).data.saved_contents).toMatchObject([
    { postId: 1, reactionText: 'idea' },
  ]);
  expect((await api.getSinglePost(1)).data.data.contentReactions).toHaveLength(1);
  await api.removeContentReaction(reaction.id);
  await api.addContentLog({ post: 1, action: 'open' });

  expect((await api.getAllQuizzes('en')).data.data[0]?.questionsAnswers?.[0]?.answers).toHaveLength(1);
  expect((await api.getQuiz(1)).data.data.title).toBe('Know your skin');

  expect((await api.getProgramBundle(1)).data.data.programs).toHaveLength(1);
  expect((await api.getProgramBundleSimple(1)).data.data.id).toBe(1);
  const lessons = [{ program_lesson: { id: 1 }, lesson_quiz: { id: 1 } }];
  expect((await api.getProgram(1)).data.data).toMatchObject({
    schedule: [{ lessons }],
    program_speakers: [{ name: 'Ana' }],
  });
  expect((await api.getProgramPreview(1)).data.data.schedule).toMatchObject([{ lessons }]);
  expect((await api.getAvailablePrograms()).data.data[0]?.schedule).toMatchObject([
    { program_lesson: { id: 1 } },
  ]);
  expect((await api.getSingleTrackerTemplate(1)).data.data.blocks).toBeTruthy();

  const program = (await api.programLogCreate({ ...mine(), program: 1, program_id: 1 })).data.data;
  await api.programLogUpdate(program.id, { start_date: day });
  expect((await api.getProgramLogs()).data.log_program_progresses).toMatchObject([
    { program_id: 1, start_date: day },
  ]);
  const lesson = (await api.lessonLogCreate({ ...mine(), lesson_id: 1 })).data.data;
  await api.lessonLogUpdate(lesson.id, { completed: true });
  expect((await api.getLessonLogs()).data.log_program_lessons).toMatchObject([
    { lesson_id: 1, completed: true },
  ]);
  const quiz = (await api.quizLogCreate({ ...mine(), quiz_id: 1 })).data.data;
  await api.quizLogUpdate(quiz.id, { outcome: '80' });
  expect((await api.getQuizLogs()).data.log_quizzes).toMatchObject([{ quiz_id: 1, outcome: '80' }]);
  const phase = (await api.logPhaseLogCreate({ ...mine(), log_phase_id: 1 })).data.data;
  await api.logPhaseLogUpdate(phase.id, { completed: true });
  expect((await api.getAllProgramLogs()).data).toMatchObject({
    log_log_phases: [{ completed: true }],
    daily_logs: [],
  });
});

test('messages, notifications, face scans and usage logs', async () => {
  expect((await api.getOnboardingNotifications('fr')).data.data[0]?.notificationBody).toEqual({ day1: 'Hi' });
  await api.postLocalNotificationsLog({
    user_id: String(user.id),
    language: 'en',
    notification_key: 'onboarding_2025',
    time: day,
  });
  const message = { user: 'Hello', time: new Date().toISOString() };
  const whose = { user_str: String(user.id), language: 'en' };
  await api.createChatMessage({ ...whose, subject: 'A question', message, read: true });
  const thread = (await api.getAllChatMessages()).data.velora_messages?.find(
    ({ subject }) => subject === 'A question',
  );
  await api.sendChatMessage({ ...whose, messageId: thread?.id ?? 0, message });
  await api.markAsReadChatMessage(thread?.id ?? 0);
  const messages = (await api.getOneThread(thread?.id ?? 0)).data.data.messages ?? [];
  expect(messages.filter(({ user }) => user === 'Hello')).toHaveLength(2);

  const photo = { type: 'image_url', image_url: { url: `${server.url}/face.png`, detail: 'high' } } as const;
  const scan = (await api.createFaceScan({ data: { content: [photo], language: 'en' } })).data;
  expect(scan.output).toMatchObject({ skin_type: ['oily', expect.any(String)] });
  await api.updateFaceScan(scan.entry_id, 4);
  expect((await api.getFaceScans()).data).toMatchObject({
    data: [{ id: scan.entry_id, rating: 4 }],
    meta: { pagination: { page: 1 } },
  });
  const compared = await api.createFaceScanComparison({
    first_urls: [photo.image_url.url],
    first_datetime: day,
    second_urls: [photo.image_url.url],
    second_datetime: day,
    first_scan_results: JSON.stringify(scan.output),
    log_date: day,
    language: 'en',
  });
  expect(compared.data.output).toBeTruthy();

  const link = { ...mine(), user: user.id, action: 'create', url: 'https://velora.example/x' } as const;
  await api.dynamicLinkClick(link);
  await api.notificationClick({ content: { title: 'Hi' }, type: 'click', source: 'outside' });
  await api.buyNowClick({ product_id: 1, price: 9 });
  await api.topProductsClick({ product_id: 1 });
  await api.missedEan({ ean: '1' });
  await api.logEan({ ...mine(), ean: '1', status: 'missed' });
  await api.videoClickLog({ video: 'x' });
});

test('no endpoint function was forgotten above', async () => {
  const functions = Object.entries(await load()).filter(([, value]) => typeof value === 'function');
  expect(functions.map(([name]) => name).filter((name) => !called.has(name))).toEqual([]);
});
