import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** Each line holds one text in all languages. */
const texts = new Map(
  readFileSync(join(__dirname, 'ingredientTexts.txt'), 'utf8')
    .trim()
    .split('\n')
    .map((line) => line.split(' | '))
    .map((inLanguages) => [inLanguages[0], inLanguages]),
);

/** What is said of an ingredient, in the language at this place; one that lacks it reads English. */
export const textIn = (at: number, english: string | undefined): string | undefined =>
  texts.get(english)?.[at] ?? english;
