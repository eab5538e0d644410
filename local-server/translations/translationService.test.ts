import { existsSync, readdirSync } from 'node:fs';
import { resolve } from 'node:path';

import OtaClient from '@crowdin/ota-client';

import { featureTexts } from '@/language/i18n';

import '../../src/learning/programWords';
import { controlNames } from '../../src/ui-texts/controlNames';
import english from '../../src/ui-texts/en.json';
import { openHttpServer, type HttpServer } from '../frame/httpServer';
import { createTranslationService } from './translationService';

// Each feature brings its own words; the guided program has a table to itself.
const features = resolve(__dirname, '../../src');
for (const feature of readdirSync(features)) {
  const file = resolve(features, feature, 'words.ts');
  if (existsSync(file)) require(file);
}

let server: HttpServer;

beforeAll(async () => {
  server = await openHttpServer({ services: [createTranslationService()] });
});
afterAll(() => server.close());

const here = () => `http://127.0.0.1:${server.port}/translations`;
const get = async (address: string) =>
  (await fetch(address.replace('https://distributions.crowdin.net', here()))).json();

type Texts = { [key: string]: Texts | string };

/** Every text as [key, text]. */
function textsOf(table: Texts, path = ''): [string, string][] {
  return Object.entries(table).flatMap(([name, value]) =>
    typeof value === 'object' && value !== null ? textsOf(value, `${path}${name}.`) : [[path + name, value]],
  );
}

test('the translation client finds German texts, each with the places of the English one', async () => {
  const client = new OtaClient('velora0local0distribution00', { httpClient: { get } });
  const [file] = await client.getLanguageTranslations('de');
  const { words } = featureTexts.en;
  const original = new Map(textsOf({ ...english, controls: controlNames.en, words } as unknown as Texts));
  const placesOf = (text = '') => (text.match(/{{\w+}}|\*\*/g) ?? []).sort();
  const texts = textsOf(file?.content as Texts);
  expect(texts.length).toBeGreaterThan(500);
  for (const [key, text] of texts) {
    // "None" has words of its own in some languages.
    if (key.endsWith('_zero')) continue;
    expect([key, original.has(key)]).toEqual([key, true]);
    expect([key, placesOf(text)]).toEqual([key, placesOf(original.get(key))]);
  }
  const translated = new Map(texts);
  const missing = [...original].filter(([key, text]) => isRead(key, text) && !translated.get(key));
  expect(missing).toEqual([]);
  expect(await client.getLanguageTranslations('fr')).toEqual([]);
});

/** The tables also hold pictures, and names of screens and concerns. */
const isRead = (key: string, text: unknown) =>
  typeof text === 'string' && /\p{L}/u.test(text) && !/\.(extraPayload|concern|uris\.\d)$/.test(key);
