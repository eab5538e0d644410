// Copies out of the text tables what the first load carries:  node scripts/makeFirstTexts.mjs
import { readFileSync, writeFileSync } from 'node:fs';

const folder = new URL('../src/ui-texts/', import.meta.url);

/** Single words and sentences are used everywhere; of the areas, only these stand in front of the app itself. */
const firstAreas = ['registration', 'loaders'];

const isFirst = ([name, member]) => typeof member === 'string' || firstAreas.includes(name);

function firstTextsOf(language) {
  const table = JSON.parse(readFileSync(new URL(`${language}.json`, folder), 'utf8'));
  return Object.fromEntries(Object.entries(table).filter(isFirst));
}

const texts = { en: firstTextsOf('en'), es: firstTextsOf('es') };
writeFileSync(new URL('firstTexts.json', folder), `${JSON.stringify(texts, null, 2)}\n`);
