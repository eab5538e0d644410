import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Button } from '@/design-system/kit/Button';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { type Candidate, isForStep, isSameProduct, type TemplateProduct } from '../routineTemplateStore';
import { AddProductModalWrapper } from './AddProductModalWrapper';
import { ProductCards, type ProductCardsProps } from './ProductCards';

export interface TemplateRowUserProductProps extends Omit<ProductCardsProps, 'products'> {
  /** Fills the step, also when it has a product already. */
  addProduct: (product: TemplateProduct) => void;
}

/** Products that the user found for the step, and whether they suit it. One that is taken out stays on offer. */
export function TemplateRowUserProduct({ addProduct, ...cards }: TemplateRowUserProductProps) {
  const t = useTranslate();
  const { step, picked } = cards;
  const modal = useDisclose();
  const [found, setFound] = useState<readonly TemplateProduct[]>([]);
  const isKnown = (product: TemplateProduct) =>
    found.some((known) => isSameProduct(known, product) && isForStep(known, product.step));
  const unseen = picked.filter((product) => (product.customGroup || product.fromScroll) && !isKnown(product));
  if (unseen.length > 0) setFound([...found, ...unseen]);
  const options = found.filter((product) => isForStep(product, step.name));

  const add = (product: Candidate) => addProduct(step.filledWith({ ...product, customGroup: true }));
  return (
    <View gap="md" marginH="pagePad">
      <Card centerH gap="md">
        <View centerH gap="xs">
          <Text type="text65M" center heading={3}>
            {t('routineTemplate.yourOptions')}
          </Text>
          <Text type="text80R" center color="$textNeutral">
            {t('routineTemplate.yourOptionsSubtitle')}
          </Text>
        </View>
        <Button
          size="small"
          bg="$violet"
          shadow="sh10"
          icon="plus"
          label={t('addProduct')}
          onPress={modal.onOpen}
        />
      </Card>
      {options.length > 0 && <ProductCards {...cards} products={options} />}
      <AddProductModalWrapper isOpen={modal.isOpen} onClose={modal.onClose} onAddProduct={add} />
    </View>
  );
}
