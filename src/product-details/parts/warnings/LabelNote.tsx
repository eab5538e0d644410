import { useTranslate } from '@/language/useTranslate';
import { dangerousIngredients, labelDoubt } from '@/product-knowledge/ingredients/labelDoubt';

import { useStore } from '../../resultsContext';
import { useLacksScores } from '../../selectors';
import { words } from '../../words';
import { InfoBox } from './InfoBox';

/** How many ingredients are named here at most; the ingredients page has all. */
const mostNamed = 5;

/** Says above the results if the label has medicines, too strong or unknown ingredients, which limit the judgement. */
export function LabelNote() {
  const t = useTranslate();
  const product = useStore((state) => state.product);
  const lacksScores = useLacksScores();
  const names = product.ingredients_normalized ?? [];
  const unknown = (product.unknown_ingredients ?? []).flatMap((position) => names[position] ?? []);
  const medicines = dangerousIngredients(product, 'medicine');
  const burning = dangerousIngredients(product, 'burning');

  if (medicines.length > 0)
    return <InfoBox text={t(words.medicine, { names: medicines.join(', ') })} isWarning />;
  if (burning.length > 0)
    return <InfoBox text={t(words.tooStrong, { names: burning.join(', ') })} isWarning />;
  if (lacksScores) return <InfoBox text={t(words.noScore)} isWarning />;
  if (labelDoubt(product)) {
    const known = names.length - unknown.length;
    return <InfoBox text={t(words.halfRead, { known, total: names.length })} isWarning />;
  }
  if (unknown.length === 0) return null;
  const named = unknown.slice(0, mostNamed).join(', ') + (unknown.length > mostNamed ? ' …' : '');
  return <InfoBox text={t(words.unknownNames, { count: unknown.length, names: named })} />;
}
