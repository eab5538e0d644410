import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { TextBold } from '@/design-system/texts/TextBold';
import { useTranslate } from '@/language/useTranslate';
import { hasRetinoid } from '@/product-knowledge/productWarning';

import { useStore } from '../../resultsContext';
import { useWarnings } from '../../selectors';
import { words } from '../../words';

const caution = 'ingredientDialogs.tag_pregnant_ingredients';

/** The warning for pregnant users, above all other results. */
export function PregnancyBox() {
  const t = useTranslate();
  const warnings = useWarnings();
  const isRetinoid = useStore(({ product }) => hasRetinoid(product));
  const isRuledOut = warnings.includes('pregnancy');
  if (!isRuledOut && !warnings.includes('askInPregnancy')) return null;
  const reason = isRetinoid ? t(words.retinoidInPregnancy) : t(words.avoidInPregnancy);
  return (
    <SemanticBox type="error" mx={0} message={t(isRuledOut ? 'bottomShelf.pregnancyHigh' : caution)}>
      <TextBold
        thinBold
        fontSize={16}
        boldColor="$textDefault"
        text={isRuledOut ? reason : t(`${caution}_explanation`)}
      />
    </SemanticBox>
  );
}
