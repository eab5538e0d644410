import { useTranslate } from '@/language/useTranslate';

import { type ListPickerProps, MultiPicker } from './MultiPicker';
import { useLifestyleOptions } from './pickerOptions';

/** `countNoUv` replaces the number of chosen tags on the row, where the list holds sunscreen tags too. */
export function LifestylePicker({ countNoUv, ...props }: ListPickerProps & { countNoUv?: number }) {
  const t = useTranslate();
  return (
    <MultiPicker {...props} title={t('lifestyleChoices')} options={useLifestyleOptions()} count={countNoUv} />
  );
}
