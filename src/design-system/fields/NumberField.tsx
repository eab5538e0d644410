import { useState } from 'react';

import { TextField, type TextFieldProps } from './TextField';

export interface NumberFieldProps extends Omit<
  TextFieldProps,
  'value' | 'defaultValue' | 'onChangeText' | 'error'
> {
  value?: number | null;
  onChangeNumber: (value: number | null) => void;
  /** Called with the typed text when it is no whole number. */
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
  // The caller's value replaces the typed text, unless that is no whole number: it stays, to be corrected.
  const shown = isSame || !/^\d*$/.test(typed) ? typed : value == null ? '' : String(value);
  return <TextField inputMode="numeric" {...field} value={shown} onChangeText={change} />;
}
