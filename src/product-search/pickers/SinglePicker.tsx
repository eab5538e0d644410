import { useTranslate } from '@/language/useTranslate';
import { Picker } from '@/design-system/kit/Picker';

import { PickerInputValue } from './PickerInput';
import type { PickerItem } from './pickerItems';

/** What every picker of one value is given; the empty text stands for none. */
export interface ValuePickerProps {
  item: string;
  onChange: (item: string) => void;
  /** It is all that its page asks for. */
  isLarge?: boolean;
}

interface SinglePickerProps extends ValuePickerProps {
  title: string;
  options: readonly PickerItem[];
}

/** A row that shows the chosen value, and opens the list to choose from. */
export function SinglePicker({ item, onChange, title, options, isLarge }: SinglePickerProps) {
  const t = useTranslate();
  return (
    <Picker
      value={item}
      onChange={onChange}
      items={options}
      title={title}
      search={t('search')}
      renderInput={({ open, text }) => (
        <PickerInputValue {...{ title, isLarge }} value={text} onPress={open} />
      )}
    />
  );
}
