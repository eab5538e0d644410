import type { GoalKey } from './skinGoals';

export interface GoalSatisfaction {
  must_have_goals_satisfaction: string[];
  nice_to_have_goals_satisfaction: string[];
}

/** Which of a user's goals a product's ingredients serve. */
export function processRoutineGoalsProcessed(
  ingredientsGoals: Readonly<Record<string, unknown>> | null | undefined,
  mustHave: readonly GoalKey[],
  niceToHave: readonly GoalKey[],
): GoalSatisfaction {
  const served = Object.keys(ingredientsGoals ?? {});
  const among = (goals: readonly string[]) => served.filter((goal) => goals.includes(goal));
  return {
    must_have_goals_satisfaction: among(mustHave),
    nice_to_have_goals_satisfaction: among(niceToHave),
  };
}
