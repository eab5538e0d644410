import { userDetails } from '@/account/userDetails';
import esTexts from '@/ui-texts/es.json';
import enTexts from '@/ui-texts/en.json';

import type { QuizAnswer } from './quizAnswer';
import { isFinished, onboardingContext, type QuizStore, trueConcerns } from './quizStore';
import { allDimensions, type QuizDimension, skinQuizAnswerTable } from './quizTable';
import { press } from './testPresses';

const concernsOf = (quiz: QuizStore) => trueConcerns(quiz.getState().concerns);

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  userDetails.setState({ age: null });
});

test.each<[QuizDimension, number[], string | null, string[], number]>([
  // dimension, options, outcome, concerns, number of cards
  ['oiliness', [1, 1], null, [], 4],
  ['oiliness', [1, 1, 1], 'oily', [], 4],
  ['oiliness', [2, 1, 3], 'combination', [], 4],
  ['oiliness', [3, 2, 2], 'normal', [], 4],
  ['oiliness', [4, 3, 4], 'dry', [], 4],
  ['oiliness', [1, 3, 3], 'inconclusive', [], 6],
  ['oiliness', [1, 1, 6, 1], 'combination', ['concern_very_dry_skin'], 6],
  ['oiliness', [1, 1, 4, 1], 'oily', [], 6],
  ['oiliness', [1, 3, 3, 2, 5], 'combination', [], 6],
  ['sensitivity', [4, 3, 2], 'resistant', [], 4],
  ['sensitivity', [3, 1, 2], 'inconclusive', ['concern_sensitized'], 5],
  ['sensitivity', [3, 1, 2, 1], 'sensitive', ['concern_sensitized'], 5],
  ['sensitivity', [1, 2, 1], 'very sensitive', ['concern_redness', 'concern_sensitive_skin'], 4],
  ['elasticity', [1, 2, 1], 'not elastic', ['concern_loss_of_elasticity'], 4],
  ['elasticity', [1, 1, 2], 'inconclusive', ['concern_loss_of_elasticity'], 5],
  ['elasticity', [1, 1, 2, 2], 'somewhat elastic', [], 5],
  ['acne_proneness', [1], 'clear', ['concern_blackheads'], 4],
  ['acne_proneness', [2, 4], 'congested', ['concern_inflamed_acne', 'concern_mild_acne'], 4],
  ['tone', [1, 3, 2, 2, 2, 2], 'inconclusive', [], 9],
  ['tone', [1, 3, 2, 2, 2, 2, 1], 'uneven tone', ['concern_hyperpigmentation'], 9],
  ['tone', [1, 3, 2, 2, 2, 2, 2], 'even tone', [], 9],
  ['texture', [5, 1], 'mostly smooth', [], 3],
  ['texture', [1, 2], 'irregular', ['concern_uneven_texture'], 3],
])('%s after options %p is %s', (dimension, options, outcome, concerns, cards) => {
  const quiz = onboardingContext();
  press(quiz, dimension, options);
  const state = quiz.getState().dimensions[dimension];
  expect([state.outcome, concernsOf(quiz), state.questions.length]).toEqual([outcome, concerns, cards]);
});

test.each<[QuizDimension, number[], boolean]>([
  ['oiliness', [], false],
  ['oiliness', [1, 3, 3], false],
  ['oiliness', [1, 3, 3, 1, 5], true],
  ['acne_proneness', [1], false],
  ['acne_proneness', [1, 1, 2], true],
  ['tone', [1, 1, 1, 1, 2, 2], true],
])('%s after options %p is finished: %p', (dimension, options, expected) => {
  const quiz = onboardingContext();
  press(quiz, dimension, options);
  expect(isFinished(quiz.getState(), dimension)).toBe(expected);
});

test('lines and wrinkles are a matter of age', () => {
  const found = [18, 25, 35].map((age) => {
    userDetails.setState({ age });
    const quiz = onboardingContext();
    press(quiz, 'elasticity', [2, 2, 2]);
    return concernsOf(quiz);
  });
  expect(found).toEqual([[], ['concern_fine_lines'], ['concern_fine_lines', 'concern_wrinkles']]);
});

test('another answer to the same question takes back what the first one said', () => {
  const quiz = onboardingContext();
  press(quiz, 'oiliness', [1, 3, 3]);
  expect(quiz.getState().dimensions.oiliness.questions).toHaveLength(6);
  press(quiz, 'oiliness', [1, 1, 1]);
  const { letters, outcome, questions } = quiz.getState().dimensions.oiliness;
  expect({ letters, outcome, cards: questions.length }).toEqual({
    letters: { 1: 'a', 2: 'a', 3: 'a' },
    outcome: 'oily',
    cards: 4,
  });
  press(quiz, 'sensitivity', [3]);
  expect(concernsOf(quiz)).toEqual(['concern_sensitized']);
  press(quiz, 'sensitivity', [4]);
  expect(concernsOf(quiz)).toEqual([]);
});

test.each([
  [null],
  [{ type: 'colour', question: 1, answer: 1 }],
  [{ type: 'texture', question: 7, answer: 1 }],
  [{ type: 'texture', question: 'constructor', answer: 1 }],
  [{ type: 'oiliness', question: 5, answer: '' }],
  [{ type: 'texture', question: 1, answer: 1, concern: { concern_pores: 'yes' } }],
  [{ type: 'texture', question: 1, answer: 1, concern: { concern_boredom: true } }],
])('%j changes nothing', (answer) => {
  const quiz = onboardingContext();
  const before = quiz.getState();
  quiz.getState().chooseFn(answer as QuizAnswer);
  expect(quiz.getState()).toBe(before);
});

test('each option has its words in every language', () => {
  for (const { onboardingQuestions } of [enTexts, esTexts]) {
    const texts = onboardingQuestions as unknown as Record<QuizDimension, Record<string, string[]>>;
    for (const dimension of allDimensions) {
      for (const [key, { s }] of Object.entries(skinQuizAnswerTable[dimension]))
        expect([dimension, key, texts[dimension][`${key}_a`]]).toEqual([
          dimension,
          key,
          expect.objectContaining({ length: s.length }),
        ]);
    }
  }
});
