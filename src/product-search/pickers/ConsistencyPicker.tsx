import { useTranslate } from '@/language/useTranslate';

import { type ListPickerProps, MultiPicker } from './MultiPicker';
import { useGenerateConsistencyPickerItems } from './pickerItems';

export function ConsistencyPicker(props: ListPickerProps) {
  const t = useTranslate();
  const options = useGenerateConsistencyPickerItems();
  return <MultiPicker {...props} title={t('productSearch.consistency')} options={options} />;
}
