import { useTranslate } from '@/language/useTranslate';

import { TextField, type TextFieldProps } from '../fields/TextField';
import { useForm } from './Form';

interface FormFieldProps extends Omit<
  TextFieldProps,
  'value' | 'defaultValue' | 'error' | 'onSubmitEditing' | 'ref'
> {
  /** Name of the form's value that is typed into the field. */
  name: string;
}

/** A text field of a `Form`, with room for its error, so that nothing moves when that comes or goes. */
export function FormField({ name, onChangeText, onBlur, ...field }: FormFieldProps) {
  const t = useTranslate();
  const form = useForm();
  const error = form.errorOf(name);
  return (
    <TextField
      hasErrorRoom
      {...field}
      ref={(input) => form.keepInput(name, input)}
      value={form.values[name]}
      error={error && t(error)}
      onChangeText={(value) => {
        form.change(name, value);
        onChangeText?.(value);
      }}
      onBlur={(event) => {
        form.leave(name);
        onBlur?.(event);
      }}
      onSubmitEditing={form.submit}
      // `submit` may focus another field, and blurring this one afterwards would take the focus away again.
      blurOnSubmit={false}
    />
  );
}
