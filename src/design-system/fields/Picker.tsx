import { useState, type ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';

import { Icon } from '../kit/Icon';
import { PickerList, type PickerListProps } from './PickerList';
import { labelsOf } from './pickerSelection';
import { Text } from '../kit/Text';
import { TouchableOpacity } from '../kit/TouchableOpacity';

interface CommonProps<Value extends string | number> extends Omit<
  PickerListProps<Value>,
  'isOpen' | 'onClose' | 'selection' | 'onDone' | 'isMultiple'
> {
  label?: string;
  placeholder?: string;
  disabled?: boolean;
  /** The control that opens the list, in place of a field. */
  renderInput?: (input: { open: () => void; text: string }) => ReactNode;
}

export type PickerProps<Value extends string | number> = CommonProps<Value> &
  (
    | { mode?: 'single'; value?: Value | null; onChange: (value: Value) => void }
    | { mode: 'multi'; value: readonly Value[]; onChange: (values: Value[]) => void }
  );

/** A choice from a list that opens above the page; with `mode="multi"` several, taken over by "Done". */
export function Picker<Value extends string | number>(props: PickerProps<Value>) {
  const t = useTranslate();
  const {
    label,
    placeholder,
    disabled,
    renderInput,
    mode: _mode,
    value: _value,
    onChange: _onChange,
    ...list
  } = props;
  const [isOpen, setOpen] = useState(false);
  const isMultiple = props.mode === 'multi';
  const selection = props.mode === 'multi' ? props.value : props.value == null ? [] : [props.value];
  const text = labelsOf(props.items, selection);
  const open = () => setOpen(true);
  const done = (values: Value[]) => {
    setOpen(false);
    if (props.mode === 'multi') props.onChange(values);
    else if (values[0] !== undefined) props.onChange(values[0]);
  };
  return (
    <>
      {renderInput?.({ open, text }) ?? (
        <TouchableOpacity
          row
          centerV
          gap="md"
          paddingH="lg"
          br="br40"
          bg="$backgroundNeutral"
          disabled={disabled}
          aria-disabled={disabled}
          aria-haspopup="dialog"
          aria-label={[label, text || placeholder || t('select')].filter(Boolean).join(': ')}
          onPress={open}
          style={{ minHeight: 48, opacity: disabled ? 0.5 : 1 }}
        >
          <Text flex numberOfLines={1} color={text ? '$textDefault' : '$textNeutral'}>
            {text || placeholder || t('select')}
          </Text>
          <Icon name="chev_down" />
        </TouchableOpacity>
      )}
      <PickerList
        {...list}
        title={list.title ?? label}
        isOpen={isOpen}
        onClose={() => setOpen(false)}
        selection={selection}
        isMultiple={isMultiple}
        onDone={done}
      />
    </>
  );
}
