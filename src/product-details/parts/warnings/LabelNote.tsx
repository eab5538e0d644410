import { useTranslate } from '@/language/useTranslate';
import { dangerousIngredients, labelDoubt, poisonsIn } from '@/product-knowledge/ingredients/labelDoubt';

import { useStore } from '../../resultsContext';
import { useLacksScores } from '../../selectors';
import { words } from '../../words';
import { InfoBox } from './InfoBox';

/** How many ingredients are named here at most; the ingredients page has all. */
const mostNamed = 5;

/** Says above the results which ingredients limit the judgement, such as a poison, a medicine or unknown ones. */
export function LabelNote() {
  const t = useTranslate();
  const product = useStore((state) => state.product);
  const lacksScores = useLacksScores();
  const names = product.ingredients_normalized ?? [];
  const unknown = (product.unknown_ingredients ?? []).flatMap((position) => names[position] ?? []);
  const medicines = dangerousIngredients(product, 'medicine');
  const burning = dangerousIngredients(product, 'burning');
  const poisons = poisonsIn(product);

  if (poisons.length > 0) return <InfoBox text={t(words.poison, { names: poisons.join(', ') })} isWarning />;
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
