import { memo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Thumbnail } from '@/design-system/pictures/Thumbnail';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { ExpiryWarning } from '@/product-cards/ExpiryWarning';
import type { DayProductEntry } from '@/routine-core/store/routineProduct';
import { RoutineWarning } from '@/routine-core/RoutineWarning';

import { formatTime, groupBySteps } from '../checklist';

interface ProductRowProps {
  product: DayProductEntry;
  onToggle: (product: DayProductEntry) => void;
}

const ProductRow = memo(function ProductRow({ product, onToggle }: ProductRowProps) {
  const { used = false, brand, name, image, duration = 0, wait_time = 0 } = product;
  const ink = used ? '$textNeutral' : '$textDefault';
  return (
    <TouchableOpacity
      row
      centerV
      gap="lg"
      padding="lg"
      bg={used ? '$backgroundElevatedLight' : undefined}
      role="checkbox"
      aria-checked={used}
      onPress={() => onToggle(product)}
    >
      <View hidden style={{ borderRadius: 4 }}>
        <Thumbnail source={image} width={36} />
        {used && (
          <View fill center aria-hidden style={{ backgroundColor: 'rgba(0,0,0,0.5)' }}>
            <Text color="white">✓</Text>
          </View>
        )}
      </View>
      <View flex>
        <Text
          type="text80R"
          numberOfLines={1}
          color={ink}
          style={used && { textDecorationLine: 'line-through' }}
        >
          <Text type="text80M" color={ink}>
            {brand}
          </Text>
          {' • '}
          {name}
        </Text>
        <RoutineWarning id={product.id} />
        <ExpiryWarning {...product} />
      </View>
      <Text type="text80M" color={used ? '$textNeutral' : '$textPrimary'}>
        {formatTime(duration + wait_time)}
      </Text>
    </TouchableOpacity>
  );
});

interface ProductListRoutineProps {
  products: readonly DayProductEntry[];
  onProductToggle: (product: DayProductEntry) => void;
}

/** One half of a day to tick off, step by step. */
export function ProductListRoutine({ products, onProductToggle }: ProductListRoutineProps) {
  const t = useTranslate();
  return groupBySteps(products).map(({ step, products: members }) => (
    <View key={step} gap="sm">
      <Text type="text80M" color="$textNeutralHeavy" marginL="xs" heading={3}>
        {t(`builder.steps.${step ?? 'nan'}`)}
      </Text>
      <Card padding={0} br="br30" hidden>
        {members.map((product, index) => (
          <View key={product.id} style={index > 0 && { borderTopWidth: 1, borderColor: hairline }}>
            <ProductRow product={product} onToggle={onProductToggle} />
          </View>
        ))}
      </Card>
    </View>
  ));
}

const hairline = 'rgba(128,140,150,0.16)';
