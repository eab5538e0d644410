import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { wordsOf } from '../search/columnWords';
import { typosBetween } from '../search/typos';
import { dangers, everyday, people } from './questions';

/** A word, or the beginning of many. */
interface Known {
  letters: string;
  isBeginning: boolean;
  meaning: string;
}

/** One line for each meaning: its name, and the words for it in all languages; a "*" stands for any ending. */
const dictionary: readonly Known[] = readFileSync(join(__dirname, 'questions', 'meanings.txt'), 'utf8')
  .trim()
  .split('\n')
  .flatMap((line) => {
    const [meaning = '', ...words] = line.split(' ');
    return words.map((word) => ({
      letters: word.replace('*', ''),
      isBeginning: word.endsWith('*'),
      meaning,
    }));
  });

const meaningsSaid = (word: string) =>
  dictionary
    .filter(({ letters, isBeginning }) => (isBeginning ? word.startsWith(letters) : word === letters))
    .map(({ meaning }) => meaning);

/** "13yo" and "zehnjährige" are two words each. */
export const wordsIn = (text: string): string[] =>
  wordsOf(text.replaceAll('ß', 'ss'))
    .join(' ')
    .replace(/(\d)(?=[a-z])/g, '$1 ')
    .replace(/(?<=[a-z])jahrig/g, ' jahrig')
    .split(' ');

/** Long words that people were seen to use, for those who misspell them. */
const familiarWords = new Set(
  [...dangers, ...everyday, ...people].flatMap(({ questions }) => questions.flatMap(wordsIn)),
);
const spellings = [...familiarWords].filter((word) => word.length > 5 && meaningsSaid(word).length > 0);

function lookUp(word: string): readonly string[] {
  if (/^\d+$/.test(word)) return [Number(word) < 4 ? 'few' : Number(word) < 16 ? 'young' : 'grown'];
  const said = meaningsSaid(word);
  if (said.length > 0 || word.length < 6 || familiarWords.has(word)) return said;
  const meant = spellings.find(
    (known) => known[0] === word[0] && typosBetween(word, known, false) !== undefined,
  );
  return meant ? meaningsSaid(meant) : said;
}

const remembered = new Map<string, readonly string[]>();

/** What a word of any language means, the same for "hand", "mano" and "Hand"; nothing for most words. */
export function meaningsOf(word: string): readonly string[] {
  let meanings = remembered.get(word);
  if (!meanings) {
    if (remembered.size > 10_000) remembered.clear();
    remembered.set(word, (meanings = lookUp(word)));
  }
  return meanings;
}
