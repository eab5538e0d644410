import type { Translate } from '@/language/t';
import { t } from '@/language/t';

import { reviewAnswersOf, reviewStepOf, reviewStepsOf } from './reviewSteps';
import { hasSummary, summariesOf } from './reviewSummary';

test.each([
  ['cleanser', 11, 'cleanserDetails'],
  ['moisturizer', 12, 'moisturizingEffect'],
  ['spf', 14, 'absorption'],
  ['foundation', 11, 'absorption'],
  // Kinds of products without questions of their own are asked the common ones.
  ['suncare', 8, 'overall'],
  ['constructor', 8, 'overall'],
  [undefined, 8, 'overall'],
])('a product of the group %p is asked %p questions', (group, count, eighth) => {
  const keys = reviewStepsOf(group).map(({ key }) => key);
  expect([keys.length, keys[0], keys[7], keys.at(-1)]).toEqual([count, 'whenPurchase', eighth, 'overall']);
});

test('the place of a texture means the same whatever the order of the texts', () => {
  const named = ((key: string) => key.split('.').at(-1)) as Translate;
  const answers = reviewAnswersOf(reviewStepOf('texture')!, named);
  expect([answers.length, answers[0], answers[11], answers[23]]).toEqual([
    24,
    '💦 spray',
    '🧴 gel',
    '🔦 other',
  ]);
});

test('every answer has its text and its emoji', () => {
  for (const key of ['didStop', 'whyStop', 'texture', 'feelingSkin', 'cleanserDetails', 'sunscreenInfo1']) {
    const step = reviewStepOf(key)!;
    expect([key, reviewAnswersOf(step, t).length]).toEqual([key, step.emojis!.length]);
  }
});

test('a summary tells only of what was answered, the most frequent first', () => {
  const group = {
    skinType: 'overall',
    reviewCount: 5,
    overall: 4.25,
    valueForMoney: 0.29,
    buyAgain: 0,
    shine: null,
    texture: { 6: 1, 11: 3, 2: 1, 4: 0 },
    feelingSkin: { 0: 0 },
    sunscreenInfo1: { 1: 2 },
  };
  expect(summariesOf(group)).toEqual([
    { question: 'valueForMoney', share: 0.29 },
    {
      question: 'texture',
      isWide: true,
      total: 5,
      answers: [
        { position: 11, count: 3 },
        { position: 2, count: 1 },
        { position: 6, count: 1 },
      ],
    },
    { question: 'sunscreenInfo1', isWide: false, total: 2, answers: [{ position: 1, count: 2 }] },
  ]);
});

test.each([
  [{ overall: 4 }, true],
  [{ texture: { 2: 1 } }, true],
  [{ texture: {}, whyStop: {} }, false],
])('a group that says %j has something to show: %p', (answers, isShown) => {
  expect(hasSummary({ skinType: 'dry', reviewCount: 1, ...answers })).toBe(isShown);
});
