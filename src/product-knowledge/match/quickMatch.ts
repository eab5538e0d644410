import type { CatalogueProduct } from '../catalogueProduct';
import { extractMatchedConcernsSingleProduct, type MatchLists, noMatches } from './concernMatch';
import { processRoutineGoalsProcessed } from '../skin/goalSatisfaction';
import type { ProcessedIngredients } from '../ingredients/ingredientEffects';
import { matchScore, type PersonalMatchScore } from './matchScore';
import { scoringView } from './scoringView';
import { categorizeGoals } from '../skin/skinGoals';
import type { SkinProfile } from '../skin/skinModel';
import { goalsWithoutRelief, withoutRelief } from './withoutRelief';

/** What a product's preview shows of how it suits the user. */
export interface SimpleMatchData {
  skinConcernsMatch: MatchLists;
  /** The user's goals that the product serves. Without a product, 0 stands in place of each list. */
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
  // A product without a category isn't judged here: the thresholds would be a guess, and a preview has no room to
  // say so.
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
