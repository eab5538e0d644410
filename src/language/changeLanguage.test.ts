type Language = typeof import('./changeLanguage') &
  typeof import('./featureWords') &
  typeof import('./i18n') &
  typeof import('./t') &
  typeof import('@/platform/storage/storage');

const german = { thanks: 'Danke', emptyLists: 'kein Text, wo Listen stehen' };

/** The translation service as the app sees it: the answers of its addresses, or no service at all. */
let distribution: Record<string, string> | undefined;
let asked: string[];

function serve(files: Record<string, string>, languages: Record<string, string[]>) {
  distribution = { 'manifest.json': JSON.stringify({ timestamp: 1, content: languages }), ...files };
}

let app: Language;

/** Loads the app anew with what the device has kept. */
function start(entries: Record<string, string> = {}): Language {
  jest.resetModules();
  const { storage } = require('@/platform/storage/storage');
  for (const [key, value] of Object.entries(entries)) storage.set(key, value);
  const modules = [require('./changeLanguage'), require('./featureWords'), require('./i18n'), require('./t')];
  return Object.assign({ storage }, ...modules);
}

const kept = ({ storage }: Language) =>
  Object.fromEntries(storage.getAllKeys().map((key) => [key, storage.getString(key) ?? '']));

const settled = () => new Promise((resolve) => setTimeout(resolve, 50));

beforeEach(() => {
  distribution = undefined;
  asked = [];
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  jest.spyOn(global, 'fetch').mockImplementation(async (address) => {
    const { pathname } = new URL(String(address), 'http://localhost');
    asked.push(pathname);
    const name = pathname.split('/').slice(3).join('/');
    if (!distribution) throw new TypeError('Network request failed');
    const body = distribution[name];
    return new Response(body ?? 'Not found', { status: body === undefined ? 404 : 200 });
  });
  app = start();
});

afterEach(() => jest.restoreAllMocks());

test('Spanish stays Spanish while the translation service is down, also after the next start', async () => {
  await app.changeLanguage('ES');
  await settled();
  expect(app.t('thanks')).toBe('Gracias');

  app = start(kept(app));
  await app.detectLanguage();
  expect([app.i18n.getState().language, app.t('thanks')]).toEqual(['es', 'Gracias']);
});

test('what stands on the screen is written anew once the months have their names', async () => {
  const dayjs = require('dayjs') as typeof import('dayjs');
  let month = '';
  app.i18n.subscribe(() => (month = dayjs('2027-01-01').format('MMMM')));
  await app.changeLanguage('es');
  await settled();
  expect(month).toBe('enero');
});

test('German arrives and is there offline after a restart; what it lacks is English', async () => {
  serve({ 'content/de/app.json': JSON.stringify(german) }, { de: ['/content/de/app.json'] });
  await app.changeLanguage('de');
  expect([app.t('thanks'), app.t('normal')]).toEqual(['Danke', 'balanced skin']);
  expect(app.t('emptyLists.logList.title')).not.toBe('emptyLists.logList.title');

  distribution = undefined;
  app = start(kept(app));
  asked = [];
  await app.detectLanguage();
  expect([app.t('thanks'), asked]).toEqual(['Danke', []]);
});

test('the words of a feature follow the language, also over the air, whenever its code arrives', async () => {
  const texts = {
    en: {
      day_one: '{{count}} day',
      day_other: '{{count}} days',
      ends: { good: 'Well done', bad: 'Try again' },
    },
    es: { day_one: '{{count}} día', day_other: '{{count}} días', ends: { good: 'Bien', bad: 'Otra vez' } },
  };
  const words = { quiz: { day_other: '{{count}} Tage', ends: { good: 'Gut', bad: ['kein Text'] } } };
  serve({ 'de.json': JSON.stringify({ ...german, words }) }, { de: ['/de.json'] });
  await app.changeLanguage('de');

  for (const restart of [false, true]) {
    if (restart) app = start(kept(app));
    await app.detectLanguage();
    const { day, ends } = app.featureWords('quiz', texts);
    const shown = () => [
      app.t(day, { count: 1 }),
      app.t(day, { count: 2 }),
      app.t(ends.good),
      app.t(ends.bad),
    ];
    expect(shown()).toEqual(['1 day', '2 Tage', 'Gut', 'Try again']);
    await app.changeLanguage('es');
    expect(shown()).toEqual(['1 día', '2 días', 'Bien', 'Otra vez']);
    await app.changeLanguage('de');
  }
});

test('an unreadable file costs its own texts only', async () => {
  serve(
    { 'content/a.json': '<html>', 'content/b.json': JSON.stringify(german) },
    { de: ['/content/a.json', '/content/b.json', '/content/gone.json'] },
  );
  await app.changeLanguage('de');
  expect(app.t('thanks')).toBe('Danke');
});

test('a language that the service lacks is taken when it is chosen, and shown in English', async () => {
  serve({}, { de: ['/de.json'] });
  await app.changeLanguage('es');
  await app.changeLanguage('fr');
  expect([app.i18n.getState().language, app.t('thanks')]).toEqual(['fr', 'Thank you']);
  expect(kept(app)).toEqual({ 'app.language': 'fr' });
});

test('a language whose texts do not arrive is not taken when it is chosen', async () => {
  await app.changeLanguage('es');
  await app.changeLanguage('fr');
  expect([app.i18n.getState().language, app.t('thanks')]).toEqual(['es', 'Gracias']);
  expect(kept(app)).toEqual({ 'app.language': 'es' });
  expect(console.warn).toHaveBeenCalledWith(expect.stringContaining('No se ha podido cambiar el idioma'));
});

test("the device's language is shown in English without its texts, and asked for again at the next start", async () => {
  app = start({ 'app.language': 'fr' });
  await app.detectLanguage();
  await settled();
  expect([app.i18n.getState().language, app.t('thanks')]).toEqual(['fr', 'Thank you']);

  serve({ 'content/fr.json': '{"thanks":"Merci"}' }, { fr: ['/content/fr.json'] });
  app = start({ ...kept(app), 'translations-fr': '{"timestamp":1,"data' });
  await app.detectLanguage();
  await settled();
  expect(app.t('thanks')).toBe('Merci');
});

test('of two choices in a row the later one holds, however long the first takes', async () => {
  serve({ 'de.json': JSON.stringify(german) }, { de: ['/de.json'], it: [] });
  const first = app.changeLanguage('de');
  await app.changeLanguage('es');
  await first;
  await settled();
  expect([app.i18n.getState().language, app.t('thanks')]).toEqual(['es', 'Gracias']);
});
