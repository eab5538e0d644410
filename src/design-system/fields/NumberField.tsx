import { useState } from 'react';

import { TextField, type TextFieldProps } from './TextField';

export interface NumberFieldProps extends Omit<
  TextFieldProps,
  'value' | 'defaultValue' | 'onChangeText' | 'error'
> {
  value?: number | null;
  onChangeNumber: (value: number | null) => void;
  /** Told what was typed when it is no whole number. */
  onError?: (typed: string) => void;
  error?: string | false | null;
}

/** Whole numbers from zero up; an empty field is null. */
export function NumberField({ value, onChangeNumber, onError, ...field }: NumberFieldProps) {
  const [typed, setTyped] = useState(value == null ? '' : String(value));
  const isSame = typed === '' ? value == null : Number(typed) === value;
  const change = (text: string) => {
    const next = text.trim();
    setTyped(next);
    if (next === '') onChangeNumber(null);
    else if (/^\d+$/.test(next)) onChangeNumber(Number(next));
    else onError?.(next);
  };
  // What the caller sets holds over what was typed, unless that is still on its way to a number.
  const shown = isSame || !/^\d*$/.test(typed) ? typed : value == null ? '' : String(value);
  return <TextField inputMode="numeric" {...field} value={shown} onChangeText={change} />;
}
