import { useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useGetUserRoutineGoals } from '@/account/userHooks';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import {
  processExpectationTimeEffectsData,
  transformExpectedTimeDataForChart,
} from '@/product-knowledge/ingredients/expectedEffects';

import { words } from '../../words';
import { SummaryCard } from './SummaryCard';
import { TimeLineChart } from './TimeLineChart';
import type { EvaluationCardProps } from './useEvaluationRoutes';

/** When the user will see what the routine does. */
export function TimelineSummary({ evaluation, from_routine, routes }: EvaluationCardProps) {
  const t = useTranslate();
  const effects = useMemo(
    () => (from_routine ? processExpectationTimeEffectsData(evaluation.expectation_time) : []),
    [evaluation, from_routine],
  );
  const { must_have_goals_results: mustHave, nice_to_have_goals_results: niceToHave } =
    useGetUserRoutineGoals();
  if (effects.length === 0) {
    const hasGoals = mustHave.length + niceToHave.length > 0;
    // There may be active ingredients without an effect to show: only effects for the user's goals count.
    const hasActives = evaluation.active_ingredients.length > 0;
    const reason: string = !from_routine
      ? 'listEval.timeline.no_schedule'
      : !hasGoals
        ? 'noRoutineGoals'
        : hasActives
          ? words.otherEffects
          : 'listEval.timeline.no_actives';
    return (
      <SummaryCard tKey="expectationTime">
        <Text center>{t(reason)}</Text>
      </SummaryCard>
    );
  }
  const chart = transformExpectedTimeDataForChart(effects, t);
  return (
    <SummaryCard tKey="expectationTime" detailsFn={() => routes.navToTimeline(effects)}>
      <View centerH gap="xs" br="br40" padding="lg" bg="$green">
        <Text center on="$green">
          {t('listEval.timeline.top_title')}
        </Text>
        <Text type="text40M" color="$textSuccess" on="$green" center>
          {t('listEval.timeline.weeks', { count: effects.at(-1)!.weeks })}
        </Text>
      </View>
      {chart.data.length > 2 && (
        <View gap="md">
          <Text type="text70M" center>
            {t('listEval.timeline.bottom_title')}
          </Text>
          <TimeLineChart {...chart} xLabel={t('listEval.timeline.waitTime')} />
        </View>
      )}
    </SummaryCard>
  );
}
