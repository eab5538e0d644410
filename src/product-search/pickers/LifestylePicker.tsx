import { useTranslate } from '@/language/useTranslate';
import { relevantLifestyleFilters } from '@/product-knowledge/lifestyleTags';

import { lifestyleChoicesDictReverse } from '../lifestyleChoices';
import { type ListPickerProps, MultiPicker } from './MultiPicker';
import { useGenerateSimplePickerItems } from './pickerItems';

const groups = relevantLifestyleFilters.map((tag) => lifestyleChoicesDictReverse[tag] ?? tag);

/** `countNoUv` replaces the number of chosen tags on the row, where the list holds sunscreen tags too. */
export function LifestylePicker({ countNoUv, ...props }: ListPickerProps & { countNoUv?: number }) {
  const t = useTranslate();
  const options = useGenerateSimplePickerItems(relevantLifestyleFilters, groups);
  return <MultiPicker {...props} title={t('lifestyleChoices')} options={options} count={countNoUv} />;
}
