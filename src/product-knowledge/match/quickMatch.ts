import type { CatalogueProduct } from '../catalogueProduct';
import { extractMatchedConcernsSingleProduct, type MatchLists, noMatches } from './concernMatch';
import { processRoutineGoalsProcessed } from '../skin/goalSatisfaction';
import type { ProcessedIngredients } from '../ingredients/ingredientEffects';
import { matchScore, type PersonalMatchScore } from './matchScore';
import { scoringView } from './scoringView';
import { categorizeGoals } from '../skin/skinGoals';
import type { SkinProfile } from '../skin/skinModel';
import { goalsWithoutRelief, withoutRelief } from './withoutRelief';

/** What a product's preview tells at a glance. */
export interface SimpleMatchData {
  skinConcernsMatch: MatchLists;
  /** 0 in place of a list when there is no product: readers take anything but a list as no goals. */
  routineGoals: {
    must_have_goals_satisfaction: string[] | 0;
    nice_to_have_goals_satisfaction: string[] | 0;
  };
  overallScore: PersonalMatchScore | null;
  specialIngredientsData: ProcessedIngredients;
}

const emptyMatch = (): SimpleMatchData => ({
  skinConcernsMatch: noMatches(),
  routineGoals: { must_have_goals_satisfaction: 0, nice_to_have_goals_satisfaction: 0 },
  overallScore: null,
  specialIngredientsData: {
    highestAmNumberData: null,
    lowestFrequencyData: null,
    highestWaitingTimeData: null,
    expectationTime: null,
  },
});

export function quickMatch(
  product: Partial<CatalogueProduct> | null | undefined,
  profile: SkinProfile,
  effectsOf: (ingredients: readonly string[] | null | undefined) => ProcessedIngredients,
  isIrritating = false,
): SimpleMatchData {
  if (!product || Object.keys(product).length === 0) return emptyMatch();
  // Without a category the thresholds would be a guess, and a preview has no room to say so: such a product isn't
  // judged here.
  const scores = { ...scoringView(product), sub_group: product.sub_group || '' };
  const specialIngredientsData = effectsOf(product.ingredients_normalized);
  const goals = categorizeGoals(profile);
  const { userMatch } = extractMatchedConcernsSingleProduct({
    product: scores,
    userSkinConcerns: profile.skinConcerns,
    userSkinType: profile.skinType || 'normal',
  });
  const routineGoals = processRoutineGoalsProcessed(
    specialIngredientsData.ingredientsGoals,
    goals.must_have_goals_results,
    goals.nice_to_have_goals_results,
  );
  return {
    skinConcernsMatch: isIrritating ? withoutRelief(userMatch) : userMatch,
    routineGoals: isIrritating ? goalsWithoutRelief(routineGoals) : routineGoals,
    overallScore: matchScore(scores, profile),
    specialIngredientsData,
  };
}
