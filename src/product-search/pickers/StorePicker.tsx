import { useTranslate } from '@/language/useTranslate';
import { countryEmojis } from '@/product-knowledge/shopping/countries';
import { storeChoices, storeRegionMapper } from '@/product-knowledge/shopping/shops';

import { type ListPickerProps, MultiPicker } from './MultiPicker';
import { useGenerateSimplePickerItems } from './pickerItems';

const flagsOf = (store: string) =>
  (storeRegionMapper[store] ?? []).flatMap((region) => countryEmojis[region] ?? []).join(' ');

const storeFlags = storeChoices.map(flagsOf);

export function StorePicker(props: ListPickerProps) {
  const t = useTranslate();
  const options = useGenerateSimplePickerItems(storeChoices, storeFlags);
  return <MultiPicker {...props} title={t('productSearch.stores')} options={options} hasSearch />;
}
