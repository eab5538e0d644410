import { useHasAcne } from '@/account/userHooks';
import { useTranslate } from '@/language/useTranslate';
import { labelDoubt } from '@/product-knowledge/ingredients/labelDoubt';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { Text } from '@/design-system/kit/Text';

import { useStore } from '../../resultsContext';
import { useWarnings } from '../../selectors';
import { words } from '../../words';

/** Ingredients that are too strong for most young skin, but that doctors prescribe first against its acne. */
const againstAcne: readonly string[] = ['BHA', 'Dibenzoyl Peroxide', 'Azelaic Acid'];

/** Warns young users of ingredients that are too harsh for their age. */
export function AgeBox() {
  const t = useTranslate();
  const hasAcne = useHasAcne();
  const isAgainstAcne = useStore(({ product }) => {
    // Among medicines, retinoids help against acne, too; cortisone makes it worse.
    const wanted = labelDoubt(product) === 'medicine' ? [...againstAcne, 'Vitamin_A'] : againstAcne;
    return !!product.ingredient_filter?.some((name) => wanted.includes(name));
  });
  if (!useWarnings().includes('age')) return null;
  return (
    <SemanticBox type="error" mx={0} message={t('ageBoxAlert.title')}>
      <Text type="text80L">{t('ageBoxAlert.body')}</Text>
      {hasAcne && isAgainstAcne && (
        <Text type="text80L" marginT="sm">
          {t(words.acneAtYourAge)}
        </Text>
      )}
    </SemanticBox>
  );
}
