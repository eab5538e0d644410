import { useUserDetailsIngredients } from '@/account/userHooks';

import { useSuncareExplorerFilters } from '../queries';
import { searchbarStore } from '../searchbarStore';
import { sunscreenChoice, withNamedFilters, withProperties } from '../filters/sunscreenFilters';
import { SunscreenPicker } from './SunscreenPicker';
import { SunscreenPropertiesPicker } from './SunscreenPropertiesPicker';

export function SunscreensPickerFilter() {
  const uvFilters = useSuncareExplorerFilters();
  const included = searchbarStore(({ filters }) => filters.include_ingredients);
  const { blacklisted: avoided } = useUserDetailsIngredients();

  const chooseFilters = (names: string[]) => {
    const { filters, sunscreenProperties, setSunscreenProperties, setValues } = searchbarStore.getState();
    setSunscreenProperties([]);
    setValues(withNamedFilters(filters, names, sunscreenChoice(uvFilters, sunscreenProperties), avoided));
  };
  return (
    <>
      <SunscreenPropertiesPicker
        onChange={(fields) => {
          const { filters, setValues } = searchbarStore.getState();
          setValues(withProperties(filters, fields, avoided));
        }}
      />
      <SunscreenPicker
        items={uvFilters.map(({ name }) => name).filter((name) => included.includes(name))}
        onChange={({ include_ingredients }) => chooseFilters(include_ingredients)}
      />
    </>
  );
}
