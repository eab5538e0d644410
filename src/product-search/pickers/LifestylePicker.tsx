import { useTranslate } from '@/language/useTranslate';

import { type ListPickerProps, MultiPicker } from './MultiPicker';
import { useLifestyleOptions } from './pickerOptions';

/** A picker for lifestyle tags. `countNoUv` replaces the number on its row if the list also has sunscreen tags. */
export function LifestylePicker({ countNoUv, ...props }: ListPickerProps & { countNoUv?: number }) {
  const t = useTranslate();
  return (
    <MultiPicker {...props} title={t('lifestyleChoices')} options={useLifestyleOptions()} count={countNoUv} />
  );
}
