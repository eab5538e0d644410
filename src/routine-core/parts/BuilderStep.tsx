import { memo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { ScreenSeparator } from '@/design-system/page/ScreenSeparator';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { ExpiryWarning } from '@/product-cards/ExpiryWarning';

import { isProductNotScheduled, lacksHalfOfDay } from '../schedule/isProductNotScheduled';
import { unlinked, type BuilderSection } from '../builderSections';
import type { RoutineProduct } from '../store/routineProduct';
import { BuilderProductCard } from './BuilderProductCard';

interface BuilderStepProps extends BuilderSection {
  onPressProduct: (id: number) => void;
}

/** The products of one step, each of which opens its schedule. */
export const BuilderStep = memo(function BuilderStep({ title, data, onPressProduct }: BuilderStepProps) {
  const t = useTranslate();
  const isUnlinked = title === unlinked;
  const step = isUnlinked ? `⚠️ UNLINKED ${t('builder.rotation_product')}` : t(`builder.steps.${title}`);
  return (
    <View gap="sm" paddingB="xs">
      <Text type="text80M" color="$textNeutralHeavy" marginL="xs" capitalize heading={2}>
        {t('builder.steps.step', { step, count: data.length })}
      </Text>
      <Card padding={0} br="br30" hidden isQuiet={isUnlinked}>
        {data.map((product, index) => (
          <View key={product.id}>
            {index > 0 && <ScreenSeparator space="0" bg="$outlineDefault" />}
            <BuilderRow product={product} onPressProduct={onPressProduct} />
          </View>
        ))}
      </Card>
    </View>
  );
});

interface BuilderRowProps extends Pick<BuilderStepProps, 'onPressProduct'> {
  product: RoutineProduct;
}

function BuilderRow({ product, onPressProduct }: BuilderRowProps) {
  const { rotation_product: partner, orderNumber } = product;
  const card = (one: RoutineProduct) => ({
    product: one,
    isNotScheduled: isProductNotScheduled(one.schedule) || lacksHalfOfDay(one.schedule),
    orderNumber,
    warning: <ExpiryWarning {...one} />,
    onPress: () => onPressProduct(one.id),
  });
  if (!partner) return <BuilderProductCard {...card(product)} />;
  return (
    <View row>
      <BuilderProductCard {...card(product)} isHalf hasRotation />
      <RotationSeam />
      <BuilderProductCard {...card(partner)} isHalf />
    </View>
  );
}

/** The sign between two products that take turns. */
function RotationSeam() {
  const t = useTranslate();
  const line = <View flex bg="$outlineDefault" style={{ width: 1 }} />;
  return (
    <View centerH gap="xs" style={{ width: 16 }}>
      {line}
      <Icon name="rotation" size={16} color="$iconGeneral" aria-label={t('builder.rotation')} />
      {line}
    </View>
  );
}
