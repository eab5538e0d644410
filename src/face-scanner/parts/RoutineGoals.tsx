import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { ListRow } from '@/design-system/cards/ListRow';
import { ResultSection } from '@/design-system/page/ResultSection';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { type GoalKey, skinGoals } from '@/product-knowledge/skin/skinGoals';

import type { ShownProfile } from '../shownProfile';

type RoutineGoalsProps = Pick<ShownProfile, 'primaryGoalKeys' | 'supportingGoalKeys'>;

/** What a routine should do for this skin, the most important first. */
export function RoutineGoals({ primaryGoalKeys, supportingGoalKeys }: RoutineGoalsProps) {
  if (primaryGoalKeys.length + supportingGoalKeys.length === 0) return null;
  return (
    <ResultSection
      emoji="🎯"
      title="routineGoals.routine_goals"
      subtitle="routineGoals.routine_goals_explanation_short"
    >
      <GoalList
        title="routineGoals.must_have_goals"
        explanation="routineGoals.must_have_goals_explanation_short"
        goals={primaryGoalKeys}
      />
      <GoalList
        title="routineGoals.nice_to_have_goals"
        explanation="routineGoals.supporting_goals_explanation_short"
        goals={supportingGoalKeys}
      />
    </ResultSection>
  );
}

interface GoalListProps {
  title: string;
  explanation: string;
  goals: readonly GoalKey[];
}

const atFirst = 3;

function GoalList({ title, explanation, goals }: GoalListProps) {
  const t = useTranslate();
  const [isWhole, setWhole] = useState(false);
  if (goals.length === 0) return null;
  const hasMore = goals.length > atFirst;
  return (
    <View gap="md" marginH="pagePad">
      <SwirlSeparator height={40} />
      <View centerH gap="xs" marginB="sm">
        <Text type="text65M" center heading={3}>
          {t(title)}
        </Text>
        <Text type="text80R" color="$textNeutral" center>
          {t(explanation)}
        </Text>
      </View>
      {(isWhole ? goals : goals.slice(0, atFirst)).map((key) => (
        <ListRow
          key={key}
          emoji={skinGoals[key].emoji}
          tone="primary"
          title={t(skinGoals[key].goal)}
          subtitle={t(skinGoals[key].goal_explanation)}
        />
      ))}
      {hasMore && !isWhole && (
        // The edge of another card below the last one, as a hint that there are more goals.
        <Card
          isQuiet
          aria-hidden
          padding={0}
          marginH="lg"
          style={{ height: 14, marginTop: -10, zIndex: -1 }}
        />
      )}
      {hasMore && (
        <Button
          ghost
          selfCenter
          icon={isWhole ? 'chev_up' : 'chev_down'}
          iconRight
          label={t(isWhole ? 'showLess' : 'showMore')}
          onPress={() => setWhole(!isWhole)}
        />
      )}
    </View>
  );
}
