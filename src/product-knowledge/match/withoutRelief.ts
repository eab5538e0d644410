import { concernsThatBurn } from '../ingredients/strongClasses';
import type { GoalSatisfaction } from '../skin/goalSatisfaction';
import type { MatchLists } from './concernMatch';

const isIrritation = (concern: string) => concern === 'concern_redness' || concernsThatBurn.includes(concern);
const reliefs: readonly string[] = ['Soothes_and_calms_skin', 'Antioxidant_not_vitamin_C'];

/** The match of a product that irritates the skin: the relief that its mild ingredients promise doesn't count. */
export const withoutRelief = (match: MatchLists): MatchLists => ({
  positive_match: match.positive_match.filter((concern) => !isIrritation(concern)),
  negative_match: match.negative_match,
  neutral_match: [...match.neutral_match, ...match.positive_match.filter(isIrritation)],
});

export const goalsWithoutRelief = (goals: GoalSatisfaction): GoalSatisfaction => ({
  must_have_goals_satisfaction: goals.must_have_goals_satisfaction.filter((goal) => !reliefs.includes(goal)),
  nice_to_have_goals_satisfaction: goals.nice_to_have_goals_satisfaction.filter(
    (goal) => !reliefs.includes(goal),
  ),
});
