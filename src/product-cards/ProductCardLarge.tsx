import { useTranslate } from '@/language/useTranslate';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';

import { WarningMark } from './WarningMark';

interface ProductCardLargeProps {
  onPress?: () => void;
  image?: string | null;
  brand?: string | null;
  name?: string | null;
  /** The text key of the category. */
  main_group?: string | null;
  /** The product, for the warning on its card; null where a summary below the card has the warning. */
  product: Partial<CatalogueProduct> | null | undefined;
  cache?: boolean;
}

export function ProductCardLarge({
  onPress,
  image,
  brand,
  name,
  main_group,
  product,
  cache = true,
}: ProductCardLargeProps) {
  const t = useTranslate();
  const size = useScreenMetrics().w(30);
  return (
    <TouchableOpacity
      row
      centerV
      activeOpacity={0.65}
      disabled={!onPress}
      role={onPress ? 'button' : 'none'}
      onPress={onPress}
    >
      <CacheImage
        source={image}
        contentFit="contain"
        cachePolicy={cache ? 'disk' : 'memory'}
        recyclingKey={`${brand ?? ''}${name ?? ''}`}
        style={{ width: size, height: size, borderRadius: 6 }}
      />
      <View flex gap="xs" padding="lg">
        <Text type="text70L" color="$label" numberOfLines={1}>
          {brand}
        </Text>
        <Text type="text70M" color="$body" numberOfLines={2} lineHeight={18}>
          {name}
        </Text>
        {!!main_group && (
          <Text type="text80M" italic color="$textPrimary">
            {t(main_group, { count: 1 })}
          </Text>
        )}
        <WarningMark product={product} />
      </View>
    </TouchableOpacity>
  );
}
