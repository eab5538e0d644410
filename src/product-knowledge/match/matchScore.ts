import { algorithmicGroupOf, exclusionCategories, isFaceCare } from './algorithmicGroups';
import type { ProductScores } from '../catalogueProduct';
import { concernsThresholds } from './concernsThresholds';
import { isUnscored } from './isUnscored';
import { generateBullets, type MatchBullet, noFindings } from './matchBullets';
import { getColorsPerScore, getNewColorsPerScore, type ScoreColor } from './scoreColors';
import { scoreValue } from './scoreValue';
import type { SkinProfile } from '../skin/skinModel';
import type { Translate } from '../translate';

export interface PersonalMatchScore {
  /** The score in whole per cent. */
  score: number;
  color: ScoreColor;
  new_color: ReturnType<typeof getNewColorsPerScore>;
  emoji: string;
  /** The level of the score in words, a text key under `overallScore.`. */
  text?: string;
  bullets?: MatchBullet[];
}

const levels = [
  { from: -Infinity, text: 'lvl0', emoji: '🚫' },
  { from: 0.12, text: 'lvl1', emoji: '😐' },
  { from: 0.3, text: 'lvl2', emoji: '🤔' },
  { from: 0.6, text: 'lvl3', emoji: '💁‍♀️' },
  { from: 0.75, text: 'lvl4', emoji: '😊' },
  { from: 0.85, text: 'lvl5', emoji: '😍' },
  { from: 0.95, text: 'lvl6', emoji: '🤩' },
];

/** How far a product may neglect a concern before it loses points. Concerns that aren't named cost none. */
const deficitWeights = new Map([
  ['concern_mild_acne', 0.7],
  ['concern_inflamed_acne', 0.8],
  ['concern_acne_scars', 0.4],
  ['concern_blackheads', 0.4],
  ['concern_whiteheads', 0.4],
  ['concern_redness', 0.8],
  ['concern_sensitized', 0.6],
  ['concern_eczema', 0.6],
  ['concern_rosacea', 0.6],
]);

/** The more concerns a user has, the less a product can fail or shine on the skin type alone. */
const concernBonus = [0, 0.03, 0.05, 0.07, 0.1];

/** Points for the concerns that a product serves best. */
const bestConcernPoints = [
  { high: 0.2 * 0.8, med: 0.1 * 0.8 },
  { high: 0.2 * 0.8 * 0.7, med: 0.064 },
];

function skinTypeFinding(base: number): string | undefined {
  if (base >= 0.9) return 'high_match_skinType';
  if (base >= 0.7) return 'match_skinType';
  if (base >= 0.5) return 'mid_skinType';
  return base <= 0.2 ? 'high_neg_skinType' : undefined;
}

/** Compresses scores above 0.9, so that no product claims a perfect match. */
function compress(score: number): number {
  if (score > 1.1) return 0.99;
  if (score > 1) return 0.95 + ((score - 1) / 0.1) * 0.04;
  if (score > 0.9) return 0.9 + ((score - 0.9) / 0.1) * 0.05;
  return score;
}

interface ServedConcerns {
  positives: { concern: string; value: number }[];
  deficits: { concern: string; deficit: number }[];
}

/** Which of a user's concerns a product serves or neglects, by the measure of its group. */
function servedConcerns(
  scores: Readonly<Record<string, unknown>>,
  concerns: readonly string[],
  group: string,
): ServedConcerns {
  const served: ServedConcerns = { positives: [], deficits: [] };
  if (concerns.length === 0) return served;
  const excluded = exclusionCategories[group]?.exclusion_concerns;
  // Between equal scores, the order of the product's fields decides, not that of the user's concerns.
  for (const concern in scores) {
    if (!concerns.includes(concern) || excluded?.includes(concern)) continue;
    const threshold = concernsThresholds[group]?.skinConcerns[concern];
    const value = scoreValue(scores[concern]);
    if (!threshold || value === undefined) continue;
    if (value < threshold[0]) served.deficits.push({ concern, deficit: 1 - value });
    else if (value > 0 && value >= threshold[1]) served.positives.push({ concern, value });
  }
  return served;
}

/**
 * How well a product suits a person, or null when it can't be judged: no face care, or no score for the skin
 * type. Given a translate function, the score also explains itself.
 */
export function matchScore(
  product: ProductScores | null | undefined,
  { skinType, skinConcerns }: SkinProfile,
  translate?: Translate,
): PersonalMatchScore | null {
  if (!product) return null;
  const group = algorithmicGroupOf(product.sub_group);
  if (!isFaceCare(group) || isUnscored(product)) return null;

  const scores = product as Readonly<Record<string, unknown>>;
  const skinTypeScore = scoreValue(scores[skinType || 'normal']);
  const sensitiveScore = scoreValue(scores.concern_sensitive_skin);
  if (skinTypeScore === undefined || sensitiveScore === undefined) return null;

  const isSensitive = skinConcerns?.includes('concern_sensitive_skin') ?? false;
  const sensitiveWeight = isSensitive ? 0.2 : 0;
  const base = (1 - sensitiveWeight) * skinTypeScore + sensitiveWeight * sensitiveScore;

  const concerns = skinConcerns?.filter((concern) => concern !== 'concern_sensitive_skin') ?? [];
  const { positives, deficits } = servedConcerns(scores, concerns, group);
  const findings = noFindings();
  findings.skinType = skinTypeFinding(base);
  if (isSensitive) {
    const low = concernsThresholds[group]?.skinConcerns.concern_sensitive_skin?.[0] ?? 0;
    findings.sensitivity = sensitiveScore < low ? 'neg_sensitive' : 'pos_sensitive';
  }

  const bonus = concernBonus[Math.min(concerns.length, 4)] ?? 0;
  let score = bonus + base * (1 - 2 * bonus);
  let isRuledOut = base < 0.5;
  for (const { concern, deficit } of deficits) {
    const weight = deficitWeights.get(concern);
    if (weight === undefined || deficit <= weight) continue;
    const isGrave = 1 - deficit < (1 - weight) / 2;
    score -= isGrave ? 0.1 : 0.05;
    isRuledOut ||= isGrave;
    findings.cons[isGrave ? 'high' : 'med'].push(concern);
  }

  if (!isRuledOut) {
    positives.sort((one, other) => other.value - one.value);
    bestConcernPoints.forEach((points, place) => {
      const best = positives[place];
      if (!best || best.value < 0.7) return;
      const degree = best.value >= 0.9 ? 'high' : 'med';
      score += points[degree];
      findings.pros[degree].push(best.concern);
    });
    score = compress(score);
  }

  const level = levels.findLast(({ from }) => score >= from) ?? levels[0]!;
  return {
    score: Math.round(Math.min(Math.max(score, 0), 1) * 100),
    color: getColorsPerScore(score),
    new_color: getNewColorsPerScore(score),
    emoji: level.emoji,
    ...((translate || isRuledOut) && { text: level.text }),
    ...(translate && { bullets: generateBullets(findings, translate) }),
  };
}
