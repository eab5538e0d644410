import { useQuery } from '@tanstack/react-query';
import { useShallow } from 'zustand/react/shallow';

import { useTranslate } from '@/language/useTranslate';
import { Picker } from '@/design-system/fields/Picker';
import { Text } from '@/design-system/kit/Text';
import { uvFiltersQuery } from '@/server-access/referenceQueries';

import { PickerInput } from '../pickers/PickerInput';
import { useSuncareExplorerFilters } from '../queries';
import { searchbarStore } from '../searchbarStore';
import {
  activeProperties,
  canMatch,
  sunscreenChoice,
  type SunscreenFields,
  sunscreenPropertyValues,
} from '../filters/sunscreenFilters';

/** Picks the properties that a sunscreen should have, such as UVA protection or no hormone disruptors. */
export function SunscreenPropertiesPicker({ onChange }: { onChange: (fields: SunscreenFields) => void }) {
  const t = useTranslate();
  const query = useQuery(uvFiltersQuery());
  const filters = useSuncareExplorerFilters();
  const saved = searchbarStore(
    useShallow((state) => activeProperties(filters, state.sunscreenProperties, state.filters)),
  );
  const title = t('productSearch.sunscreen_properties');
  const save = (chosen: string[]) => {
    searchbarStore.getState().setSunscreenProperties(chosen);
    onChange(sunscreenChoice(filters, chosen));
  };
  return (
    <Picker
      mode="multi"
      value={saved}
      onChange={save}
      items={sunscreenPropertyValues.map((value) => ({ value, label: t(value) }))}
      query={query}
      title={title}
      doneLabel={t('save')}
      isDoneDisabled={(selection) => !canMatch(filters, selection)}
      header={(selection) => (
        // A reserved line keeps the list from jumping when the message "no matching ingredients" appears.
        <Text center color="$textDanger" aria-live="polite">
          {!query.data || canMatch(filters, selection) ? ' ' : t('productSearch.no_matching_ingredients')}
        </Text>
      )}
      renderInput={({ open }) => <PickerInput title={title} selectionCount={saved.length} onPress={open} />}
    />
  );
}
