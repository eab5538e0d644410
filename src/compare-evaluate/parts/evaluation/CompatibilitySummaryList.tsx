import { useTranslate } from '@/language/useTranslate';
import { Text } from '@/design-system/kit/Text';

import { getProductCompatibilityCountSimple } from '../../productCompatibility';
import { SquareRowText } from './SquareRowText';
import { SummaryCard } from './SummaryCard';
import type { EvaluationCardProps } from './useEvaluationRoutes';

/** How many ingredients of the products go together, and how many clash. */
export function CompatibilitySummaryList({ evaluation, from_routine, routes }: EvaluationCardProps) {
  const t = useTranslate();
  const { compatibility } = evaluation;
  const { totalPositive, totalNegative } = getProductCompatibilityCountSimple(compatibility);
  const openTable = () => routes.navToCompatibility(compatibility);
  if (totalPositive + totalNegative === 0) {
    return (
      <SummaryCard tKey="compatibility" detailsFn={openTable}>
        <Text center>{t('listEval.compatibilityMatch.no_interactions')}</Text>
      </SummaryCard>
    );
  }
  const schedules = from_routine ? `\n${t('listEval.compatibilityMatch.from_routine')}` : '';
  return (
    <SummaryCard tKey="compatibility" detailsFn={openTable}>
      <SquareRowText
        top={t('listEval.compatibilityMatch.detected')}
        squares={[
          { count: totalPositive, text: 'listEval.compatibilityMatch.positive' },
          { count: totalNegative, text: 'listEval.compatibilityMatch.negative' },
        ]}
        bottom={t('listEval.compatibilityMatch.interactions') + schedules}
      />
    </SummaryCard>
  );
}
