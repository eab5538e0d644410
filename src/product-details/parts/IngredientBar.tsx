import { useTranslate } from '@/app-shell/language/useTranslate';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { BoxSkeleton } from '@/design-system/skeletons/blocks';
import type { Qualities } from '@/product-knowledge/summarizeQualities';

const segments = [
  ['positive_percent', '$backgroundSuccessHeavy'],
  ['negative_percent', '$backgroundDangerHeavy'],
  ['questionable_percent', '$backgroundWarningHeavy'],
  ['neutral_percent', '$backgroundNeutralMedium'],
] as const;

/** As high as the bar itself, whose place it holds. */
export const IngredientBarSkeleton = () => (
  <View marginV="sm">
    <BoxSkeleton width="100%" height={82} borderRadius={20} />
  </View>
);

/** How the product's ingredients divide into good, bad, questionable and neutral ones. */
export function IngredientBar({ qualities }: { qualities: Qualities }) {
  const t = useTranslate();
  return (
    <View rounded bg="$overlayImage" marginV="sm" padding="lg" paddingB="xl" gap="sm">
      <View row spread centerV>
        <Text type="text80M">{t('slide3.ingQuality')}</Text>
        <Icon name="chev_right" size={16} />
      </View>
      <View row center hidden br="br100">
        {segments.map(([share, bg]) =>
          qualities[share] ? (
            <View key={share} bg={bg} style={{ width: `${qualities[share]}%`, height: 20 }} />
          ) : null,
        )}
      </View>
    </View>
  );
}
