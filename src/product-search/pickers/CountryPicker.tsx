import { useTranslate } from '@/language/useTranslate';

import { type ListPickerProps, MultiPicker } from './MultiPicker';
import { useCountryOptions } from './pickerOptions';

export function CountryPicker(props: ListPickerProps) {
  const t = useTranslate();
  return <MultiPicker {...props} {...useCountryOptions()} title={t('productSearch.regions')} hasSearch />;
}
