import { useState } from 'react';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { Picker } from '@/design-system/kit/Picker';
import { Text } from '@/design-system/kit/Text';

import { PickerInput } from '../pickers/PickerInput';
import { topBarProps } from '../pickers/pickerSettings';
import { useSuncareExplorerFilters } from '../queries';
import { searchbarStore } from '../searchbarStore';
import {
  activeProperties,
  canMatch,
  sunscreenChoice,
  type SunscreenFields,
  sunscreenPropertyValues,
} from '../sunscreenFilters';

/** The chosen properties as they are being edited; a newly saved choice takes their place. */
function useWorkingList() {
  const saved = searchbarStore((state) => activeProperties(state.sunscreenProperties, state.filters).join());
  const [working, setWorking] = useState({ from: saved, list: saved ? saved.split(',') : [] });
  if (working.from !== saved) setWorking({ from: saved, list: saved ? saved.split(',') : [] });
  return [working.list, (list: readonly string[]) => setWorking({ from: saved, list: [...list] })] as const;
}

/** Sunscreens by what they are to do and to be free of. */
export function SunscreenPropertiesPicker({ onChange }: { onChange: (fields: SunscreenFields) => void }) {
  const t = useTranslate();
  const filters = useSuncareExplorerFilters();
  const [working, setWorking] = useWorkingList();
  const title = t('productSearch.sunscreen_properties');
  const save = (chosen: string[]) => {
    searchbarStore.getState().setSunscreenProperties(chosen);
    onChange(sunscreenChoice(filters, chosen));
  };
  return (
    <Picker
      mode="multi"
      value={working}
      onChange={save}
      onPressItem={(_, selection) => setWorking(selection)}
      items={sunscreenPropertyValues.map((value) => ({ value, label: t(value) }))}
      title={title}
      {...topBarProps}
      isDoneDisabled={(selection) => !canMatch(filters, selection)}
      header={
        // An empty line keeps the list from jumping when the message comes.
        <Text center color="$textDanger" aria-live="polite">
          {canMatch(filters, working) ? ' ' : t('productSearch.no_matching_ingredients')}
        </Text>
      }
      renderInput={({ open }) => <PickerInput title={title} selectionCount={working.length} onPress={open} />}
    />
  );
}
