import { useTranslate } from '@/language/useTranslate';

import { useGenerateConsistencyPickerItems } from './pickerItems';
import { SinglePicker, type ValuePickerProps } from './SinglePicker';

export function ConsistencyPickerSingle(props: ValuePickerProps) {
  const t = useTranslate();
  const options = useGenerateConsistencyPickerItems();
  return <SinglePicker {...props} title={t('consistency')} options={options} />;
}
