import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Platform } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { HeadingSubheading } from '@/design-system/page/HeadingSubheading';
import { Page } from '@/design-system/page/Page';
import { SimpleModal } from '@/design-system/dialogs/SimpleModal';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { type GoalKey, skinGoals } from '@/product-knowledge/skin/skinGoals';

import { DisplayRadar } from '../parts/evaluation/DisplayRadar';
import { GoalExplanationList } from '../parts/evaluation/GoalExplanationList';
import { GoalTile } from '../parts/evaluation/GoalTile';
import type { CompareRoutes } from '../routes';

type Props = NativeStackScreenProps<CompareRoutes['ProductListsStack'], 'RoutineGoalsScreen'>;

/** How well the products serve each of the user's goals, and why. */
export function RoutineGoalsScreen({ route: { params } }: Props) {
  const t = useTranslate();
  const { data: scores = [], must_have_goals_results = [], nice_to_have_goals_results = [] } = params ?? {};
  const goals = [...must_have_goals_results, ...nice_to_have_goals_results];
  const scoreOf = new Map(scores);
  const starsOf = (goal: GoalKey) => scoreOf.get(goal)?.stars ?? 0;
  const [open, setOpen] = useState<GoalKey>();
  const names = goals.map((goal) => t(skinGoals[goal].goal_short));
  return (
    <Page isUnderHeader={Platform.OS === 'ios'}>
      <HeadingSubheading
        isPageTitle
        mx="pagePad"
        tKey="listEval.routineGoals"
        heading="title"
        subheading="routine_goals_explanation"
      />
      {scores.length > 2 && new Set(names).size > 2 && (
        <DisplayRadar
          radarData={Object.fromEntries(goals.map((goal, index) => [names[index]!, starsOf(goal)]))}
        />
      )}
      {goals.length === 0 && (
        <Text center color="$textNeutral">
          {t('noGoals')}
        </Text>
      )}
      <View row wrap gap="md" marginH="pagePad">
        {goals.map((goal) => (
          <GoalTile
            key={goal}
            goal={goal}
            level={starsOf(goal)}
            isPrimary={must_have_goals_results.includes(goal)}
            onPress={() => setOpen(goal)}
          />
        ))}
      </View>
      <SimpleModal
        label={open && t(skinGoals[open].goal_short)}
        isOpen={open !== undefined}
        onClose={() => setOpen(undefined)}
      >
        {open && <GoalExplanationList goal={open} score={scoreOf.get(open)} />}
      </SimpleModal>
    </Page>
  );
}
