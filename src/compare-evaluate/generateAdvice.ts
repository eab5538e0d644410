import type { GoalScore } from '@/product-knowledge/routine-steps/routineEvaluation';
import { type GoalKey, skinGoals } from '@/product-knowledge/skin/skinGoals';

import { type AdviceRule, adviceRules, defaultAdvice } from './adviceRules';

/** How well a set of products serves each goal, in the order in which its ingredients name them. */
export type GoalScores = readonly (readonly [goal: string, score: GoalScore])[];

export type AdviceCategory = 'must_have' | 'nice_to_have';

/** A kind of product that the set lacks. */
export interface AdviceItem extends Pick<AdviceRule, 'label' | 'filter'> {
  advice: string;
  category: AdviceCategory;
  /** The user's goals that such a product would serve. */
  goalKeys: GoalKey[];
}

/** The goals that the products serve, which takes at least two stars. */
export function fulfilledOf(goals: readonly GoalKey[], scores: GoalScores): GoalKey[] {
  const scoreOf = new Map(scores);
  return goals.filter((goal) => (scoreOf.get(goal)?.stars ?? 0) > 1);
}

/** The number of stars from which on a goal needs no advice. */
const plenty = 3;

/** Gentler ingredient classes to advise, when the user has enough of a strong one or shouldn't use it. */
const gentler: Readonly<Record<string, string>> = { BHA: 'Niacinamide', Vitamin_A: 'Vitamin_C' };

function ruleFor(advice: string, step: string, avoided: readonly string[]): AdviceRule | undefined {
  const rules = adviceRules.filter((rule) => rule.advice === advice);
  const rule = rules.find((one) => one.step === step) ?? rules[0];
  if (!rule?.filter.ingredient_filter?.some((name) => avoided.includes(name))) return rule;
  const instead = gentler[advice];
  return instead === undefined ? undefined : ruleFor(instead, step, avoided);
}

function rulesForGoal(goal: GoalKey, score: GoalScore | undefined, avoided: readonly string[]): AdviceRule[] {
  const stars = score?.stars ?? 0;
  if (stars >= plenty) return [];
  const given = (score?.advice ?? []).filter(([advice]) => advice !== null);
  const [general, generalStep] = defaultAdvice[goal];
  const wanted = given.length === 0 && stars === 0 ? [general] : given.map(([advice]) => advice!);
  const step = score?.advice[0]?.[1] ?? generalStep;
  return wanted.flatMap((advice) => ruleFor(advice, step, avoided) ?? []);
}

/**
 * What to add for goals that aren't served well enough; the same advice for two goals is given once. No advice asks
 * for ingredients of the avoided classes.
 */
export function generateAdvice(
  scores: GoalScores,
  mustHave: readonly GoalKey[],
  niceToHave: readonly GoalKey[],
  avoided: readonly string[] = [],
): AdviceItem[] {
  const scoreOf = new Map(scores);
  const items = new Map<string, AdviceItem>();
  const add = (goals: readonly GoalKey[], category: AdviceCategory) => {
    for (const goal of goals) {
      for (const { advice, label, filter: wanted } of rulesForGoal(goal, scoreOf.get(goal), avoided)) {
        // A niacinamide serum may contain the very acid in place of which it is advised.
        const filter = { ...wanted, exclude_ingredient_filter: avoided };
        const item = items.get(advice) ?? { advice, label, filter, category, goalKeys: [] };
        if (!item.goalKeys.includes(goal)) item.goalKeys.push(goal);
        items.set(advice, item);
      }
    }
  };
  add(mustHave, 'must_have');
  add(niceToHave, 'nice_to_have');
  return [...items.values()];
}

/** The text keys of the goals that a piece of advice serves. */
export const goalsOf = ({ goalKeys }: AdviceItem): string[] => [
  ...new Set(goalKeys.map((key) => skinGoals[key].goal)),
];
