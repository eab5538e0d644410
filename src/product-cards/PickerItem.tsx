import { useTranslate } from '@/language/useTranslate';
import { Thumbnail } from '@/design-system/pictures/Thumbnail';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import type { IconName } from '@/design-system/kit/useIconPath';
import { View } from '@/design-system/kit/View';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';

import { ExplanationBox } from './ExplanationBox';
import { WarningMark } from './WarningMark';

interface PickerItemProps {
  label?: string;
  /** The text key of the description. */
  description?: string;
  assetName?: IconName;
  isSelected?: boolean;
}

/** A step of a routine in a list to choose from, with its description. */
export function PickerItem({ label = '', description, assetName, isSelected }: PickerItemProps) {
  const t = useTranslate();
  return (
    <View flex gap="xs" paddingV="md">
      <View row centerV gap="md">
        {assetName && <Icon name={assetName} size={18} color="blue40" />}
        <Text type="text80M" color={isSelected ? '$textPrimary' : undefined}>
          {label}
        </Text>
      </View>
      {description && <ExplanationBox freq_key={t(description)} />}
    </View>
  );
}

export const PickerItemProduct = ({ product }: { product: Partial<CatalogueProduct> }) => (
  <View flex row centerV gap="lg">
    <Thumbnail source={product.image_thumbnail_link} width={40} height={60} />
    <View flex>
      <Text type="text80M">{product.brand}</Text>
      <Text type="text80L" numberOfLines={2}>
        {product.name}
      </Text>
      <WarningMark product={product} />
    </View>
  </View>
);
