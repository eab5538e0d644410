import { useTranslate } from '@/language/useTranslate';
import { useUserDetailsIngredients } from '@/account/userHooks';
import { Picker } from '@/design-system/fields/Picker';

import { mainCategoriesFilters } from '../filters/mainCategoriesFilters';
import { useGenerateSimplePickerItems } from '../pickers/pickerItems';
import { PickerInput } from '../pickers/PickerInput';
import { searchbarStore } from '../searchbarStore';
import { withAvoided } from '../filters/searchFilters';

const quickSearches = Object.keys(mainCategoriesFilters);

interface SingleProps {
  item: string | null;
  onChange: (key: string) => void;
}

export function MainCategoriesPickerSingle({ item, onChange }: SingleProps) {
  const t = useTranslate();
  const options = useGenerateSimplePickerItems(quickSearches, undefined, 'categories.');
  const title = t('productSearch.quickFilters');
  return (
    <Picker
      value={item}
      onChange={onChange}
      items={options}
      title={title}
      renderInput={({ open }) => (
        <PickerInput title={title} selectionCount={(item?.length ?? 0) > 1 ? 1 : 0} onPress={open} />
      )}
    />
  );
}

/** Quick searches: one press replaces the search term, the brands and the other filters. */
export function MainCategoriesFilter({ onDismiss }: { onDismiss?: () => void }) {
  const chosen = searchbarStore(({ filters }) => filters.sub_categories);
  const { blacklisted: avoided } = useUserDetailsIngredients();
  const choose = (key: string) => {
    const quickSearch = mainCategoriesFilters[key];
    if (!quickSearch) return;
    const { filters, setValues } = searchbarStore.getState();
    const exclude_ingredients = withAvoided(quickSearch.exclude_ingredients ?? [], filters, avoided);
    setValues({ sub_categories: key, ...quickSearch, exclude_ingredients, brand: [] });
    onDismiss?.();
  };
  return <MainCategoriesPickerSingle item={chosen} onChange={choose} />;
}
