import type { Care } from '@/product-knowledge/productWarning';

import { wordsOf } from '../search/columnWords';
import type { AssistantLanguage } from './understanding/questionLanguage';

export interface Question {
  /**
   * The question in small letters, with a blank before, between and after its words, so that " retinol " finds a whole
   * word. A "." separates sentences, a "," their clauses.
   */
  text: string;
  /** The language of the answer. */
  language: AssistantLanguage;
  /** The code of the currency in which the app shows prices to the user. */
  currency: string;
  /** Keys of the user's profile; "" and none when it is empty. */
  skinType: string;
  concerns: readonly string[];
  /** What the profile tells about pregnancy and age. */
  care: Pick<Care, 'isPregnant' | 'isTeenager' | 'isBelow15'>;
  /**
   * Set when products are wanted although the question doesn't ask for any: "rather for dry skin" adds a detail to an
   * earlier wish.
   */
  isMeantAsWish?: boolean;
  /** The catalogue's record of the product that the chat was opened for. */
  product?: Readonly<Record<string, unknown>>;
}

export interface Reply {
  /** The text of the answer, in the markup of posts. */
  response: string;
  /** Where the answer comes from. */
  thinking?: string;
  suggestions?: readonly string[];
  /** A product search that shows what the answer speaks of. */
  filters?: Readonly<Record<string, unknown>>;
}

/** Answers the questions of one field, and returns undefined for all others. */
export type Answerer = (question: Question) => Reply | undefined;

const signs: Readonly<Record<string, string>> = { '€': ' euro ', $: ' dollar ', '£': ' pound ' };

/** Spells out letters that are more than an accent, so that "uña" isn't read as "una", and writes "$20" as "20 dollar". */
export const withOwnLetters = (text: string) =>
  text
    .toLowerCase()
    .replaceAll('ß', 'ss')
    .replaceAll('ñ', 'ny')
    .replace(/([€$£]) ?(\d+(?:[.,]\d+)?)/g, '$2$1')
    .replace(/[€$£]/g, (sign) => signs[sign]!);

export const asWords = (text: string) =>
  ` ${withOwnLetters(text)
    .replaceAll('%', ' percent ')
    // A full stop after a number doesn't end the sentence: "in der 12. Woche".
    .split(/(?<!\d)[.!?\n]+(?:\s|$)/)
    .map((sentence) => sentence.split(/[,;:()–]+\s/).map((part) => wordsOf(part).join(' ')))
    .map((parts) => parts.filter(Boolean).join(' , '))
    .filter(Boolean)
    .join(' . ')} `;

/** The whole question and each of its sentences: often one of them says it all. */
export const sentencesOf = (text: string) => [...new Set([text, ...text.split(' . ')])];

/** What stands between commas and full stops. */
export const clausesOf = (text: string) => text.split(/ [.,] /);

/** All runs of `length` words, since not everybody sets commas: "my mole bleeds which cream is best" */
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

/** A pattern for what people say before they come to the point: "ok, sorry, but" */
export const hesitation = `(?: (?:${[
  ',|ok|okay|no|oh|so|then|sorry|actually|and|but|or|rather',
  'vale|perdon|entonces|mejor|y|pero|o|tambien',
  'ach|also|auch|dann|doch|lieber|eher|und|aber|oder',
].join('|')}))*`;

/** Makes a pattern of the phrases that `asksFor` takes, which also tells where they stand. */
export const patternOf = (phrases: string): RegExp =>
  new RegExp(` (?:${phrases.trim().split(/,\s+/).join('|').replaceAll('*', '[^ ]*')})(?= )`, 'g');
