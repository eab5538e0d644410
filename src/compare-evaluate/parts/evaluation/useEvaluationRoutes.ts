import { useNavigation } from '@react-navigation/native';

import type { EffectEntry } from '@/product-knowledge/ingredients/expectedEffects';
import type { CompatibilityEntry } from '@/product-knowledge/ingredients/ingredientCompatibility';
import type { GoalLists } from '@/product-knowledge/skin/skinGoals';
import type { SearchFiltersInput } from '@/product-search/filters/searchFilters';
import { simpleClick } from '@/server-access/reporting/clicks';

import type { EvaluatedProduct, Evaluation } from '../../evaluation';
import type { ComparisonAspect } from '../../comparisonSections';
import type { GoalScores } from '../../generateAdvice';

/** Gives a product its id in the catalogue: in a routine, `id` is that of the routine's own record. */
const asProduct = (product: EvaluatedProduct) => ({ ...product, id: product.product_id ?? product.id });

/** Where the cards of an evaluation lead. */
export function useEvaluationRoutes(products: readonly EvaluatedProduct[], from_routine: boolean) {
  const navigation = useNavigation();
  const leave = (event: string) => simpleClick(`${event}_fromListEvaluation`);
  return {
    navToRoutineGoals(data: GoalScores, goals: GoalLists) {
      leave('routineGoals');
      navigation.navigate('ProductListsStack', { screen: 'RoutineGoalsScreen', params: { data, ...goals } });
    },
    navToProductSearch: (filters: SearchFiltersInput) =>
      navigation.navigate('HomeStack', { screen: 'Searchbar', params: { addPopularBrands: true, filters } }),
    navToTimeline(data: readonly EffectEntry[]) {
      leave('timeline');
      navigation.navigate('ProductListsStack', { screen: 'RoutineTimelineScreen', params: { data } });
    },
    navToCompare(type: ComparisonAspect) {
      leave('compare');
      navigation.navigate('ExploreStack', {
        screen: 'Compare',
        params: { products: products.map(asProduct), filters: { type } },
      });
    },
    navToCompatibility(entries: readonly CompatibilityEntry[]) {
      leave('compatibility');
      navigation.navigate('ProductListsStack', {
        screen: 'CompatibilityMatchRoutine',
        params: { products: entries, from_routine },
      });
    },
    navToSkinConcerns() {
      leave('skinConcerns');
      navigation.navigate('ProfileStack', { screen: 'SkinConcernsScreen' });
    },
    navToLifestyle() {
      leave('lifestyle');
      navigation.navigate('ProfileStack', { screen: 'LifestyleChoicesScreen' });
    },
    navToBlacklisted() {
      leave('blacklisted');
      navigation.navigate('ProfileStack', { screen: 'IngredientSelection', params: { eKey: 'blacklisted' } });
    },
  };
}

export interface EvaluationCardProps {
  evaluation: Evaluation;
  /** Whether the products are a routine with a schedule. */
  from_routine: boolean;
  routes: ReturnType<typeof useEvaluationRoutes>;
}
