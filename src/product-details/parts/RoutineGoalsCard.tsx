import { useQuery } from '@tanstack/react-query';

import { useTranslate } from '@/language/useTranslate';
import { Loaded } from '@/design-system/loading/Loaded';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { View } from '@/design-system/kit/View';
import { BoxSkeleton } from '@/design-system/skeletons/blocks';
import { specialIngredientsQuery } from '@/server-access/referenceQueries';

import { useGetRoutineGoals, useSetOpenIngredientDialog } from '../selectors';
import { MatchPair } from './MatchPair';
import { Wrapper } from './Wrapper';

/** Which of the user's routine goals the product supports. */
export function RoutineGoalsCard() {
  return (
    <Wrapper tKey="goals" addOverlay extraStyle={{ padding: 12 }}>
      {/* The product's goals are only known once the effects of ingredients have loaded. */}
      <Loaded
        query={useQuery(specialIngredientsQuery())}
        skeleton={<BoxSkeleton width="100%" height={36} borderRadius={18} />}
      >
        {() => <SupportedGoals />}
      </Loaded>
    </Wrapper>
  );
}

function SupportedGoals() {
  const t = useTranslate();
  const satisfaction = useGetRoutineGoals();
  const explain = useSetOpenIngredientDialog();
  const goals = [
    ...(satisfaction?.must_have_goals_satisfaction ?? []),
    ...(satisfaction?.nice_to_have_goals_satisfaction ?? []),
  ];
  if (goals.length === 0) return <SemanticBox type="error" mx={0} message={t('results.noGoals')} />;
  return (
    <View row wrap gap="md">
      {goals.map((goal) => (
        <MatchPair
          key={goal}
          match="positive"
          text={t(`routineGoals.${goal}.goal_short`)}
          pressKey={goal}
          onPress={(key) => explain('routineGoals', key)}
        />
      ))}
    </View>
  );
}
