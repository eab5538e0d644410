import { type GoalKey, skinGoals } from '@/product-knowledge/skin/skinGoals';

/** What is expected to show by a week. */
export interface WeekGroup {
  week: number;
  goals: readonly GoalKey[];
}

const weekOf = (goal: GoalKey) => skinGoals[goal].time || 1;

/** The soonest week first; within a week the goals keep their order. */
export function goalWeeks(goals: readonly GoalKey[]): WeekGroup[] {
  const weeks = [...new Set(goals.map(weekOf))].sort((one, other) => one - other);
  return weeks.map((week) => ({ week, goals: goals.filter((goal) => weekOf(goal) === week) }));
}
