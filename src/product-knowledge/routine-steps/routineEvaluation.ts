import type { IngredientStep } from '../ingredients/ingredientSteps';
import { scoreValue } from '../match/scoreValue';

/** One rating of the routine evaluator: what an ingredient does at a step, or adds to another's effect. */
export interface EvaluationRow {
  ingredient: string;
  step: string;
  /** The kind of rating: "main_active_level", or "bonus_" and the number of a bonus group. */
  key: string;
  /** What the ingredient is rated for: a goal or another function. */
  function: string;
  detail_points: number;
  index?: number;
  /** Why the ingredient serves the function. */
  cause?: string | null;
  /** The advice what to add to the routine, and at which step. */
  advice?: [key: string | null, step: string] | null;
  /** Whether other ingredients of the routine can raise this rating. */
  gets_bonus?: boolean | null;
  bonus_group?: number | null;
}

type Contribution = [ingredient: string, cause: string, step: string];

export interface GoalScore {
  score: number;
  /** How well the goal is served, from 0 to 3, the levels of `fulfillment`. */
  stars: number;
  explanation: { main?: Contribution; bonus?: Contribution[] };
  advice: NonNullable<EvaluationRow['advice']>[];
}

/** The star and the points that a rating gains from other ingredients of the routine, and these ingredients. */
export type BonusResult = [star: 0 | 1, points: number, from: Contribution[]];

/** Limits the bonus for helping ingredients: points above 1 count half, and those above 2.5 not at all. */
function cappedBonus(total: number): number {
  if (total <= 1) return total;
  return total <= 2.5 ? 1 + (total - 1) / 2 : 1.75;
}

const pointsOf = (row: EvaluationRow) => scoreValue(row.detail_points) ?? 0;

const pairKey = (ingredient: string, step: string) => JSON.stringify([ingredient, step]);

/** Removes items that are equal in content to an earlier one. */
const distinct = <Item>(items: readonly Item[]): Item[] => [
  ...new Map(items.map((item) => [JSON.stringify(item), item])).values(),
];

/** The bonus that other ingredients of the routine give to each rating; undefined for ratings without a bonus group. */
export function getBonusFromRoutine(
  goal: string,
  ratings: readonly EvaluationRow[],
  pairs: readonly IngredientStep[],
  rows: readonly EvaluationRow[],
): (BonusResult | undefined)[] {
  return ratings.map((rating) => {
    if (!((rating.bonus_group ?? 0) > 0)) return undefined;
    const helpers = new Map<string, { points: number; cause: string }>();
    for (const row of rows) {
      if (row.function !== goal || row.key !== `bonus_${rating.bonus_group}`) continue;
      const key = pairKey(row.ingredient, row.step);
      const known = helpers.get(key);
      const points = Math.max(pointsOf(row), known?.points ?? -Infinity);
      helpers.set(key, { points, cause: known?.cause ?? row.cause ?? '' });
    }

    let total = 0;
    const from: Contribution[] = [];
    for (const [ingredient, step] of distinct(pairs)) {
      if (ingredient === rating.ingredient && step === rating.step) continue;
      // An ingredient in a serum also gets the bonus that it would have in a cream or a cleanser.
      const steps = step === 'serum' ? ['serum', 'moisturizer', 'cleanser'] : [step];
      const helper = steps.map((at) => helpers.get(pairKey(ingredient, at))).find((found) => found);
      if (!helper) continue;
      total += helper.points;
      from.push([ingredient, helper.cause, step]);
    }
    return [total >= 1 ? 1 : 0, cappedBonus(total), from];
  });
}

/** The ratings of each function with the most points, by function in order of first appearance. */
function bestRatings(rows: readonly EvaluationRow[]): Map<string, EvaluationRow[]> {
  const best = new Map<string, EvaluationRow[]>();
  for (const row of rows) {
    if (row.key !== 'main_active_level') continue;
    const kept = best.get(row.function);
    const lead = kept?.[0] ? pointsOf(row) - pointsOf(kept[0]) : Infinity;
    if (lead > 0) best.set(row.function, [row]);
    else if (lead === 0) kept?.push(row);
  }
  return best;
}

/** How strongly a routine covers each function that its ingredients serve. */
export function getRoutineEvaluationScore(
  pairs: readonly IngredientStep[],
  rows: readonly EvaluationRow[],
): [goal: string, score: GoalScore][] {
  const rowsOf = new Map<string, EvaluationRow[]>();
  for (const row of rows) {
    const own = rowsOf.get(row.ingredient);
    if (own) own.push(row);
    else rowsOf.set(row.ingredient, [row]);
  }
  const selected = distinct(pairs).flatMap(([ingredient, step]) =>
    (rowsOf.get(ingredient) ?? []).filter((row) => !step || row.step === step),
  );

  return [...bestRatings(selected)].map(([goal, ratings]) => {
    const bonuses = getBonusFromRoutine(goal, ratings, pairs, rows);
    const result: GoalScore = { score: 0, stars: 0, explanation: {}, advice: [] };
    ratings.forEach((rating, place) => {
      const points = pointsOf(rating);
      const [star, bonusPoints, bonus]: BonusResult = (rating.gets_bonus && bonuses[place]) || [0, 0, []];
      if (points + bonusPoints <= result.score) return;
      result.score = points + bonusPoints;
      result.stars = Math.floor(points) + star;
      result.explanation = { main: [rating.ingredient, rating.cause ?? '', rating.step], bonus };
    });
    result.advice = distinct(ratings.flatMap(({ advice }) => (advice ? [advice] : [])));
    return [goal, result];
  });
}
