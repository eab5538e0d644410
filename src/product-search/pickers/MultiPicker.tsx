import { useTranslate } from '@/language/useTranslate';
import { Picker } from '@/design-system/fields/Picker';
import type { Reading } from '@/server-access/reading';

import { PickerInput } from './PickerInput';
import type { PickerItem } from './pickerItems';

/** What every picker of a list is given: the chosen values, and who is told of a new choice. */
export interface ListPickerProps {
  items: readonly string[];
  onChange: (items: string[]) => void;
}

interface MultiPickerProps extends ListPickerProps {
  title: string;
  /** For a row that names the list otherwise than the open picker does. */
  rowTitle?: string;
  options: readonly PickerItem[];
  /** Shown on the row instead of the number of chosen values. */
  count?: number;
  hasSearch?: boolean;
  /** Where the options come from. */
  query?: Reading<unknown>;
}

/** A row that tells how much is chosen, and opens the list to choose from. */
export function MultiPicker({
  items,
  onChange,
  title,
  rowTitle = title,
  options,
  count = items.length,
  hasSearch,
  query,
}: MultiPickerProps) {
  const t = useTranslate();
  return (
    <Picker
      mode="multi"
      value={items}
      onChange={onChange}
      items={options}
      title={title}
      query={query}
      doneLabel={t('save')}
      search={hasSearch ? t('search') : undefined}
      renderInput={({ open }) => <PickerInput title={rowTitle} selectionCount={count} onPress={open} />}
    />
  );
}
