import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Platform } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { useKitMode } from '@/design-system/colors/colorMode';
import { fillIn } from '@/design-system/colors/readable';
import { HeadingSubheading } from '@/design-system/page/HeadingSubheading';
import { Page } from '@/design-system/page/Page';
import { TextBold } from '@/design-system/texts/TextBold';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import type { EffectEntry } from '@/product-knowledge/ingredients/expectedEffects';
import { type GoalKey, skinGoals } from '@/product-knowledge/skin/skinGoals';

import type { CompareRoutes } from '../routes';

type Props = NativeStackScreenProps<CompareRoutes['ProductListsStack'], 'RoutineTimelineScreen'>;

/** What the routine will do, by the week in which it shows. */
export function RoutineTimelineScreen({ route: { params } }: Props) {
  const t = useTranslate();
  const mode = useKitMode();
  const effects = params?.data ?? [];
  const weeks = [...new Set(effects.map((entry) => entry.weeks))].sort((one, other) => one - other);
  return (
    <Page isUnderHeader={Platform.OS === 'ios'}>
      <HeadingSubheading
        isPageTitle
        mx="pagePad"
        tKey="listEval.timeline"
        heading="title"
        subheading="subtitle"
      />
      {weeks.map((week) => (
        <View key={week} gap="md" marginH="pagePad">
          <View
            br="br40"
            padding="md"
            style={{ backgroundColor: fillIn(mode, '$backgroundPrimaryHeavy', '$textDefaultLight') }}
          >
            <Text type="text60M" center color="$textDefaultLight" heading={2}>
              {week === 0 ? t('listEval.timeline.right_away') : t('listEval.timeline.week', { week })}
            </Text>
          </View>
          {effects
            .filter((entry) => entry.weeks === week)
            .map((entry) => (
              <TimelineEffectCard key={entry.effect} entry={entry} />
            ))}
        </View>
      ))}
    </Page>
  );
}

function TimelineEffectCard({ entry: { effect, ingredients } }: { entry: EffectEntry }) {
  const t = useTranslate();
  const goal = skinGoals[effect as GoalKey];
  if (!goal) return null;
  const named = ingredients.map((name) => `**${name}**`).join(', ');
  return (
    <Card gap="lg">
      <Text type="text60M" color="$textPrimary" heading={3}>
        {goal.emoji} {t(goal.goal_short)}
      </Text>
      <View gap="xs">
        <Text type="text80M">{t('listEval.timeline.what_to_expect')}</Text>
        <Text color="$textNeutralHeavy">{t(goal.expectation)}</Text>
      </View>
      <View gap="xs">
        <Text type="text80M">{t('listEval.timeline.how')}</Text>
        <TextBold text={t(goal.how, { ingredients: named })} />
      </View>
    </Card>
  );
}
