import { useTranslate } from '@/language/useTranslate';
import { skin_dimensions_DB_unique } from '@/product-knowledge/skinModel';

import { type ListPickerProps, MultiPicker } from './MultiPicker';
import { useGenerateSimplePickerItems } from './pickerItems';

const entries = Object.entries(skin_dimensions_DB_unique).flatMap(([dimension, concerns]) =>
  concerns.map((concern) => ({ concern, dimension })),
);
const concerns = entries.map((entry) => entry.concern);
const dimensions = entries.map((entry) => entry.dimension);

export function ConcernPicker(props: ListPickerProps) {
  const t = useTranslate();
  const options = useGenerateSimplePickerItems(concerns, dimensions);
  return <MultiPicker {...props} title={t('skinConcerns')} options={options} />;
}
