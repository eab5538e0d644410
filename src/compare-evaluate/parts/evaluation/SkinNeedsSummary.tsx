import { useTranslate } from '@/language/useTranslate';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { CardPartEmpty } from './CardPartEmpty';
import { NegativeTextList } from './NegativeTextList';
import { SummaryCard } from './SummaryCard';
import type { EvaluationCardProps } from './useEvaluationRoutes';

/** Which of the user's skin concerns some product addresses. */
export function SkinNeedsSummary({ evaluation, routes }: EvaluationCardProps) {
  const t = useTranslate();
  const { matched_concerns = [], negative_for_sensitive } = evaluation;
  const concerns = matched_concerns.flatMap((concern) => Object.entries(concern));
  const missing = concerns.filter(([, products]) => products === 0).map(([concern]) => t(concern));
  const { navToCompare, navToSkinConcerns } = routes;
  if (concerns.length === 0) {
    return (
      <SummaryCard tKey="skinNeedsSummary" detailsFn={navToSkinConcerns}>
        <CardPartEmpty text={t('listEval.skinNeeds.noConcerns')} btnText={t('listEval.addNow')} />
      </SummaryCard>
    );
  }
  return (
    <SummaryCard tKey="skinNeedsSummary" detailsFn={() => navToCompare('skinConcerns')}>
      <ConcernCoverage satisfied={concerns.length - missing.length} total={concerns.length} />
      {missing.length > 0 && (
        <View gap="xs">
          <Text center>{t('listEval.skinNeeds.missingMatch')}:</Text>
          <NegativeTextList names={missing} />
        </View>
      )}
      {negative_for_sensitive && (
        <SemanticBox type="error" mx={0} message={t('listEval.overall.sensitive')} />
      )}
    </SummaryCard>
  );
}

function ConcernCoverage({ satisfied, total }: { satisfied: number; total: number }) {
  const t = useTranslate();
  return (
    <View gap="md">
      <Text type="text40M" center>
        {satisfied}/{total}
      </Text>
      <View row hidden aria-hidden br="br100" style={{ height: 20, gap: 2 }}>
        {Array.from({ length: total }, (_, index) => (
          <View
            key={index}
            flex
            bg={index < satisfied ? '$backgroundSuccessHeavy' : '$backgroundDangerHeavy'}
          />
        ))}
      </View>
      <Text center>{t('listEval.skinNeeds.caption')}</Text>
    </View>
  );
}
