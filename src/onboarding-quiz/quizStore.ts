import { createStore, type StoreApi } from 'zustand/vanilla';

import { userDetails } from '@/account/userDetails';
import type { ConcernKey } from '@/product-knowledge/skin/skinModel';

import { isValidAnswerData, type QuizAnswer } from './quizAnswer';
import { scoreDimension } from './quizScores';
import {
  allDimensions,
  type Concerns,
  questionPaths,
  type QuizDimension,
  skinQuizAnswerTable,
} from './quizTable';

/** The quiz's questions about one dimension of the skin, with the answers and the result so far. */
interface DimensionState {
  /** The dimension's result; null until enough questions are answered. */
  outcome: string | null;
  /** The chosen options by the number of the question's card: their scores, and below the letters of their places. */
  answers: Record<string, string | number>;
  letters: Record<string, string | number>;
  /** The keys of the dimension's cards: its questions, then "results". */
  questions: readonly string[];
}

export interface QuizState {
  dimensions: Record<QuizDimension, DimensionState>;
  /** Concerns that the answers found (true) or ruled out (false). Found ones come last, in the order of the answers. */
  concerns: Concerns;
}

interface QuizActions {
  chooseFn(answer: QuizAnswer): void;
}

export type QuizStore = StoreApi<QuizState & QuizActions>;

const unanswered = (dimension: QuizDimension): DimensionState => ({
  outcome: null,
  answers: {},
  letters: {},
  questions: questionPaths[dimension].shorter,
});

const emptyQuiz: QuizState = {
  dimensions: Object.fromEntries(
    allDimensions.map((dimension) => [dimension, unanswered(dimension)]),
  ) as QuizState['dimensions'],
  concerns: {},
};

export const trueConcerns = (concerns: Concerns): ConcernKey[] =>
  (Object.keys(concerns) as ConcernKey[]).filter((concern) => concerns[concern]);

/** Whether a dimension has its final result. Some have a first one after a single answer, but go on asking. */
export function isFinished({ dimensions }: QuizState, dimension: QuizDimension): boolean {
  const { outcome, answers } = dimensions[dimension];
  const asked = questionPaths[dimension].shorter.filter(
    (key) => skinQuizAnswerTable[dimension][key]?.s.length,
  );
  return outcome !== null && outcome !== 'inconclusive' && Object.keys(answers).length >= asked.length;
}

function addConcerns(known: Concerns, latest: Concerns = {}): Concerns {
  const all = { ...known, ...latest };
  const found = trueConcerns(known).filter((concern) => latest[concern] !== false);
  const order = [...new Set([...found, ...trueConcerns(latest)])];
  const ruledOut = Object.entries(all).filter(([, isFound]) => !isFound);
  return Object.fromEntries([...ruledOut, ...order.map((concern) => [concern, true])]);
}

/** The quiz after an answer, which may replace an earlier one to the same question. */
export function answerQuiz(quiz: QuizState, given: QuizAnswer, age: number | null): QuizState {
  const { type, question, answer, letter_answer } = given;
  const { shorter, longer, checkpoint } = questionPaths[type];
  const before = quiz.dimensions[type];
  const after = {
    ...before,
    answers: { ...before.answers, [question]: answer },
    letters: { ...before.letters, [question]: letter_answer || answer },
  };
  const concerns = addConcerns(quiz.concerns, given.concern);
  const next = (dimension: DimensionState, known: Concerns) => ({
    dimensions: { ...quiz.dimensions, [type]: dimension },
    concerns: known,
  });

  const answers = Object.values<string | number>(after.answers);
  if (answers.length < checkpoint) return next(after, concerns);
  const isLonger = after.questions.length === longer.length;
  const score = scoreDimension[type](answers, { isLonger, concerns, age });
  const questions =
    score.outcome === 'inconclusive' && !isLonger
      ? longer
      : answers.length === checkpoint
        ? shorter
        : after.questions;
  return next({ ...after, outcome: score.outcome, questions }, addConcerns(concerns, score.concerns));
}

/** Creates the store of a new quiz. */
export const onboardingContext = (): QuizStore =>
  createStore((set) => ({
    ...emptyQuiz,
    chooseFn(answer) {
      if (!isValidAnswerData(answer)) console.log('Invalid answer data:', answer);
      else set((quiz) => answerQuiz(quiz, answer, userDetails.getState().age));
    },
  }));
