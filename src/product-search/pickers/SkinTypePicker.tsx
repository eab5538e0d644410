import { useTranslate } from '@/language/useTranslate';
import { skinTypes } from '@/product-knowledge/skinModel';

import { type ListPickerProps, MultiPicker } from './MultiPicker';
import { useGenerateSimplePickerItems } from './pickerItems';

export function SkinTypePicker(props: ListPickerProps) {
  const t = useTranslate();
  const options = useGenerateSimplePickerItems(skinTypes);
  return <MultiPicker {...props} title={t('skinType')} options={options} />;
}
