import { type GoalKey, skinGoals } from '@/product-knowledge/skin/skinGoals';

/** The goals whose first results are expected in the same week. */
export interface WeekGroup {
  week: number;
  goals: readonly GoalKey[];
}

const weekOf = (goal: GoalKey) => skinGoals[goal].time || 1;

/** Groups goals by the week of their first results, the soonest first. Within a week they keep their order. */
export function goalWeeks(goals: readonly GoalKey[]): WeekGroup[] {
  const weeks = [...new Set(goals.map(weekOf))].sort((one, other) => one - other);
  return weeks.map((week) => ({ week, goals: goals.filter((goal) => weekOf(goal) === week) }));
}
