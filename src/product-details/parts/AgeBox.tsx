import { useTranslate } from '@/language/useTranslate';
import { useIsBelow15, useIsTeenager } from '@/account/userHooks';
import { SemanticBox } from '@/design-system/components/SemanticBox';
import { Text } from '@/design-system/kit/Text';
import { age_15_19, age_below_15 } from '@/product-search/ageLists';

import { useStore } from '../resultsContext';

/** Warns the young of ingredients that are too harsh for their age. */
export function AgeBox() {
  const t = useTranslate();
  const isTeenager = useIsTeenager();
  const isBelow15 = useIsBelow15();
  const classes = useStore(({ product }) => product.ingredient_filter) ?? [];
  const holds = (harsh: readonly string[]) => classes.some((name) => harsh.includes(name));
  if (!(isTeenager && holds(age_15_19)) && !(isBelow15 && holds(age_below_15))) return null;
  return (
    <SemanticBox type="error" mx={0} message={t('ageBoxAlert.title')}>
      <Text type="text80L">{t('ageBoxAlert.body')}</Text>
    </SemanticBox>
  );
}
