import { useTranslate } from '@/language/useTranslate';
import { Picker } from '@/design-system/fields/Picker';
import type { Reading } from '@/server-access/reading';

import { PickerInput } from './PickerInput';
import type { PickerItem } from './pickerItems';

/** The chosen values of a multiple choice, and its change handler. */
export interface ListPickerProps {
  items: readonly string[];
  onChange: (items: string[]) => void;
}

interface MultiPickerProps extends ListPickerProps {
  title: string;
  /** The title of the row, if it differs from the title of the open picker. */
  rowTitle?: string;
  options: readonly PickerItem[];
  /** The number on the row, if it isn't the number of chosen values. */
  count?: number;
  hasSearch?: boolean;
  /** The query that loads the options, if they come from the server. */
  query?: Reading<unknown>;
}

/** A row that shows how many values are chosen, and opens the list of a multiple choice. */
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
