import { useNavigation } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';
import { useMemo, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useHeaderSettings } from '@/routing/headerOptions';
import { useUserDetails } from '@/account/userHooks';
import { Loaded } from '@/design-system/loading/Loaded';
import { LoaderScreenComponent } from '@/design-system/loading/LoaderScreenComponent';
import { Page } from '@/design-system/page/Page';
import { ScrollViewShortcuts } from '@/design-system/page/ScrollViewShortcuts';
import { StateScreenAction } from '@/design-system/loading/StateScreenAction';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { useScrollToSection } from '@/design-system/page/useScrollToSection';
import { Button } from '@/design-system/kit/Button';
import { View } from '@/design-system/kit/View';
import type { SpecialIngredient } from '@/product-knowledge/ingredients/ingredientUsage';
import { useWarningOf } from '@/product-match/useProductMatch';
import { useWalkthroughOnFocus } from '@/tours/useWalkthroughOnFocus';
import { productsToEvaluate } from '@/routine-core/productsToEvaluate';
import { useShownProducts } from '@/routine-core/queries';
import type { RoutineProduct } from '@/routine-core/store/routineProduct';
import { useToday } from '@/platform/clock/useToday';
import { useGetSavedProducts } from '@/saved-products/queries';
import { ratedProducts } from '@/saved-products/ratedProducts';
import { savedProductIndex } from '@/saved-products/savedProductIndex';
import { type Reading, together } from '@/server-access/reading';
import { specialIngredientsQuery } from '@/server-access/referenceQueries';
import { simpleClick } from '@/server-access/reporting/clicks';
import { useHasPassed } from '@/platform/clock/useHasPassed';

import { evaluate, type EvaluatedProduct } from '../evaluation';
import { useEvaluateRoutine } from '../evaluationQueries';
import type { GoalScores } from '../generateAdvice';
import { AdviceCard } from '../parts/evaluation/AdviceCard';
import { CompatibilitySummaryList } from '../parts/evaluation/CompatibilitySummaryList';
import { FulfillmentCard } from '../parts/evaluation/FulfillmentCard';
import { LifestyleChoicesSummary } from '../parts/evaluation/LifestyleChoicesSummary';
import { MatchSummary } from '../parts/evaluation/MatchSummary';
import { SkinNeedsSummary } from '../parts/evaluation/SkinNeedsSummary';
import { TimelineSummary } from '../parts/evaluation/TimelineSummary';
import { useEvaluationRoutes } from '../parts/evaluation/useEvaluationRoutes';
import { UserIngredientsSummary } from '../parts/evaluation/UserIngredientsSummary';
import { WarnedProducts } from '../parts/evaluation/WarnedProducts';
import type { CompareRoutes } from '../routes';

type Props = NativeStackScreenProps<CompareRoutes['ProductListsStack'], 'ProductListEvaluation'>;

const sections = [
  ['listEval.shortcuts.goals', FulfillmentCard],
  ['listEval.shortcuts.advice', AdviceCard],
  ['listEval.shortcuts.timeline', TimelineSummary],
  ['listEval.shortcuts.match', MatchSummary],
  ['listEval.shortcuts.compatibility', CompatibilitySummaryList],
  ['listEval.shortcuts.concerns', SkinNeedsSummary],
  ['listEval.shortcuts.lifestyle', LifestyleChoicesSummary],
  ['listEval.shortcuts.ingredients', UserIngredientsSummary],
] as const;
type Section = (typeof sections)[number][0];
const shortcuts = sections.map(([key]) => key);

const noSettings = {};

/** How many milliseconds the loader is shown at least, so that its steps can be read. */
const duration = 1500;

/** What the products of a list or routine are worth together. */
export function ProductListEvaluation({ route: { params } }: Props) {
  const navigation = useNavigation();
  const t = useTranslate();
  const { products: given, from_routine = false, fromOnboarding = false, listName = 'shelf' } = params ?? {};
  const { routine_id } = params ?? {};
  const saved = useGetSavedProducts();
  const routine = useShownProducts(routine_id);
  const found = useMemo(
    () =>
      from_routine
        ? productsToEvaluate(routine.data ?? [])
        : ratedProducts(savedProductIndex(saved.data ?? []).lists[listName] ?? []),
    [from_routine, listName, routine.data, saved.data],
  );
  const products: readonly EvaluatedProduct[] = given ?? found;

  const scores = useEvaluateRoutine(products, from_routine);
  const table = useQuery(specialIngredientsQuery());
  const answer: Reading<readonly [GoalScores, readonly SpecialIngredient[], ...unknown[]]> = given
    ? together(scores, table)
    : together(scores, table, from_routine ? routine : saved);
  // A cached evaluation is shown at once, without the loader.
  const [wasKnown] = useState(answer.data !== undefined);
  const isOver = useHasPassed(duration) || wasKnown;
  useWalkthroughOnFocus('routine_evaluator', answer.data !== undefined && isOver);

  const skip = useMemo(
    () => ({
      headerRight: () => (
        <Button
          ghost
          icon="close"
          aria-label={t('close')}
          onPress={() => {
            simpleClick('extendedOnboarding_finished');
            navigation.navigate('HomeStack');
          }}
        />
      ),
    }),
    [t, navigation],
  );
  useHeaderSettings(fromOnboarding ? skip : noSettings, navigation);

  if (answer.data && products.length === 0) {
    return (
      <Page hasSky isUnderHeader>
        <StateScreenAction
          title={t('listEval.emptyShelf')}
          buttonLabel={t('listEval.addNow')}
          onPress={() =>
            navigation.navigate('HomeStack', { screen: 'Searchbar', params: { addPopularBrands: true } })
          }
        />
      </Page>
    );
  }
  return (
    <Loaded
      size="screen"
      query={isOver ? answer : { ...answer, data: undefined }}
      skeleton={<LoaderScreenComponent loading duration={duration} mKey="listEvaluation" />}
    >
      {([goalScores, ingredients]) => (
        <EvaluationPage
          products={products}
          scores={goalScores}
          table={ingredients}
          from_routine={from_routine}
          routine={given ? undefined : routine.data}
        />
      )}
    </Loaded>
  );
}

interface EvaluationPageProps {
  products: readonly EvaluatedProduct[];
  scores: GoalScores;
  table: readonly SpecialIngredient[];
  from_routine: boolean;
  /** The whole routine, with products that aren't evaluated, since the schedule depends on all of them. */
  routine: readonly RoutineProduct[] | undefined;
}

function EvaluationPage({ products, scores, table, from_routine, routine }: EvaluationPageProps) {
  const today = useToday();
  const { skinType, skinConcerns } = useUserDetails();
  const warningOf = useWarningOf();
  const { scroller, placeOf, scrollToCard } = useScrollToSection<Section>();
  const routes = useEvaluationRoutes(products, from_routine);
  const evaluation = useMemo(
    () =>
      evaluate(products, from_routine, {
        profile: { skinType, skinConcerns },
        scores,
        table,
        routine,
        today,
        isWarned: (product) => warningOf(product) !== undefined,
      }),
    [products, from_routine, skinType, skinConcerns, scores, table, routine, today, warningOf],
  );
  return (
    <Page
      hasSky
      isUnderHeader
      ref={scroller}
      header={<ScrollViewShortcuts data={shortcuts} scrollToCard={scrollToCard} />}
    >
      <WarnedProducts products={products} />
      {sections.map(([key, Summary], index) => (
        <View key={key} ref={placeOf(key)} gap="xl">
          {index > 0 && <SwirlSeparator height={80} />}
          <Summary evaluation={evaluation} from_routine={from_routine} routes={routes} />
        </View>
      ))}
    </Page>
  );
}
