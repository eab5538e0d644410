import { createContext, use, useRef, useState, type ReactNode } from 'react';
import { Keyboard } from 'react-native';

import { validate, type FormErrors, type FormRules } from './formRules';

interface FormState {
  values: Record<string, string>;
  /** What is wrong with a field, as the key of a text; only once the user has left it or wanted to send. */
  errorOf(field: string): string | undefined;
  change(field: string, value: string): void;
  leave(field: string): void;
  submit(): void;
  /** Registers a field's input, which gets the focus when the form can't be sent because of this field. */
  keepInput(field: string, input: { focus(): void } | null): void;
}

const FormContext = createContext<FormState | null>(null);

export function useForm(): FormState {
  const form = use(FormContext);
  if (!form) throw new Error('A form field stands outside its form.');
  return form;
}

export interface FormProps<Values> {
  initialValues: Values;
  rules: FormRules<Values>;
  onSubmit: (values: Values) => void;
  /** Fields and buttons in any place of the page. */
  children: ReactNode;
}

/** Checks its fields when one is left and when it is sent, never while somebody types. It has no looks of its own. */
export function Form<Values extends Record<string, string>>({
  initialValues,
  rules,
  onSubmit,
  children,
}: FormProps<Values>) {
  const [values, setValues] = useState(initialValues);
  const [errors, setErrors] = useState<FormErrors<Values>>({});
  const [touched, setTouched] = useState<ReadonlySet<string>>(new Set());
  const inputs = useRef(new Map<string, { focus(): void } | null>());

  const form: FormState = {
    values,
    errorOf: (field) => (touched.has(field) ? errors[field] : undefined),
    change: (field, value) => setValues((known) => ({ ...known, [field]: value })),
    leave(field) {
      setTouched((known) => new Set(known).add(field));
      setErrors(validate(values, rules));
    },
    submit() {
      const found = validate(values, rules);
      setTouched(new Set(Object.keys(values)));
      setErrors(found);
      const wrong = Object.keys(values).find((field) => found[field]);
      if (wrong) {
        inputs.current.get(wrong)?.focus();
        return;
      }
      Keyboard.dismiss();
      onSubmit(values);
    },
    keepInput: (field, input) => void inputs.current.set(field, input),
  };
  return <FormContext value={form}>{children}</FormContext>;
}
