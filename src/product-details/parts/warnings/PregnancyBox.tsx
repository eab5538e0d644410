import { SemanticBox } from '@/design-system/components/SemanticBox';
import { TextBold } from '@/design-system/components/TextBold';
import { useTranslate } from '@/language/useTranslate';
import { strongClasses } from '@/product-knowledge/ingredients/strongClasses';

import { useStore } from '../../resultsContext';
import { useWarnings } from '../../selectors';
import { words } from '../../words';

const retinoids: readonly string[] = [...strongClasses.retinoids, 'Vitamin_A_Ester'];

/** Whoever is pregnant reads it before anything else, however well the product suits her skin. */
export function PregnancyBox() {
  const t = useTranslate();
  const isWarned = useWarnings().includes('pregnancy');
  const hasRetinoid = useStore(({ product }) =>
    (product.ingredient_filter ?? []).some((name) => retinoids.includes(name)),
  );
  if (!isWarned) return null;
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
