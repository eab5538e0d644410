import { SemanticBox } from '@/design-system/components/SemanticBox';
import { TextBold } from '@/design-system/components/TextBold';
import { useTranslate } from '@/language/useTranslate';

import { useIsWarnedInPregnancy } from '../selectors';

/** Whoever is pregnant reads it before anything else, however well the product suits her skin. */
export function PregnancyBox() {
  const t = useTranslate();
  if (!useIsWarnedInPregnancy()) return null;
  const text = 'ingredientDialogs.tag_pregnant_ingredients';
  return (
    <SemanticBox type="error" mx={0} message={t(text)}>
      <TextBold thinBold fontSize={16} boldColor="$textDefault" text={t(`${text}_explanation`)} />
    </SemanticBox>
  );
}
