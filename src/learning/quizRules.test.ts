import type { ContentQuiz } from '@/server-access/endpoints/quizzes';

import { calculatePercentage, chooseAnswer, nearestMessage, readAnswers, resultOf } from './quizRules';

/**
 * A quiz with four questions. The first answer to each is right, and each answer counts for the outcome at its own
 * position.
 */
const quiz = (scoreBased: boolean, outcomes: (string | null)[] = ['A', 'B', null]) =>
  ({
    scoreBased,
    questionsAnswers: [1, 2, 3, 4].map((number) => ({
      question: `Question ${number}`,
      answers: outcomes.map((result, place) => ({ id: place, answer: '', result, isCorrect: place === 0 })),
    })),
  }) as ContentQuiz;

const result = (quiz: ContentQuiz, places: readonly (number | undefined)[]) =>
  resultOf(
    quiz,
    places.reduce<ReturnType<typeof readAnswers>>(
      (answers, place, at) => (place === undefined ? answers : chooseAnswer(quiz, answers, at + 1, place)),
      readAnswers(null),
    ),
  );

test.each([
  ['of equal outcomes the one that came up last wins', [0, 1, 0, 1], 'B'],
  ['wherever it stands', [0, 1, 1, 0], 'B'],
  ['the most frequent one', [0, 1, 0, 0], 'A'],
  ['answers without an outcome count together', [2, 2, 0, 1], ''],
  ['a question that was passed over doesn’t', [undefined, undefined, 0, undefined], 'A'],
])('%s', (_, places, expected) => expect(result(quiz(false), places)).toBe(expected));

test('the score is the share of right answers among the questions that have one', () => {
  const whole = quiz(true);
  expect(result(whole, [0, 0, 0, 1])).toBe('75');
  expect(result(whole, [0, undefined, undefined, undefined])).toBe('25');
  expect(result(whole, [1, 1, 1, 1])).toBe('0');
  for (const answer of whole.questionsAnswers![3]!.answers) answer.isCorrect = null;
  expect(result(whole, [0, 0, 1, 1])).toBe('66.7');
});

test('a later choice takes the place of the first, and what the server kept is read again', () => {
  const first = chooseAnswer(quiz(true), readAnswers(undefined), 1, 1);
  const stored = JSON.parse(JSON.stringify(first)) as unknown;
  expect(chooseAnswer(quiz(true), readAnswers(stored), 1, 0)).toEqual({
    indexAnswers: { 1: 0 },
    score: { 1: 1 },
    results: {},
  });
});

test('shares are counted by the letters of the outcomes', () => {
  const options = ['A', 'B', 'C'].map((outcome) => ({ outcome }));
  const shares = calculatePercentage({ options, user_results: { users: 3, a: 1, c: 2 } });
  expect([...shares]).toEqual([
    ['A', { percentage: '33.3', outcome_letter: 'a' }],
    ['C', { percentage: '66.7', outcome_letter: 'c' }],
  ]);
  expect(calculatePercentage({ options }).size).toBe(0);
});

test('every score has its words', () => {
  const words = [0, 47.5, 47.6, 77.5, 77.6, 95, 95.1].map(nearestMessage);
  expect(words).toEqual(['low', 'low', 'fair', 'fair', 'good', 'good', 'full']);
});
