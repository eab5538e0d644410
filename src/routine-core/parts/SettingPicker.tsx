import { useTranslate } from '@/language/useTranslate';
import { Picker, type PickerProps } from '@/design-system/fields/Picker';
import type { IconName } from '@/design-system/kit/useIconPath';

import { SelectBtn } from './SelectBtn';

type SettingPickerProps<Value extends string | number> = PickerProps<Value> & {
  /** Key of the setting's name below `builder.`. */
  tKey: string;
  /** The chosen value in words; missing while nothing is chosen. */
  text?: string | null;
  /** Shown while nothing is chosen. */
  placeholder?: string;
  iconName?: IconName;
  isOptional?: boolean;
};

/** A choice from a short list, opened by a button that shows what is chosen. */
export function SettingPicker<Value extends string | number>({
  tKey,
  text,
  placeholder,
  iconName,
  isOptional = false,
  ...picker
}: SettingPickerProps<Value>) {
  const t = useTranslate();
  const name = t(`builder.${tKey}`);
  const label = text || placeholder || t('select');
  return (
    <Picker
      isSheet
      {...(picker as PickerProps<Value>)}
      title={name}
      renderInput={({ open }) => (
        <SelectBtn
          addRed={!isOptional}
          selected={!!text}
          iconName={iconName}
          label={label}
          aria-label={`${name}: ${label}`}
          onPress={open}
        />
      )}
    />
  );
}
