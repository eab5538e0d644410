import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';

import OtaClient from '@crowdin/ota-client';

import { featureTexts } from '@/language/i18n';

import { controlNames } from '../../src/ui-texts/controlNames';
import english from '../../src/ui-texts/en.json';
import { openHttpServer, type HttpServer } from '../frame/httpServer';
import { createTranslationService } from './translationService';

// The texts of each feature are registered when its own file of words is loaded.
const features = resolve(__dirname, '../../src');
for (const file of readdirSync(features, { recursive: true, encoding: 'utf8' }))
  if (/[wW]ords\.ts$/.test(file)) require(resolve(features, file));

let server: HttpServer;

beforeAll(async () => {
  server = await openHttpServer({ services: [createTranslationService()] });
});
afterAll(() => server.close());

const here = () => `http://127.0.0.1:${server.port}/translations`;
const get = async (address: string) =>
  (await fetch(address.replace('https://distributions.crowdin.net', here()))).json();
const client = new OtaClient('velora0local0distribution00', { httpClient: { get } });

type Texts = { [key: string]: Texts | string };

/** Every text as [key, text]. */
function textsOf(table: Texts, path = ''): [string, string][] {
  return Object.entries(table).flatMap(([name, value]) =>
    typeof value === 'object' && value !== null ? textsOf(value, `${path}${name}.`) : [[path + name, value]],
  );
}

/** What a translation keeps of a text: its placeholders, and whether bold begins and ends. */
const placesOf = (text: string) =>
  [...(text.match(/{{\w+}}/g) ?? []).sort(), text.split('**').length % 2 === 1].join();

const original = new Map(
  textsOf({ ...english, controls: controlNames.en, words: featureTexts.en.words } as unknown as Texts),
);
/** Translations that are built into the app, by language. */
const builtIn: Record<string, object> = {
  'es-ES': { controls: controlNames.es, words: featureTexts.es.words },
};

test.each(['de', 'es-ES'])(
  'the app lacks no text in "%s", nor anything that a text names',
  async (language) => {
    const [file] = await client.getLanguageTranslations(language);
    const texts = new Map(textsOf({ ...(file?.content as Texts), ...builtIn[language] }));
    const wrong = [...original].filter(([key, text]) => {
      const translated = texts.get(key);
      return isRead(key, text) && !(translated && placesOf(translated) === placesOf(text));
    });
    expect(wrong).toEqual([]);
  },
);

test('German has no text that nobody looks up, and what nobody translates is English', async () => {
  const [file] = await client.getLanguageTranslations('de');
  const names = textsOf(file?.content as Texts).map(([key]) => key);
  // Some languages have a plural form for zero, which English lacks.
  expect(names.filter((key) => !original.has(key) && !key.endsWith('_zero'))).toEqual([]);
  expect(await client.getLanguageTranslations('fr')).toEqual([]);
});

test('a language travels compressed: on a bad network the app stops waiting for it after 20 seconds', async () => {
  const { headers } = await fetch(`${here()}/velora0local0distribution00/content/de/texts.json`);
  expect(headers.get('content-encoding')).toBe('gzip');
});

/** Whether an entry is a text for people: the tables also hold pictures, and names of screens and concerns. */
const isRead = (key: string, text: unknown) =>
  typeof text === 'string' && /\p{L}/u.test(text) && !/\.(extraPayload|concern|uris\.\d)$/.test(key);
