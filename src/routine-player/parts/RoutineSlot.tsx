import type { ViewProps } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { Badge } from '@/design-system/kit/Badge';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { WarningMark } from '@/product-cards/WarningMark';

import type { TemplateProduct } from '../routineTemplateStore';

interface RoutineSlotProps extends Pick<ViewProps, 'onLayout'> {
  /** The step's title. */
  label: string;
  product?: TemplateProduct;
  width: number;
  isSelected: boolean;
  isOptional: boolean;
  onPress: () => void;
}

const circle = { width: 50, height: 50 };

/** One step: a place to fill, or the product that fills it. */
export function RoutineSlot({ label, product, width, isSelected, isOptional, ...events }: RoutineSlotProps) {
  const t = useTranslate();
  return (
    <Card
      {...events}
      centerH
      gap="sm"
      paddingH="sm"
      isQuiet={!product && !isSelected}
      outline={isSelected ? '$outlinePrimary' : '$transparent'}
      aria-pressed={isSelected}
      style={{ width, flexGrow: 1 }}
    >
      {product ? (
        <View>
          <View hidden br="br100" bg="$overlayNeutral" style={circle}>
            <CacheImage source={product.image_thumbnail_link} contentFit="contain" style={{ flex: 1 }} />
          </View>
          <Badge
            icon="success"
            size={18}
            bg="$backgroundSuccessHeavy"
            paddingH={0}
            style={{ position: 'absolute', right: -4, bottom: -2 }}
          />
        </View>
      ) : (
        <View center br="br100" outline="$outlinePrimary" style={[circle, { borderStyle: 'dashed' }]}>
          <Icon name="plus" size={20} color="$iconPrimary" />
        </View>
      )}
      <Text type="text90M" center numberOfLines={2}>
        {t(`routineTemplate.labels.${label}`, { defaultValue: label })}
      </Text>
      {product ? (
        <>
          <Text type="text90R" center numberOfLines={1} color="$textNeutral">
            {product.name}
          </Text>
          <WarningMark center product={product} />
        </>
      ) : (
        isOptional && (
          <Text type="text90R" italic center color="$textNeutral">
            {t('routineTemplate.optional')}
          </Text>
        )
      )}
    </Card>
  );
}
