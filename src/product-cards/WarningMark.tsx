import { useCare } from '@/account/userHooks';
import { useTranslate } from '@/language/useTranslate';
import { Text, type TextProps } from '@/design-system/kit/Text';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { type CardWarning, cardWarning, isSerious } from '@/product-knowledge/productWarning';

import { words } from './words';

type Look = Pick<TextProps, 'center' | 'on'>;

export interface WarningMarkProps extends Look {
  product?: Partial<CatalogueProduct> | null;
  /** For products that the user already has: warns only of harm and of what the user avoids. */
  isInUse?: boolean;
}

/** A doctor or pharmacist has said how a medicine in use is taken: it needs no warning every day. */
const isNewsInUse = (warning: CardWarning) => isSerious(warning) && warning !== 'medicine';

/** Says why a product isn't for the signed-in user, or that it holds what they avoid; nothing for most. */
export function WarningMark({ product, isInUse, ...look }: WarningMarkProps) {
  const care = useCare();
  const warning = cardWarning(product, care);
  if (!warning || (isInUse && !isNewsInUse(warning))) return null;
  return <WarningText warning={warning} {...look} />;
}

export function WarningText({ warning, ...look }: Look & { warning: CardWarning }) {
  const t = useTranslate();
  return (
    <Text type="text90M" color={isSerious(warning) ? '$textDanger' : '$textNeutral'} {...look}>
      {t(words.warnings[warning])}
    </Text>
  );
}
