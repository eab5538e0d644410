import { storage } from '@/platform/storage/storage';
import { readStoredObject } from '@/platform/storage/storedValues';

import { isValidAnswerData, type QuizAnswer } from './quizAnswer';
import { onboardingContext, type QuizStore } from './quizStore';
import { allDimensions, type QuizDimension } from './quizTable';

/** The storage key of an unfinished quiz, which is resumed even after a restart. */
const key = 'skinQuiz';

/** Expiry of the stored answers, in milliseconds: skin changes, and nobody remembers what they said a week ago. */
const longestBreak = 7 * 24 * 60 * 60 * 1000;

interface UnfinishedQuiz {
  /** The dimension whose page was open last. */
  dimension: QuizDimension;
  /** All answers in the order in which they were given: a later one can rule out a concern that was found before. */
  answers: QuizAnswer[];
  /** When the unfinished quiz was last changed. */
  at: number;
}

function read(): UnfinishedQuiz {
  const { dimension, answers, at = 0 } = readStoredObject<Partial<UnfinishedQuiz>>(key) ?? {};
  return {
    dimension: allDimensions.find((known) => known === dimension) ?? allDimensions[0],
    answers: Array.isArray(answers) ? answers.filter(isValidAnswerData) : [],
    at,
  };
}

const keep = (changes: Partial<UnfinishedQuiz>) =>
  storage.set(key, JSON.stringify({ ...readStoredObject(key), ...changes, at: Date.now() }));

export const leftAt = () => read().dimension;
export const rememberDimension = (dimension: QuizDimension) => keep({ dimension });

export const forgetQuiz = () => storage.remove(key);

/** The quiz as it was left within the last week, or a new one. */
export function resumeQuiz(): QuizStore {
  if (Date.now() - read().at > longestBreak) forgetQuiz();
  const quiz = onboardingContext();
  const { chooseFn } = quiz.getState();
  for (const answer of read().answers) chooseFn(answer);
  quiz.setState({
    chooseFn(answer) {
      chooseFn(answer);
      // Reads the storage again, so that answers from another browser tab aren't overwritten.
      keep({ answers: [...read().answers, answer] });
    },
  });
  return quiz;
}
