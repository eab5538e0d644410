import { useTranslate } from '@/language/useTranslate';

import { type ListPickerProps, MultiPicker } from './MultiPicker';
import { useConcernOptions } from './pickerOptions';

export function ConcernPicker(props: ListPickerProps) {
  const t = useTranslate();
  return <MultiPicker {...props} title={t('skinConcerns')} options={useConcernOptions()} />;
}
