import type { ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Thumbnail } from '@/design-system/pictures/Thumbnail';
import { tones, type ToneName } from '@/design-system/colors/tones';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import type { IconName } from '@/design-system/kit/useIconPath';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';
import { WarningMark } from '@/product-cards/WarningMark';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';

interface BuilderProductCardProps {
  product: Partial<CatalogueProduct>;
  isNotScheduled?: boolean;
  orderNumber?: number;
  /** Hides the number, which the partner that takes turns with this product shows for both. */
  hasRotation?: boolean;
  /** Shares its row with another product: the texts take all of its width. */
  isHalf?: boolean;
  warning?: ReactNode;
  onPress?: () => void;
}

/** A product of a routine, with its number or a note that it has no schedule yet. */
export function BuilderProductCard({
  product,
  isNotScheduled,
  orderNumber,
  hasRotation,
  isHalf,
  warning,
  onPress,
}: BuilderProductCardProps) {
  const { name, brand } = product;
  const badge = isNotScheduled ? (
    <UnscheduledBadge />
  ) : (
    !hasRotation && !!orderNumber && <StepOrderBadge orderNumber={orderNumber} />
  );
  const picture = <Thumbnail source={product.image_thumbnail_link} width={36} />;
  const texts = (
    <View flex={!isHalf}>
      <Text type="text80R" numberOfLines={isHalf ? 2 : 1}>
        {!!brand && <Text type="text80M">{brand}</Text>}
        {brand && name && ' • '}
        {name}
      </Text>
      <WarningMark isInUse product={product} />
      {!isHalf && warning}
    </View>
  );
  const Box = onPress ? TouchableOpacity : View;
  return isHalf ? (
    <Box flex gap="md" padding="lg" onPress={onPress}>
      <View row centerV spread>
        {picture}
        <View right gap="xs">
          {badge}
          {warning}
        </View>
      </View>
      {texts}
    </Box>
  ) : (
    <Box row centerV gap="lg" padding="lg" onPress={onPress}>
      {picture}
      {texts}
      {badge}
    </Box>
  );
}

function StepOrderBadge({ orderNumber }: { orderNumber: number }) {
  const t = useTranslate();
  return <StateBadge tone="neutral" label={t('routines.stepOrder', { n: orderNumber })} />;
}

export function UnscheduledBadge() {
  const t = useTranslate();
  return <StateBadge tone="danger" icon="time" label={t('builder.missing')} />;
}

function StateBadge({ label, icon, tone }: { label: string; icon?: IconName; tone: ToneName }) {
  const { ground, text, icon: ink } = tones[tone];
  const { w } = useScreenMetrics();
  return (
    <View row center gap="xs" br="br100" bg={ground} paddingH="md" style={{ minHeight: 24, maxWidth: w(20) }}>
      {icon && <Icon name={icon} size={13} color={ink} />}
      <Text type="text90M" color={text} on={ground} scale shrink>
        {label}
      </Text>
    </View>
  );
}
