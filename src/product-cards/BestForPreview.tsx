import { memo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { bestConcerns, type ConcernScores } from './bestConcerns';
import { ConcernScore } from './ConcernScore';

interface BestForPreviewProps {
  mainConcernScores?: ConcernScores | null;
  outline?: boolean;
  pie?: boolean;
}

/** The concerns that a product is best against; shows nothing when there are none. */
export const BestForPreview = memo(function BestForPreview({
  mainConcernScores,
  outline = false,
  pie = false,
}: BestForPreviewProps) {
  const t = useTranslate();
  const best = bestConcerns(mainConcernScores);
  if (!best.length) return null;
  return (
    <View gap="md">
      <Text center type="text60M" color="$textPrimary" heading={3}>
        {t('barcodeScreen.bestAgainst')}
      </Text>
      <View row wrap center gap="sm">
        {best.map(([concern, score]) => (
          <ConcernScore key={concern} concern={concern} score={score} outline={outline} pie={pie} />
        ))}
      </View>
    </View>
  );
});
