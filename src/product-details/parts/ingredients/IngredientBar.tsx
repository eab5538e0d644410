import { useTranslate } from '@/language/useTranslate';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { BoxSkeleton } from '@/design-system/skeletons/blocks';
import type { Qualities } from '@/product-knowledge/ingredients/summarizeQualities';

import { QualityBar } from './QualityBar';

/** The skeleton of the ingredient bar, with the same height. */
export const IngredientBarSkeleton = () => (
  <View marginV="sm">
    <BoxSkeleton width="100%" height={82} borderRadius={20} />
  </View>
);

/** A bar that sums up the quality of the ingredients and opens their list. */
export function IngredientBar({ qualities }: { qualities: Qualities }) {
  const t = useTranslate();
  return (
    <View br="br40" bg="$backgroundDefaultLight" marginV="sm" padding="lg" paddingB="xl" gap="sm">
      <View row spread centerV>
        <Text type="text80M">{t('slide3.ingQuality')}</Text>
        <Icon name="chev_right" size={16} />
      </View>
      <QualityBar qualities={qualities} />
    </View>
  );
}
