import { storage } from '@/platform/storage/storage';
import { readStoredObject } from '@/platform/storage/storedValues';

import { isValidAnswerData, type QuizAnswer } from './quizAnswer';
import { onboardingContext, type QuizStore } from './quizStore';
import { allDimensions, type QuizDimension } from './quizTable';

/** Six dimensions are much for one sitting: who leaves in the middle goes on there, also after a restart. */
const key = 'skinQuiz';

interface UnfinishedQuiz {
  /** The page that was left. */
  dimension: QuizDimension;
  /** In the order in which they were given: a later one can take back what an earlier one found. */
  answers: QuizAnswer[];
}

function read(): UnfinishedQuiz {
  const { dimension, answers } = readStoredObject<Partial<UnfinishedQuiz>>(key) ?? {};
  return {
    dimension: allDimensions.find((known) => known === dimension) ?? allDimensions[0],
    answers: Array.isArray(answers) ? answers.filter(isValidAnswerData) : [],
  };
}

const keep = (changes: Partial<UnfinishedQuiz>) =>
  storage.set(key, JSON.stringify({ ...readStoredObject(key), ...changes }));

export const leftAt = () => read().dimension;
export const rememberDimension = (dimension: QuizDimension) => keep({ dimension });
export const forgetQuiz = () => storage.remove(key);

/** The quiz as it was left, or a new one. */
export function resumeQuiz(): QuizStore {
  const quiz = onboardingContext();
  const { chooseFn } = quiz.getState();
  const { answers } = read();
  for (const answer of answers) chooseFn(answer);
  quiz.setState({
    chooseFn(answer) {
      chooseFn(answer);
      answers.push(answer);
      keep({ answers });
    },
  });
  return quiz;
}
