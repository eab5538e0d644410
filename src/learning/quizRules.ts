import dayjs from 'dayjs';

import type { ContentQuiz, QuizQuestion } from '@/server-access/endpoints/quizzes';

/** The user's answers to a quiz, by the number of the question, from 1. */
export interface QuizAnswers {
  /** The index of the chosen answer to each question. */
  indexAnswers: Record<number, number>;
  /** In a quiz with right and wrong answers: 1 for each question answered rightly. */
  score: Record<number, number>;
  /** In a quiz without right answers: the outcome that each chosen answer counts for. */
  results: Record<number, string>;
}

const maps = ['indexAnswers', 'score', 'results'] as const;

/** Reads stored answers, which the server returns as they were sent, or not at all. */
export function readAnswers(stored: unknown): QuizAnswers {
  const given = (stored ?? {}) as Partial<Record<string, object | null>>;
  return Object.fromEntries(maps.map((name) => [name, { ...given[name] }])) as unknown as QuizAnswers;
}

/** Whether a question has a right answer; otherwise no answer is marked as wrong. */
export const isJudged = ({ answers }: QuizQuestion): boolean => answers.some(({ isCorrect }) => isCorrect);

export function chooseAnswer(
  quiz: ContentQuiz,
  answers: QuizAnswers,
  number: number,
  place: number,
): QuizAnswers {
  const answer = quiz.questionsAnswers?.[number - 1]?.answers[place];
  return {
    indexAnswers: { ...answers.indexAnswers, [number]: place },
    score: quiz.scoreBased ? { ...answers.score, [number]: answer?.isCorrect ? 1 : 0 } : answers.score,
    results: quiz.scoreBased ? answers.results : { ...answers.results, [number]: answer?.result ?? '' },
  };
}

/** The share of right answers in per cent, as text; a question that was passed over counts as wrong. */
function scoreOf(questions: readonly QuizQuestion[], { score }: QuizAnswers): string {
  const judged = questions.flatMap((question, place) => (isJudged(question) ? [place + 1] : []));
  const right = judged.filter((number) => score[number] === 1).length;
  return String(Math.round((right / Math.max(judged.length, 1)) * 1000) / 10);
}

/** The outcome chosen most often; in a tie, the one that appeared last. */
function outcomeOf(questions: readonly QuizQuestion[], { indexAnswers }: QuizAnswers): string {
  const counts = new Map<string, number>();
  // JavaScript iterates integer keys in ascending order, so this follows the questions.
  for (const [number, place] of Object.entries(indexAnswers)) {
    // Looked up by the answer's position, because stored result texts may be in another language.
    const result = questions[Number(number) - 1]?.answers[place]?.result ?? '';
    counts.set(result, (counts.get(result) ?? 0) + 1);
  }
  const [[outcome] = ['']] = [...counts].toReversed().sort(([, one], [, other]) => other - one);
  return outcome;
}

export const resultOf = ({ scoreBased, questionsAnswers = [] }: ContentQuiz, answers: QuizAnswers): string =>
  scoreBased ? scoreOf(questionsAnswers, answers) : outcomeOf(questionsAnswers, answers);

export interface OutcomeShare {
  /** The share in per cent, as a text with one decimal. */
  percentage: string;
  outcome_letter: string;
}

/** The share of users with each outcome. The server counts outcomes by a letter: "a" is the first option. */
export function calculatePercentage({
  options,
  user_results: counts,
}: Pick<ContentQuiz, 'options' | 'user_results'>): ReadonlyMap<string, OutcomeShare> {
  const shares = new Map<string, OutcomeShare>();
  for (const [place, { outcome }] of (options ?? []).entries()) {
    const outcome_letter = String.fromCharCode(97 + place);
    const count = counts?.[outcome_letter];
    if (outcome && count && counts.users)
      shares.set(outcome, { percentage: ((count * 100) / counts.users).toFixed(1), outcome_letter });
  }
  return shares;
}

const scoreMessages = [
  [30, 'low'],
  [65, 'fair'],
  [90, 'good'],
  [100, 'full'],
] as const;

/** The message for a quiz score, by the nearest of the given scores; in a tie, the lower one. */
export const nearestMessage = (score: number): (typeof scoreMessages)[number][1] =>
  scoreMessages.reduce((best, other) =>
    Math.abs(other[0] - score) < Math.abs(best[0] - score) ? other : best,
  )[1];

/** Whether a quiz is marked as new: it was written or changed in the last three days. */
export const isNewQuiz = ({ updatedAt }: ContentQuiz): boolean =>
  updatedAt !== undefined && dayjs().diff(updatedAt, 'day') <= 3;
