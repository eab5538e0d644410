import { execFileSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';

import { loadEN, loadES } from '@/ui-texts/builtInTexts';
import table from '@/ui-texts/en.json';
import { isTable, type TextTable, type Texts } from '@/ui-texts/textTable';

import { featureTexts } from './i18n';
import { availableLanguages, normalizeLanguage } from './languages';
import { mergeTexts } from './mergeTexts';
import { pluralCategory } from './pluralCategory';
import { translate, type TranslateOptions } from './translate';

const english = { language: 'en', texts: table } as const;

describe('lookup in the English table', () => {
  const cases: [key: string, options: TranslateOptions | undefined, text: Texts][] = [
    ['categories.cleanser', { count: 1 }, 'cleanser'],
    ['categories.cleanser', { count: 0 }, 'cleansers'],
    ['categories.cleanser', undefined, 'cleanser'],
    ['expInfo', { count: 0, days: 0 }, 'Your product expires today'],
    ['categories.mask', { count: 1 }, 'mask'],
    ['categories.mask', { count: 3 }, 'masks'],
    ['categories.mask', undefined, 'categories.mask'],
    ['listEval.timeline.weeks', { count: 1 }, '1 week'],
    ['listEval.timeline.weeks', { count: 12 }, '12 weeks'],
    ['listEval.timeline.weeks', { count: '10000+' }, '10000+ week'],
    ['listEval.timeline.weeks', undefined, '{{count}} week'],
    ['listEval.timeline.weeks', { count: undefined }, ' week'],
    ['routines.moodRating.mood.radiant.label', undefined, 'Radiant'],
    ['routines.skinRating.rating.1.label', undefined, 'Terrible'],
    ['builder.missing', undefined, 'missing'],
    ['onboardingQuestions.tone.8_a', { returnObjects: true }, []],
    ['no.such.key', undefined, 'no.such.key'],
    ['no.such.key', { defaultValue: 'as the server says' }, 'as the server says'],
    ['constructor', undefined, 'constructor'],
    ['categories.constructor.name', undefined, 'categories.constructor.name'],
    ['chat', undefined, 'chat'],
    ['', undefined, ''],
  ];
  test.each(cases)('%s with %j', (key, options, text) => {
    expect(translate([english], key, options)).toEqual(text);
  });

  test('values stand in the text unchanged, also where they look like patterns', () => {
    const texts = { greeting: '{{name}} & {{name}}, {{other}}' };
    const name = `<b>$& "Dr. O'Neil" {{other}}</b>`;
    expect(translate([{ language: 'en', texts }], 'greeting', { name })).toBe(`${name} & ${name}, {{other}}`);
  });

  test('a subtree read whole is the table itself, with lists, empty members and names that hold dots', () => {
    const differing: string[] = [];
    const compare = (table: TextTable, path: string) => {
      if (JSON.stringify(translate([english], path, { returnObjects: true })) !== JSON.stringify(table))
        differing.push(path);
    };
    for (const [name, member] of Object.entries<Texts>(table)) if (isTable(member)) compare(member, name);
    expect(differing).toEqual([]);
  });
});

describe('lookup in a language with gaps', () => {
  const german = {
    language: 'de',
    texts: {
      categories: { mask_other: 'Masken' },
      loaders: { initialLoader: { messages: ['Hallo'] } },
      emptyLists: { logList: { title: 'Leer' } },
      listEval: { timeline: { weeks: '{{count}} Woche(n)' } },
    },
  } as const;
  const languages = [german as unknown as typeof english, english];

  test('each missing member is English, and a plural never mixes languages', () => {
    expect(translate(languages, 'categories.mask', { count: 2 })).toBe('Masken');
    expect(translate(languages, 'categories.mask', { count: 1 })).toBe('mask');
    expect(translate(languages, 'listEval.timeline.weeks', { count: 2 })).toBe('2 Woche(n)');
    const whole = translate(languages, 'emptyLists.logList', { returnObjects: true });
    const inEnglish = translate([english], 'emptyLists.logList', { returnObjects: true });
    expect(whole).toEqual({ ...(inEnglish as TextTable), title: 'Leer' });
    expect(Object.keys(whole as TextTable)).toEqual(Object.keys(inEnglish as TextTable));
  });
});

describe('the Spanish table', () => {
  const placeholders = (text: string) => [...text.matchAll(/\{\{(\w+)\}\}/g)].map(([, name]) => name).sort();

  function differences(en: Texts | undefined, es: Texts | undefined, path: string): string[] {
    if (isTable(en)) {
      if (!isTable(es)) return [path];
      return Object.keys(en).flatMap((name) => differences(en[name], es[name], `${path}.${name}`));
    }
    if (Array.isArray(en)) return Array.isArray(es) && es.length === en.length ? [] : [path];
    if (typeof en !== 'string') return en === es ? [] : [path];
    return typeof es === 'string' && placeholders(en).join() === placeholders(es).join() ? [] : [path];
  }

  test('has every English text with the same placeholders and lists of the same length', async () => {
    expect(differences(await loadEN(), await loadES(), '')).toEqual([]);
    for (const feature of readdirSync('src'))
      if (existsSync(`src/${feature}/words.ts`)) require(`@/${feature}/words`);
    expect(Object.keys(featureTexts.en.words)).not.toEqual([]);
    expect(differences(featureTexts.en, featureTexts.es, '')).toEqual([]);
  });
});

test.each(['en', 'es'])(
  'the first load has the texts of %s.json that are read before the sign-in',
  (language) => {
    const write = "import('./scripts/build/writeFirstTexts.mjs').then((build) => build.writeFirstTexts())";
    execFileSync(process.execPath, ['--eval', write]);
    const read = (name: string) => JSON.parse(readFileSync(`src/ui-texts/${name}.json`, 'utf8'));
    const [whole, first] = [read(language), read('firstTexts')[language]];
    expect(whole).toMatchObject(first);
    expect(Object.keys(first.registration.errors)).toEqual(Object.keys(whole.registration.errors));
  },
);

test('plural categories are those of the language', () => {
  // The Portuguese texts are European Portuguese. Millions are left out: no table has texts for their plural form
  // "many".
  const counts = [...Array(130).keys(), 0.5, 1.5, 2.5, 1001, 1012, 1022];
  for (const language of availableLanguages) {
    const known = new Intl.PluralRules(language === 'pt' ? 'pt-PT' : language);
    const expected = counts.map((count) => known.select(count));
    expect([language, counts.map((count) => pluralCategory(language, count))]).toEqual([language, expected]);
  }
});

test('merging lays members over members and items over items, and changes neither table', () => {
  const present = { a: { b: 'b', c: 'c' }, list: ['1', '2', '3'] };
  const added = { a: { c: 'C', d: 'D' }, list: ['eins'] };
  expect(mergeTexts(present, added)).toEqual({ a: { b: 'b', c: 'C', d: 'D' }, list: ['eins', '2', '3'] });
  expect(present).toEqual({ a: { b: 'b', c: 'c' }, list: ['1', '2', '3'] });
});

test.each([
  ['PT-br', 'pt'],
  ['es-419', 'es'],
  ['zh-Hans', 'en'],
  ['JA', 'ja'],
  ['', 'en'],
  [undefined, 'en'],
])('the language "%s" is %s', (language, code) => {
  expect(normalizeLanguage(language)).toBe(code);
});
