import { useMemo } from 'react';

import { ingredient_classes } from '@/product-knowledge/ingredients/ingredientClasses';
import { relevantLifestyleFilters } from '@/product-knowledge/skin/lifestyleTags';
import { storeChoices } from '@/product-knowledge/shopping/shops';
import { skin_dimensions_DB_unique, skinTypes } from '@/product-knowledge/skin/skinModel';
import { classText } from '@/product-knowledge/words';

import { lifestyleChoicesDictReverse } from '../filters/lifestyleChoices';
import { productCategoriesDropdownFull, type CategoryEntry } from '../filters/productCategoriesDropdown';
import { useCountries } from '../queries';
import { words } from '../words';
import { useGenerateCountryPickerItems, useGenerateSimplePickerItems, type Country } from './pickerItems';

/** The sub-groups of product categories, and a parallel list of their headings. */
export function subGroupsOf(entries: readonly CategoryEntry[]) {
  const subGroups = entries.filter(({ parent }) => parent);
  return { values: subGroups.map(({ value }) => value), headings: subGroups.map(({ parent }) => parent) };
}

const all = subGroupsOf(productCategoriesDropdownFull);
/** The options for a product's category. */
export const useCategoryOptions = () => useGenerateSimplePickerItems(all.values, all.headings, 'categories.');

const concerns = Object.values(skin_dimensions_DB_unique).flat();
const dimensions = Object.entries(skin_dimensions_DB_unique).flatMap(([dimension, group]) =>
  group.map(() => dimension),
);
export const useConcernOptions = () => useGenerateSimplePickerItems(concerns, dimensions);

const classNames = Object.keys(ingredient_classes);
export const useIngredientOptions = () => useGenerateSimplePickerItems(classNames, undefined, classText);

const groups = relevantLifestyleFilters.map((tag) =>
  // "Safe in pregnancy" also names breastfeeding, because there is no tag for that.
  tag === 'tag_pregnant' ? words.breastfeeding : (lifestyleChoicesDictReverse[tag] ?? tag),
);
export const useLifestyleOptions = () => useGenerateSimplePickerItems(relevantLifestyleFilters, groups);

export const useSkinTypeOptions = () => useGenerateSimplePickerItems(skinTypes);
export const useStoreOptions = () => useGenerateSimplePickerItems(storeChoices);

const firstCountries = ['US', 'ES', 'PL', 'DE', 'PT', 'BR', 'IT', 'FR', 'GB', 'IN'];

/** Countries with many users first; both parts keep the server's order by name. */
function inPickerOrder(countries: readonly Country[] = []): Country[] {
  const isFirst = ({ iso }: Country) => firstCountries.includes(iso);
  return [...countries.filter(isFirst), ...countries.filter((country) => !isFirst(country))];
}

/** The options for countries, empty until they are loaded. */
export function useCountryOptions() {
  const query = useCountries();
  const countries = useMemo(() => inPickerOrder(query.data), [query.data]);
  return { query, options: useGenerateCountryPickerItems(countries) };
}
