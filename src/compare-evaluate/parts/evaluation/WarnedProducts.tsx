import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useTranslate } from '@/language/useTranslate';
import { WarningMark } from '@/product-cards/WarningMark';
import { isSerious } from '@/product-knowledge/productWarning';
import { useCardWarningOf } from '@/product-match/useProductMatch';

import type { EvaluatedProduct } from '../../evaluation';
import { words } from '../../words';

/** The products that the user is warned of, shown above everything good about the others. */
export function WarnedProducts({ products }: { products: readonly EvaluatedProduct[] }) {
  const t = useTranslate();
  const cardWarningOf = useCardWarningOf();
  const warned = products.filter((product) => isSerious(cardWarningOf(product)));
  if (warned.length === 0) return null;
  return (
    <SemanticBox type="error" mx={12} message={t(words.warned, { count: warned.length })}>
      {warned.map((product) => (
        <View key={product.id}>
          <Text type="text80R" on="$red">
            {product.brand} {product.name}
          </Text>
          <WarningMark on="$red" product={product} />
        </View>
      ))}
    </SemanticBox>
  );
}
