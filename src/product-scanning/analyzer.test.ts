import { openTestApp } from '../../scripts/jest/openTestApp';
import { until } from '../../scripts/jest/until';

const app = openTestApp(async () => ({
  ...(await import('./analyzerStore')),
  ...(await import('./analyzeIngredients')),
  ...(await import('@/design-system/overlays/alertStore')),
}));
beforeEach(() => app.signIn());
afterEach(() => app.alertStore.setState({ alerts: [] }));

const list = 'Aqua, Glycerin, Niacinamide, Panthenol';

/** Makes the text recognition find this text on the next photo, or none. */
const printOnPhoto = (text?: string, delayMilliseconds = 0) =>
  app.server.refuse({
    path: '/vision',
    times: 1,
    status: 200,
    delayMilliseconds,
    body: { responses: [text === undefined ? {} : { fullTextAnnotation: { text } }] },
  });

const analysesSent = async () =>
  (await app.server.requests())
    .filter(({ path }) => path === '/api/product-scan/paste')
    .map(({ body }) => JSON.parse(body));

const alerts = () => app.alertStore.getState().alerts.map(({ title }) => title);
const unsuccessful = expect.stringMatching(/^Analysis not successful.*image/);
const listFailed = expect.stringMatching(/^Analysis not successful.*ingredients/);

test('a photo whose text is still being read is analysed once, however often the button is pressed', async () => {
  const store = app.createAnalyzerStore();
  const { showPhoto, setState, analyzeIngredients } = store.getState();
  await printOnPhoto(list, 200);
  showPhoto('file:photo', 'photo');
  setState('cleanser', 'category');
  await Promise.all([analyzeIngredients(), analyzeIngredients()]);

  expect(await analysesSent()).toEqual([
    {
      ingredients_text: list,
      sub_group: 'gel cleanser',
      consistency: 'cream',
      user_str: expect.any(String),
      vision: true,
      mode: 'scan',
    },
  ]);
  expect(store.getState()).toMatchObject({
    results: { id: expect.any(Number), output: { product_DB: { sub_group: 'gel cleanser' } } },
    data: { ingredients: '', category: null },
    photoUri: 'file:photo',
    loading: true,
  });
});

test('a photo without print ends the wait, and is read again with the next press', async () => {
  const store = app.createAnalyzerStore({ photoUri: 'file:cat', base64: 'cat' });
  await printOnPhoto();
  await printOnPhoto();
  await store.getState().readPhoto();
  expect(store.getState()).toMatchObject({ isIllegible: true, isReading: false });
  await store.getState().analyzeIngredients();
  expect(store.getState().loading).toBe(false);
  expect(alerts()).toEqual([unsuccessful]);

  await printOnPhoto(list);
  await store.getState().analyzeIngredients();
  expect(store.getState()).toMatchObject({ isIllegible: false, results: { id: expect.any(Number) } });
});

test('the text of a photo that was taken away comes too late', async () => {
  const store = app.createAnalyzerStore({ photoUri: 'file:a', base64: 'a' });
  await printOnPhoto('The first photo', 200);
  await printOnPhoto(list);
  const first = store.getState().readPhoto();
  await until(async () => (await app.server.requests()).some(({ path }) => path.startsWith('/vision')));
  store.getState().resetPhoto();
  store.getState().showPhoto('file:b', 'b');
  await store.getState().readPhoto();
  await first;
  expect(store.getState().data.ingredients).toBe(list);
});

test.each([
  ['a failure', { status: 500 }, listFailed],
  ['an answer without a body', { status: 200, body: '' }, listFailed],
  ['an analysis that took too long', { status: 200, body: 'timeout' }, 'timeout'],
])('after %s everything stays for another try', async (_, answer, alert) => {
  await app.server.refuse({ path: '/api/product-scan/paste', ...answer });
  const store = app.createAnalyzerStore({ pasted: list });
  store.getState().setState('gel', 'consistency');
  await store.getState().analyzeIngredients();
  expect(store.getState()).toMatchObject({
    data: { ingredients: list, consistency: 'gel' },
    loading: false,
    results: null,
  });
  expect(alerts()).toEqual([alert]);
});

test('an ingredient list becomes a product that can stand beside those of the catalogue', async () => {
  const product = await app.analyzeIngredients(list, 'toner', 7, 'scan', { name: 'Mist' });
  expect(product).toMatchObject({ isScan: true, is_scan: true, scanSaved: false, name: 'Mist' });
  expect(product?.scan_id).toBe(product?.id);
  expect(product?.overAllScore?.score).toEqual(expect.any(Number));
  await app.analyzeIngredients(list, 'suncare', null);
  expect(await analysesSent()).toEqual([
    expect.objectContaining({ sub_group: 'serum', consistency: 'liquid', name: 'Mist', user_str: '7' }),
    { ingredients_text: list, sub_group: 'day cream', consistency: 'cream', vision: true, mode: 'saveScan' },
  ]);

  await app.server.refuse({ path: '/api/product-scan/paste', status: 200, body: '' });
  expect(await app.analyzeIngredients(list, 'toner', 7)).toBeNull();
});
