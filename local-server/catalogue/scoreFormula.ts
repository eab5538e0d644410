import {
  type AlgorithmicGroup,
  algorithmicGroupOf,
  exclusionCategories,
} from '@/product-knowledge/match/algorithmicGroups';
import type { ExplanationMap, ExplanationTuple, PersonalScore } from '@/product-knowledge/catalogueProduct';
import { concernsThresholds } from '@/product-knowledge/match/concernsThresholds';
import { type ConcernKey, type SkinType, skin_concerns, skinTypes } from '@/product-knowledge/skin/skinModel';
import { concernsThatBurn, strongClasses } from '@/product-knowledge/ingredients/strongClasses';

import type { LabelIngredient } from './labels/readIngredientList';
import { type ScoreKey, scoreEffects } from './scoreEffects';

export interface FormulaScores {
  scores: Record<ScoreKey, number>;
  explanations: Omit<Required<PersonalScore>, 'baseIngredients'>;
}

/** Products that are washed off after a minute: their benefits count less, but not their harm. */
const washedOff = new Set([
  'cleanser',
  'oil cleanser',
  'body cleanser',
  'cleansing mask',
  'exfoliator',
  'haircare',
]);

/** Strong ingredients that irritated skin can't bear, whatever soothing ones there are beside them. */
const burning: ReadonlySet<string> = new Set(Object.values(strongClasses).flat());
const delicate: ReadonlySet<string> = new Set(concernsThatBurn);

/** The score of an average product for each skin type, by the kind of product. */
const usualFit: Readonly<Record<string, Readonly<Record<SkinType, number>>>> = {
  default: { normal: 0.62, combination: 0.55, oily: 0.48, dry: 0.42 },
  cleanser: { normal: 0.62, combination: 0.6, oily: 0.56, dry: 0.45 },
  'oil cleanser': { normal: 0.7, combination: 0.58, oily: 0.5, dry: 0.6 },
  'body cream': { normal: 0.7, combination: 0.52, oily: 0.4, dry: 0.55 },
  oil: { normal: 0.62, combination: 0.45, oily: 0.32, dry: 0.55 },
  'lip balm': { normal: 0.72, combination: 0.7, oily: 0.66, dry: 0.62 },
  'sun protection': { normal: 0.7, combination: 0.6, oily: 0.52, dry: 0.5 },
};

/** Estimates the amount of an ingredient from its position, because labels are ordered by weight. */
export function doseAt(position: number, isActive: boolean): number {
  if (isActive) return position < 15 ? 1 : 0.75;
  if (position < 5) return 1;
  if (position < 10) return 0.65;
  return position < 18 ? 0.35 : 0.15;
}

/** A reason for scores, with its ingredients and their combined strength. */
interface Reason {
  key: string;
  positions: number[];
  strength: number;
}

/**
 * Scores a formula for each skin type and concern, with reasons. An average product is in the middle between the
 * thresholds of its category; good ingredients raise the score towards 1, bad ones lower it towards 0.
 */
export function scoreFormula(
  ingredients: readonly LabelIngredient[],
  sub_group: string | undefined,
  consistency: string | undefined,
): FormulaScores {
  const group = algorithmicGroupOf(sub_group);
  const goodness = washedOff.has(group) ? 0.75 : 1;
  const findings = Object.fromEntries(
    scoreKeys.map((key) => [key, { notLifted: 1, kept: 1, positive: [], negative: [] } as Finding]),
  ) as Record<ScoreKey, Finding>;

  const reasons = reasonsOf(ingredients, consistency);
  const burns = ingredients.some(({ known }) => known?.classes.some((name) => burning.has(name)));

  for (const reason of reasons) {
    const { good = {}, bad = {}, badReason } = scoreEffects[reason.key]!;
    for (const [key, weight] of Object.entries(good) as [ScoreKey, number][]) {
      const lift = weight * reason.strength;
      findings[key].notLifted *= 1 - lift * goodness;
      if (lift >= worthTelling) findings[key].positive.push(tuple(reason, reason.key));
    }
    for (const [key, weight] of Object.entries(bad) as [ScoreKey, number][]) {
      const pull = weight * reason.strength;
      findings[key].kept *= 1 - pull;
      if (pull >= worthTelling) findings[key].negative.push(tuple(reason, badReason ?? reason.key));
    }
  }

  const scores = {} as Record<ScoreKey, number>;
  for (const key of scoreKeys) {
    const { notLifted, kept } = findings[key];
    const isHopeless = burns && delicate.has(key);
    const lifted = isHopeless ? 0 : (1 - notLifted) ** firstStepsCount;
    const usual = usualScore(group, key);
    scores[key] = Math.round((usual + (1 - usual) * lifted) * kept * 100) / 100;
  }
  return {
    scores,
    explanations: {
      skinTypeIngredients: explain(findings, skinTypes),
      skinConcernsIngredients: explain(findings, skin_concerns),
      skinConcernsSplit: splitConcerns(scores, findings, group),
    },
  };
}

/** The reasons for and against one score. */
interface Finding {
  /** `notLifted` is what good ingredients leave of the distance to 1; `kept` is what bad ones leave of the score. */
  notLifted: number;
  kept: number;
  positive: ExplanationTuple[];
  negative: ExplanationTuple[];
}

const scoreKeys: readonly ScoreKey[] = [...skinTypes, ...skin_concerns];

/** An exponent below 1: the first good active raises the score a lot, the fifth only a little. */
const firstStepsCount = 0.7;

const worthTelling = 0.07;

const tuple = ({ positions }: Reason, key: string): ExplanationTuple => [
  positions.length > 1 ? 'Pl' : 'Sg',
  positions,
  key,
];

const explain = (findings: Record<ScoreKey, Finding>, keys: readonly ScoreKey[]): ExplanationMap =>
  Object.fromEntries(
    keys.map((key) => [key, { positive: findings[key].positive, negative: findings[key].negative }]),
  );

function usualScore(group: string, key: ScoreKey): number {
  if (key in usualFit.default!) return (usualFit[group] ?? usualFit.default!)[key as SkinType];
  // Concerns that a category isn't judged by, such as wrinkles for cleansers, get a medium score: it neither puts the
  // product first in searches nor keeps it out of routines.
  if (exclusionCategories[group as AlgorithmicGroup]?.exclusion_concerns.includes(key)) return 0.7;
  const [low, high] = thresholdsOf(group, key as ConcernKey);
  return (low + high) / 2;
}

const thresholdsOf = (group: string, concern: ConcernKey) =>
  (concernsThresholds[group] ?? concernsThresholds.default!).skinConcerns[concern];

/**
 * The number of reasons for each concern that the product is clearly good or bad for, by the thresholds of its
 * category.
 */
function splitConcerns(scores: Record<ScoreKey, number>, findings: Record<ScoreKey, Finding>, group: string) {
  const positive: Record<string, number> = {};
  const negative: Record<string, number> = {};
  for (const concern of skin_concerns) {
    const [low, high] = thresholdsOf(group, concern);
    positive[concern] = scores[concern] >= high ? findings[concern].positive.length : 0;
    negative[concern] = scores[concern] < low ? findings[concern].negative.length : 0;
  }
  return { positive, negative };
}

function reasonsOf(ingredients: readonly LabelIngredient[], consistency: string | undefined): Reason[] {
  const reasons = new Map<string, Reason>();
  const add = (key: string, position: number, dose: number) => {
    if (!scoreEffects[key]) return;
    const reason = reasons.get(key) ?? { key, positions: [], strength: 0 };
    reason.positions.push(position);
    // Diminishing returns: three humectants are better than one, but not three times as good.
    reason.strength = 1 - (1 - reason.strength) * (1 - dose * 0.85);
    reasons.set(key, reason);
  };
  const isPerfumed = ingredients.some(({ name }) => name === 'Fragrance');
  ingredients.forEach(({ name, known }, position) => {
    if (!known || (isPerfumed && known.facts.isPartOfPerfume)) return;
    const { facts, classes, traits } = known;
    const dose = doseAt(position, facts.active ?? false);
    for (const key of new Set([...classes.map((key) => key.replaceAll(' ', '_')), ...traits]))
      add(key, position, dose);
    if (facts.allergen) add(`c_Allergen_${facts.allergen}`, position, dose);
    if (facts.surfactant) add(`Surfactant_irritation_${facts.surfactant.irritation}`, position, dose);
    if ((facts.comedogenic ?? 0) >= 4) add('c_Comedogenic_>4', position, dose);
    else if ((facts.comedogenic ?? 0) >= 3) add('c_Comedogenic_>2', position, dose);
    if (name === 'Water' && position === 0) add('ing_Water', position, 1);
  });
  const texture = textureReason(consistency);
  if (texture) reasons.set(texture, { key: texture, positions: [], strength: 1 });
  return [...reasons.values()];
}

const textures: Readonly<Record<string, readonly string[]>> = {
  consistency_heavy: ['heavy cream', 'butter', 'balm', 'stick'],
  consistency_light: ['light cream', 'lotion', 'milk', 'fluid', 'liquid', 'water', 'mist', 'spray'],
  consistency_gel: ['gel'],
  consistency_foam: ['foam', 'mousse'],
};

const textureReason = (consistency: string | undefined) =>
  Object.keys(textures).find((reason) => textures[reason]!.includes(consistency ?? ''));
