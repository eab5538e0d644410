import { SemanticBox } from '@/design-system/components/SemanticBox';
import { TextBold } from '@/design-system/components/TextBold';
import { useTranslate } from '@/language/useTranslate';

import { useWarnings } from '../../selectors';
import { words } from '../../words';

/** The warning for pregnant users, above all other results. */
export function PregnancyBox() {
  const t = useTranslate();
  const warnings = useWarnings();
  const hasRetinoid = warnings.includes('pregnancy');
  if (!hasRetinoid && !warnings.includes('askInPregnancy')) return null;
  const text = 'ingredientDialogs.tag_pregnant_ingredients';
  return (
    <SemanticBox type="error" mx={0} message={t(hasRetinoid ? 'bottomShelf.pregnancyHigh' : text)}>
      <TextBold
        thinBold
        fontSize={16}
        boldColor="$textDefault"
        text={hasRetinoid ? t(words.retinoidInPregnancy) : t(`${text}_explanation`)}
      />
    </SemanticBox>
  );
}
