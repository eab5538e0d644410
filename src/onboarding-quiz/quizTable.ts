import type { ConcernKey } from '@/product-knowledge/skin/skinModel';

/** The six dimensions of the skin, in the order in which the quiz asks about them. */
export const allDimensions = [
  'oiliness',
  'sensitivity',
  'elasticity',
  'acne_proneness',
  'tone',
  'texture',
] as const;
export type QuizDimension = (typeof allDimensions)[number];

export type Concerns = Partial<Record<ConcernKey, boolean>>;

export interface QuizQuestion {
  /** The score of each option; for oiliness, a letter. */
  s: readonly (string | number)[];
  /** The concerns that each option finds or rules out. */
  c: readonly Concerns[];
}

/** `found` names the options, counted from 1, that speak for a concern; all others speak against it. */
function question(s: QuizQuestion['s'], found: Partial<Record<ConcernKey, number[]>> = {}): QuizQuestion {
  const concerns = Object.entries(found);
  const c = s.map((_, place) =>
    Object.fromEntries(concerns.map(([concern, options]) => [concern, options.includes(place + 1)])),
  );
  return { s, c };
}

/** The options stand in the order of their texts, which is the same in every language. */
export const skinQuizAnswerTable: Record<QuizDimension, Record<string, QuizQuestion>> = {
  oiliness: {
    1: question(['A', 'Ac', 'B', 'C', 'B']),
    2: question(['A', 'B', 'C', 'B']),
    3: question(['A', 'B', 'Ac', 'C', 'B', 'C', 'A'], { concern_very_dry_skin: [6] }),
    4: question(['A', 'Ac', 'B', 'C', 'B']),
    // The question is how foundation lasts; the last option is for users who wear none.
    5: question(['B', 'A', 'Ac', 'C', '']),
  },
  sensitivity: {
    1: question([3, 1, 1, -1], { concern_sensitized: [3] }),
    2: question([1, 3, 0]),
    3: question([1, 0], { concern_redness: [1] }),
    4: question([-2, 2, 0]),
  },
  elasticity: {
    1: question([2, 1, 0, 0], { concern_loss_of_elasticity: [1] }),
    2: question([1, 3, 0]),
    3: question([2, 0, 0]),
    4: question([-2, -1, 1, 2], { concern_loss_of_elasticity: [4] }),
  },
  acne_proneness: {
    1: question([1, 0], { concern_blackheads: [1] }),
    2: question([-1, 1, 3, 3, 0], { concern_whiteheads: [2, 3], concern_inflamed_acne: [4] }),
    3: question([1, 0, 0]),
  },
  tone: {
    1: question([0, 0, 0, 0], { concern_dullness: [2] }),
    2: question([0, 0, 0], { concern_dark_circles: [1, 2] }),
    3: question([0, 0, 0], { concern_puffiness: [1, 3] }),
    4: question([0, 1, 1, 2, 0], { concern_redness: [3] }),
    5: question([2, 0, 0]),
    6: question([2, 0, 0], { concern_acne_scars: [1] }),
    7: question([2, 0]),
    // The melanin level has no options, because it is set with a slider.
    8: question([]),
  },
  texture: {
    1: question([0, 0, 0, 1, 2], { concern_pores: [4] }),
    2: question([0, 3, 3, 1, 0, 0], { concern_pores: [3, 4] }),
    3: question([-2, 2, 2, 0]),
  },
};

interface QuestionPath {
  shorter: readonly string[];
  /** The questions that are asked when the answers to the shorter list don't decide the dimension. */
  longer: readonly string[];
  /** The number of answers from which on the dimension is scored. */
  checkpoint: number;
}

const path = (shorter: string, longer: string, checkpoint: number): QuestionPath => ({
  shorter: [...shorter, 'results'],
  longer: [...longer, 'results'],
  checkpoint,
});

export const questionPaths: Record<QuizDimension, QuestionPath> = {
  oiliness: path('123', '12345', 3),
  sensitivity: path('123', '1234', 3),
  elasticity: path('123', '1234', 3),
  acne_proneness: path('123', '123', 0),
  tone: path('8123456', '81234567', 6),
  texture: path('12', '123', 2),
};
