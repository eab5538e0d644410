import { useCare } from '@/account/userHooks';
import { useTranslate } from '@/language/useTranslate';
import { Text, type TextProps } from '@/design-system/kit/Text';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { type CardWarning, cardWarning } from '@/product-knowledge/productWarning';

import { words } from './words';

type Look = Pick<TextProps, 'center' | 'on'>;

export interface WarningMarkProps extends Look {
  product?: Partial<CatalogueProduct> | null;
  /** The user has it already, and is told only of what harms them or what they avoid. */
  isInUse?: boolean;
}

/** Says why a product isn't for the signed-in user, or that it holds what they avoid; nothing for most. */
export function WarningMark({ product, isInUse, ...look }: WarningMarkProps) {
  const care = useCare();
  const warning = cardWarning(product, care);
  if (!warning || (isInUse && warning === 'notAsChosen')) return null;
  return <WarningText warning={warning} {...look} />;
}

/** What merely breaks with a choice, such as "eco-friendly", harms nobody: red is kept for the rest. */
export function WarningText({ warning, ...look }: Look & { warning: CardWarning }) {
  const t = useTranslate();
  return (
    <Text type="text90M" color={warning === 'notAsChosen' ? '$textNeutral' : '$textDanger'} {...look}>
      {t(words.warnings[warning])}
    </Text>
  );
}
