import type { Translate } from '@/language/t';
import { consistencies } from '@/product-knowledge/consistencies';
import { reviewQuestions, type ReviewQuestionStep } from '@/product-knowledge/reviewQuestions';

const common = [
  'whenPurchase',
  'valueForMoney',
  'buyAgain',
  'improvedSkin',
  'didStop',
  'texture',
  'feelingSkin',
  'overall',
];

/** The questions for each kind of product (its super group), in the order of the questionnaire. */
export const reviewQuestionPaths: ReadonlyMap<string, readonly string[]> = new Map([
  ['basic', common],
  ['moisturizer', [...common, 'absorption', 'underMakeup', 'moisturizingEffect', 'shine']],
  ['cleanser', [...common, 'cleanserDetails', 'cleanserDetailsMakeup1', 'cleanserDetailsMakeup2']],
  [
    'spf',
    [...common, 'sunscreenInfo1', 'sunscreenInfo2', 'sunscreenInfo3', 'underMakeup', 'absorption', 'shine'],
  ],
  ['foundation', [...common, 'absorption', 'shine', 'productFinish']],
]);

export function reviewStepsOf(super_group?: string | null): readonly ReviewQuestionStep[] {
  const path = reviewQuestionPaths.get(super_group ?? '') ?? common;
  return reviewQuestions.filter(({ key }) => path.includes(key));
}

const whyStop = reviewQuestions.find(({ extra }) => extra)?.extra;

/** Finds a question by its key, also a follow-up that is asked inside another question. */
export const reviewStepOf = (key: string): ReviewQuestionStep | undefined =>
  key === whyStop?.key ? whyStop : reviewQuestions.find((step) => step.key === key);

/** The answers of a question with a list, each with its emoji; a review keeps their positions. */
export function reviewAnswersOf({ key, emojis }: ReviewQuestionStep, t: Translate): string[] {
  const texts =
    key === 'texture'
      ? // Reviews keep positions, and a downloaded translation may have another order.
        [...consistencies, 'other'].map((name) => t(`categories.consistencies.${name}`, { count: 1 }))
      : Object.values(t<Record<string, string>>(`reviewQuestions.${key}_a`, { returnObjects: true }));
  return texts.map((text, position) => (emojis?.[position] ? `${emojis[position]} ${text}` : text));
}
