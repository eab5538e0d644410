import type { TextKey } from '@/language/textKey';
import { useTranslate } from '@/language/useTranslate';
import { Picker } from '@/design-system/fields/Picker';
import type { Reading } from '@/server-access/reading';

import { PickerInputValue } from './PickerInput';
import { useGenerateConsistencyPickerItems, type PickerItem } from './pickerItems';
import {
  useCategoryOptions,
  useConcernOptions,
  useCountryOptions,
  useIngredientOptions,
  useLifestyleOptions,
  useSkinTypeOptions,
  useStoreOptions,
} from './pickerOptions';

interface Vocabulary {
  title: TextKey;
  useOptions: () => readonly PickerItem[] | { options: readonly PickerItem[]; query: Reading<unknown> };
  /** For short lists, which need no search field. */
  isShort?: boolean;
}

interface SinglePickerProps {
  /** The chosen value; an empty text if there is none. */
  item: string;
  onChange: (item: string) => void;
  /** A larger row, for a page that has no other content. */
  isLarge?: boolean;
}

/** Makes a picker for a single choice, with a row that shows the chosen value. */
const pickerOf = ({ title: titleKey, useOptions, isShort }: Vocabulary) =>
  function SinglePicker({ item, onChange, isLarge }: SinglePickerProps) {
    const t = useTranslate();
    const given = useOptions();
    const { options, query } = 'options' in given ? given : { options: given, query: undefined };
    const title = t(titleKey, { count: 1 });
    return (
      <Picker
        value={item}
        onChange={onChange}
        items={options}
        query={query}
        title={title}
        search={isShort ? undefined : t('search')}
        renderInput={({ open }) => (
          <PickerInputValue
            {...{ title, isLarge }}
            // A value that isn't among the options has no name to show.
            value={options.find(({ value }) => value === item)?.label}
            onPress={open}
          />
        )}
      />
    );
  };

export const CategoriesPickerSingle = pickerOf({ title: 'category', useOptions: useCategoryOptions });
export const ConcernPickerSingle = pickerOf({
  title: 'skinConcerns',
  useOptions: useConcernOptions,
  isShort: true,
});
export const ConsistencyPickerSingle = pickerOf({
  title: 'consistency',
  useOptions: useGenerateConsistencyPickerItems,
});
export const CountryPickerSingle = pickerOf({ title: 'country', useOptions: useCountryOptions });
export const IngredientsPickerSingle = pickerOf({ title: 'ingredients', useOptions: useIngredientOptions });
export const LifestylePickerSingle = pickerOf({
  title: 'lifestyleChoices',
  useOptions: useLifestyleOptions,
  isShort: true,
});
export const SkinTypePickerSingle = pickerOf({
  title: 'skinType',
  useOptions: useSkinTypeOptions,
  isShort: true,
});
export const StorePickerSingle = pickerOf({ title: 'productSearch.stores', useOptions: useStoreOptions });
