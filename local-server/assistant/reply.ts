import type { Care } from '@/product-knowledge/productWarning';

import { wordsOf } from '../search/columnWords';
import type { AssistantLanguage } from './understanding/questionLanguage';

export interface Question {
  /**
   * In small letters, a blank before, between and after the words, so that " retinol " finds a whole word. A "." parts
   * sentences, and a "," what else was set apart.
   */
  text: string;
  /** The answer is written in it. */
  language: AssistantLanguage;
  /** Keys of the user's profile; "" and none when it is empty. */
  skinType: string;
  concerns: readonly string[];
  /** What the profile tells of whom the answer is for. */
  care: Pick<Care, 'isPregnant' | 'isTeenager' | 'isBelow15'>;
  /** The catalogue's record that the chat was opened for. */
  product?: Readonly<Record<string, unknown>>;
}

export interface Reply {
  /** In the markup of posts. */
  response: string;
  /** Where the answer comes from. */
  thinking?: string;
  suggestions?: readonly string[];
  /** A product search that shows what the answer speaks of. */
  filters?: Readonly<Record<string, unknown>>;
}

/** A field of knowledge; undefined when the question belongs to another one. */
export type Answerer = (question: Question) => Reply | undefined;

/** Letters that are more than an accent: a "uña" is no "una". */
export const withOwnLetters = (text: string) =>
  text.toLowerCase().replaceAll('ß', 'ss').replaceAll('ñ', 'ny');

export const asWords = (text: string) =>
  ` ${withOwnLetters(text)
    .replaceAll('%', ' percent ')
    // "In der 12. Woche" is one sentence.
    .split(/(?<!\d)[.!?\n]+(?:\s|$)/)
    .map((sentence) => sentence.split(/[,;:()–]+\s/).map((part) => wordsOf(part).join(' ')))
    .map((parts) => parts.filter(Boolean).join(' , '))
    .filter(Boolean)
    .join(' . ')} `;

/** A long question, and its sentences: often one of them says it all. */
export const sentencesOf = (text: string) => [...new Set([text, ...text.split(' . ')])];

/** What stands between commas and full stops. */
export const clausesOf = (text: string) => text.split(/ [.,] /);

/** All runs of so many words in longer ones, as not everybody sets commas: "my mole bleeds which cream is best" */
export const runsOf = (text: string, length: number): string[] =>
  clausesOf(text).flatMap((clause) => {
    const words = clause.trim().split(' ');
    if (words.length <= length + 4) return [];
    return words.slice(length - 1).map((_, at) => words.slice(at, at + length).join(' '));
  });

/** Whether one of the words or phrases stands in the question; a "*" stands for any ending. */
export function asksFor({ text }: Pick<Question, 'text'>, phrases: string): boolean {
  return phrases
    .trim()
    .split(/,\s+/)
    .some((phrase) => text.includes(phrase.endsWith('*') ? ` ${phrase.slice(0, -1)}` : ` ${phrase} `));
}

/** Finds what `asksFor` finds, where it stands. */
export const patternOf = (phrases: string): RegExp =>
  new RegExp(` (?:${phrases.trim().split(/,\s+/).join('|').replaceAll('*', '[^ ]*')})(?= )`, 'g');
