import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { wordsOf } from '../../search/columnWords';
import { withoutAmounts } from '../priceIn';
import { withOwnLetters } from '../reply';
import { inPlainWords } from './plainWords';
import { remembering } from './remembering';

/** Meanings by the words for them, and by the beginnings of words. */
const [whole, beginnings] = [new Map<string, string[]>(), new Map<string, string[]>()];

// One line for each meaning: its name, and the words for it in all languages; a "*" stands for any ending.
for (const line of readFileSync(join(__dirname, 'questions', 'meanings.txt'), 'utf8')
  .trim()
  .split('\n')) {
  const [meaning = '', ...words] = withOwnLetters(line).split(' ');
  for (const word of words) {
    const [table, letters] = word.endsWith('*') ? [beginnings, word.slice(0, -1)] : [whole, word];
    table.set(letters, [...(table.get(letters) ?? []), meaning]);
  }
}

const meaningsSaid = (word: string): string[] => [
  ...(whole.get(word) ?? []),
  ...Array.from(word, (_, at) => beginnings.get(word.slice(0, at + 1)) ?? []).flat(),
];

/** "13yo" and "zehnjährige" are two words each. */
export const wordsIn = (text: string): string[] =>
  inPlainWords(withoutAmounts(wordsOf(withOwnLetters(text)).join(' ')))
    .replace(/(\d)(?=[a-z])/g, '$1 ')
    .replace(/(?<=[a-z])jahrig/g, ' jahrig')
    .split(' ');

/** An "Augencreme" is a "Creme": long German words end in one of their own. */
function meaningsOfEnd(word: string): readonly string[] {
  for (let at = 3; at <= word.length - 5; at += 1) {
    const said = meaningsSaid(word.slice(at));
    if (said.length > 0) return said;
  }
  return [];
}

/** In letters. All endings of a word are looked up with all their beginnings, which takes seconds for a thousand letters. */
const longestWord = 50;

function lookUp(word: string): readonly string[] {
  if (word.length > longestWord) return [];
  if (/^\d+$/.test(word)) return [Number(word) < 4 ? 'few' : Number(word) < 16 ? 'young' : 'grown'];
  return [...new Set([...meaningsSaid(word), ...meaningsOfEnd(word)])];
}

/** What a word of any language means, the same for "hand", "mano" and "Hand"; nothing for most words. */
export const meaningsOf = remembering(lookUp, 10_000);
