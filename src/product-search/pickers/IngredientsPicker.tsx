import { useTranslate } from '@/language/useTranslate';
import { ingredient_classes } from '@/product-knowledge/ingredientClasses';

import { type ListPickerProps, MultiPicker } from './MultiPicker';
import { useGenerateSimplePickerItems } from './pickerItems';

const classNames = Object.keys(ingredient_classes);

export function IngredientsPicker(props: ListPickerProps) {
  const t = useTranslate();
  const options = useGenerateSimplePickerItems(classNames);
  return <MultiPicker {...props} title={t('productSearch.ingredient_filter')} options={options} hasSearch />;
}
