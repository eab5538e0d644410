import { useTranslate } from '@/language/useTranslate';

import { productCategoriesDropdown } from '../filters/productCategoriesDropdown';
import { type ListPickerProps, MultiPicker } from './MultiPicker';
import { useGenerateSimplePickerItems } from './pickerItems';
import { subGroupsOf } from './pickerOptions';

const { values, headings } = subGroupsOf(productCategoriesDropdown);

/** A picker for product categories. `finalCount` replaces the number of chosen sub-groups on its row. */
export function CategoriesPicker({ finalCount, ...props }: ListPickerProps & { finalCount?: number }) {
  const t = useTranslate();
  const options = useGenerateSimplePickerItems(values, headings, 'categories.');
  return (
    <MultiPicker
      {...props}
      title={t('productSearch.sub_group')}
      rowTitle={t('productSearch.sub_group', { count: 3 })}
      options={options}
      count={finalCount}
      hasSearch
    />
  );
}
