import { useTranslate } from '@/language/useTranslate';

import { type ListPickerProps, MultiPicker } from './MultiPicker';
import { useSkinTypeOptions } from './pickerOptions';

export function SkinTypePicker(props: ListPickerProps) {
  const t = useTranslate();
  return <MultiPicker {...props} title={t('skinType')} options={useSkinTypeOptions()} />;
}
