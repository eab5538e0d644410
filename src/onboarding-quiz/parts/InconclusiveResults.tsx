import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import type { QuizDimension } from '../quizTable';

interface InconclusiveResultsProps {
  dimension: QuizDimension;
  goBack: () => void;
  goNext: () => void;
}

/** Replaces the result of a dimension when its answers didn't decide it, or some are missing. */
export function InconclusiveResults({ dimension, goBack, goNext }: InconclusiveResultsProps) {
  const t = useTranslate();
  return (
    <View flex center gap="xl">
      <Card padding={0} hidden style={{ width: '100%' }}>
        <View center padding="lg" bg="$backgroundDangerHeavy" carries="white">
          <Text type="text65M" color="white">
            {t('onboardingResults.oops')}
          </Text>
        </View>
        <View gap="md" paddingH="lg" paddingV="xl">
          <Text type="text50M" color="$textDanger" on="$backgroundDefaultLight" center heading={2}>
            {t('onboardingResults.inconclusiveTitle', { dimension: t(`dimension_${dimension}`) })}
          </Text>
          <Text type="text70R" color="$textNeutral" center>
            {t('onboardingResults.inconclusiveSub')}
          </Text>
        </View>
      </Card>
      <View gap="md" style={{ width: '100%' }}>
        <Button size="large" label={t('goBack')} onPress={goBack} />
        <Button ghost label={t('next')} onPress={goNext} />
      </View>
    </View>
  );
}
