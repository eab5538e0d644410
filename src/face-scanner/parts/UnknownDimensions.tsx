import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';

import { words } from '../words';

/** In place of the `DimensionBox` of somebody who never took the quiz. */
export function UnknownDimensions({ takeQuiz }: { takeQuiz: () => void }) {
  const t = useTranslate();
  return (
    <Card centerH gap="lg" padding="xl" marginH="pagePad">
      <Text type="text60M" color="$textPrimary" center heading={2}>
        {t('faceScanner.results.your_skin')}
      </Text>
      <Text type="text70R" center>
        {t(words.notInPhotos)}
      </Text>
      <Button outline label={t('quiz.takeQuiz')} onPress={takeQuiz} />
    </Card>
  );
}
