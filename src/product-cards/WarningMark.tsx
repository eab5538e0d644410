import { useTranslate } from '@/language/useTranslate';
import { Text, type TextProps } from '@/design-system/kit/Text';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { useWarningOf } from '@/product-match/useProductMatch';

import { words } from './words';

export interface WarningMarkProps extends Pick<TextProps, 'center' | 'on'> {
  product?: Partial<CatalogueProduct> | null;
}

/** Says in red why a product isn't for the signed-in user; nothing for most. */
export function WarningMark({ product, ...look }: WarningMarkProps) {
  const t = useTranslate();
  const warning = useWarningOf()(product);
  if (!warning) return null;
  return (
    <Text type="text90M" color="$textDanger" {...look}>
      {t(words.warnings[warning])}
    </Text>
  );
}
