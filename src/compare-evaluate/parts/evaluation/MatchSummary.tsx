import { useTranslate } from '@/language/useTranslate';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { Text } from '@/design-system/kit/Text';

import { SquareRowText } from './SquareRowText';
import { SummaryCard } from './SummaryCard';
import type { EvaluationCardProps } from './useEvaluationRoutes';

/** How many of the products suit the user, and how many don't. */
export function MatchSummary({ evaluation, routes: { navToCompare } }: EvaluationCardProps) {
  const t = useTranslate();
  const { overall_matches, is_acne_prone, is_comedogenic } = evaluation;
  const scored = overall_matches.map(({ overallScore, personal_rating }) => ({
    score: overallScore?.score ?? 0,
    isLoved: personal_rating === 5,
  }));
  const promising = scored.filter(({ score }) => score > 60).length;
  const uncertain = scored.filter(({ score, isLoved }) => score <= 30 && !isLoved).length;
  return (
    <SummaryCard tKey="matchSummary" detailsFn={() => navToCompare('overall')}>
      <SquareRowText
        top={t('listEval.overall.top')}
        squares={[
          { count: promising, text: 'listEval.overall.promising' },
          { count: uncertain, text: 'listEval.overall.uncertain' },
        ]}
        bottom={t('listEval.overall.bottom')}
      />
      {promising + uncertain === 0 && (
        <Text center color="$textDanger">
          {t('listEval.overall.neither')}
        </Text>
      )}
      {is_acne_prone && is_comedogenic.length > 0 && (
        <SemanticBox type="error" mx={0} message={t('listEval.overall.comedogenic')} />
      )}
    </SummaryCard>
  );
}
