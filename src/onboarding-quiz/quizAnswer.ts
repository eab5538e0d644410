import { skin_concerns } from '@/product-knowledge/skin/skinModel';

import { allDimensions, type Concerns, type QuizDimension, skinQuizAnswerTable } from './quizTable';

/** The answer to a question of the skin quiz: one pressed option. */
export interface QuizAnswer {
  type: QuizDimension;
  /** The option's score, or its letter in the questions about oiliness. */
  answer: string | number;
  /** The place of the question's card, counted from 1. */
  question: number;
  concern?: Concerns;
  /** The option's place as a letter, from "a" on. */
  letter_answer?: string;
}

const oilinessLetters = ['A', 'AC', 'B', 'C'];
const isTextOrNumber = (value: unknown) => typeof value === 'string' || typeof value === 'number';
const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Why a record isn't a valid answer, for the log; undefined for a valid one. */
function faultOf(record: unknown): unknown[] | undefined {
  if (!isObject(record)) return ['Failed: not an object'];
  const { type, question, answer, letter_answer, concern } = record;
  if (!allDimensions.includes(type as QuizDimension)) return ['Failed: invalid dimension', type];
  if (!isTextOrNumber(question)) return ['Failed: invalid question type'];
  if (!Object.hasOwn(skinQuizAnswerTable[type as QuizDimension], String(question)))
    return ['Failed: invalid question number', question, 'for dimension', type];
  if (!isTextOrNumber(answer)) return ['Failed: invalid answer type'];
  if (type === 'oiliness' && !oilinessLetters.includes(String(answer).toUpperCase()))
    return ['Failed: invalid oiliness answer', answer];
  if (letter_answer !== undefined && typeof letter_answer !== 'string')
    return ['Failed: invalid letter_answer type'];
  if (concern === undefined) return undefined;
  if (!isObject(concern)) return ['Failed: concern is not an object'];
  for (const [key, isFound] of Object.entries(concern)) {
    if (!(skin_concerns as readonly string[]).includes(key)) return ['Failed: invalid concern key', key];
    if (typeof isFound !== 'boolean') return ['Failed: invalid concern value type for', key];
  }
  return undefined;
}

export function isValidAnswerData(record: unknown): record is QuizAnswer {
  const fault = faultOf(record);
  if (fault) console.log(...fault);
  return !fault;
}
