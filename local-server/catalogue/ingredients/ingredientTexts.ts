import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** Texts about ingredients; each line of the file has one text in all languages. */
const texts = new Map(
  readFileSync(join(__dirname, 'ingredientTexts.txt'), 'utf8')
    .trim()
    .split('\n')
    .map((line) => line.split(' | '))
    .map((inLanguages) => [inLanguages[0], inLanguages]),
);

/** The translation of a text about an ingredient, by the index of the language; English if there is none. */
export const textIn = (at: number, english: string | undefined): string | undefined =>
  texts.get(english)?.[at] ?? english;
