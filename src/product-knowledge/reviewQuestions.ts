import { consistencies } from './consistencies';
import { emojiMapper } from './emojiMapper';

export interface ReviewQuestionStep {
  /** The field of a review that holds the answer; its texts are keys under `reviewQuestions.`. */
  key: string;
  /** The question in English. */
  q?: string;
  /** Whether the answer is a position in the question's own list, and not a degree of agreement. */
  a?: boolean;
  /** An emoji for each answer, in the order of the answer list. */
  emojis?: readonly (string | undefined)[];
  /** A follow-up question that is asked inside this step. */
  extra?: ReviewQuestionStep;
}

const choice = (key: string, q: string, answers: readonly string[]): ReviewQuestionStep => ({
  key,
  q,
  a: true,
  emojis: answers.map((answer) => emojiMapper[answer]?.emoji),
});
const yesNo = (key: string, q: string) => choice(key, q, ['yes', 'no', 'notSure']);

/** The questionnaire of product reviews. Stored answers are positions: never change the order of a list. */
export const reviewQuestions: readonly ReviewQuestionStep[] = [
  { key: 'productCategory' },
  choice('whenPurchase', 'When did you purchase the product?', [
    'currentlyUsing',
    'recentlyPurchased',
    'purchasedPast',
  ]),
  { key: 'valueForMoney', q: 'I find this product to be great value for money' },
  { key: 'buyAgain', q: 'I would buy this product again' },
  { key: 'improvedSkin', q: 'I believe this product improved my skin concerns' },
  {
    ...choice('didStop', 'Did you finish the entire product package or did you stop before?', [
      'finished',
      'currentlyUsing',
      'stoppedShort',
      'stoppedUsing',
    ]),
    extra: choice('whyStop', 'Why did you stop?', [
      'allergicReaction',
      'notFit',
      'notlikeScent',
      'notlikeTexture',
      'breakout',
      'damageSkinBarrier',
      'neutralResult',
    ]),
  },
  choice('texture', "What's the product texture?", [
    ...consistencies.map((consistency) => `${consistency}Texture`),
    'missing',
  ]),
  { key: 'texturePhoto' },
  choice('feelingSkin', 'How does the product feel on your skin?', [
    'sticky',
    'extraLayer',
    'soothing',
    'drying',
    'feelsOily',
    'uncomfortable',
    'smoothy',
    'neutralResult',
  ]),
  choice('moisturizingEffect', 'How long did the effect of the moisturizer last?', [
    'resultHydrated',
    'resultDry',
    'resultOily',
  ]),
  { key: 'absorption', q: 'This product absorbs quickly and entirely' },
  { key: 'shine', q: 'My skin became shiny after using the product.' },
  { key: 'underMakeup', q: 'I can use the product under makeup.' },
  { key: 'productFinish' },
  choice('cleanserDetails', 'How does your skin feel after application?', [
    'cleanHydrated',
    'cleanOily',
    'cleanDry',
    'notClean',
  ]),
  yesNo('cleanserDetailsMakeup1', 'Does this cleanser remove your eye makeup?'),
  yesNo('cleanserDetailsMakeup2', 'Does this cleanser remove water-proof mascara?'),
  yesNo('sunscreenInfo1', 'Does this sunscreen leave white cast?'),
  yesNo('sunscreenInfo2', 'Does this sunscreen sting your eyes when applied?'),
  yesNo('sunscreenInfo3', 'Is this sunscreen water-proof?'),
  { key: 'overall', q: 'Overall rating' },
];

/** The words for each degree of agreement. */
export const stepMapper: Readonly<Record<number, string>> = {
  0: '❌ strongly disagree',
  1: '👎 disagree',
  2: '🏳️ neither agree nor disagree',
  3: '👍 agree',
  4: '✅ strongly agree',
};
