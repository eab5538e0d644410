import { useTranslate } from '@/language/useTranslate';

import { productCategoriesDropdownFull } from '../productCategoriesDropdown';
import { useGenerateSimplePickerItems } from './pickerItems';
import { SinglePicker, type ValuePickerProps } from './SinglePicker';

const subGroups = productCategoriesDropdownFull.filter((entry) => entry.parent);
const values = subGroups.map((entry) => entry.value);
const headings = subGroups.map((entry) => entry.parent);

export function CategoriesPickerSingle(props: ValuePickerProps) {
  const t = useTranslate();
  const options = useGenerateSimplePickerItems(values, headings, 'categories.');
  return <SinglePicker {...props} title={t('category')} options={options} />;
}
