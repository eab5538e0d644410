import { useTranslate } from '@/language/useTranslate';

import { type ListPickerProps, MultiPicker } from './MultiPicker';
import { useIngredientOptions } from './pickerOptions';

export function IngredientsPicker(props: ListPickerProps) {
  const t = useTranslate();
  const options = useIngredientOptions();
  return <MultiPicker {...props} title={t('productSearch.ingredient_filter')} options={options} hasSearch />;
}
