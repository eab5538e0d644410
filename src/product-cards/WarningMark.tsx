import { useCare } from '@/account/userHooks';
import { useTranslate } from '@/language/useTranslate';
import { Text, type TextProps } from '@/design-system/kit/Text';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { cardWarning } from '@/product-knowledge/productWarning';

import { words } from './words';

export interface WarningMarkProps extends Pick<TextProps, 'center' | 'on'> {
  product?: Partial<CatalogueProduct> | null;
}

/**
 * Says why a product isn't for the signed-in user, or that it holds what they avoid; nothing for most. What merely breaks
 * with a choice, such as "eco-friendly", harms nobody: red is kept for the rest.
 */
export function WarningMark({ product, ...look }: WarningMarkProps) {
  const t = useTranslate();
  const care = useCare();
  const warning = cardWarning(product, care);
  if (!warning) return null;
  return (
    <Text type="text90M" color={warning === 'notAsChosen' ? '$textNeutral' : '$textDanger'} {...look}>
      {t(words.warnings[warning])}
    </Text>
  );
}
