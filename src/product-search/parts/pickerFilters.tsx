import { CategoriesPicker } from '../pickers/CategoriesPicker';
import { ConcernPicker } from '../pickers/ConcernPicker';
import { ConsistencyPicker } from '../pickers/ConsistencyPicker';
import { CountryPicker } from '../pickers/CountryPicker';
import { IngredientsPicker } from '../pickers/IngredientsPicker';
import { LifestylePicker } from '../pickers/LifestylePicker';
import { SkinTypePicker } from '../pickers/SkinTypePicker';
import { StorePicker } from '../pickers/StorePicker';
import { searchbarStore } from '../searchbarStore';
import type { SearchFilters } from '../filters/searchFilters';
import { withoutSunTags } from '../filters/sunscreenFilters';

type ListField =
  | 'ingredient_filter'
  | 'consistency'
  | 'sub_group'
  | 'targetConcerns'
  | 'skinType'
  | 'regions';

const setValues = (values: Partial<SearchFilters>) => searchbarStore.getState().setValues(values);

/** The value and change handler of a picker for one list field of the search filters. */
const useListField = (field: ListField) => ({
  items: searchbarStore(({ filters }) => filters[field]),
  onChange: (items: string[]) => setValues({ [field]: items }),
});

export const IngredientsPickerFilter = () => <IngredientsPicker {...useListField('ingredient_filter')} />;
export const ConsistencyPickerFilter = () => <ConsistencyPicker {...useListField('consistency')} />;
export const CategoriesPickerFilter = () => <CategoriesPicker {...useListField('sub_group')} />;
export const ConcernPickerFilter = () => <ConcernPicker {...useListField('targetConcerns')} />;
export const SkinTypePickerFilter = () => <SkinTypePicker {...useListField('skinType')} />;
export const RegionPickerFilter = () => <CountryPicker {...useListField('regions')} />;

export function LifestylePickerFilter() {
  const extras = searchbarStore(({ filters }) => filters.extras);
  return (
    <LifestylePicker
      items={extras}
      countNoUv={withoutSunTags(extras).length}
      onChange={(items) => setValues({ extras: items })}
    />
  );
}

export function StorePickerFilter() {
  const stores = searchbarStore(({ filters }) => filters.stores);
  // Choosing shops clears the regions: a shop that doesn't sell in them would give no results.
  const choose = (items: string[]) =>
    setValues(items.length > 0 ? { stores: items, regions: [] } : { stores: items });
  return <StorePicker items={stores} onChange={choose} />;
}
