import { createContext, use, useState, type ReactNode } from 'react';
import type { TextInputProps } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TextField } from '@/design-system/kit/TextField';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import type { IconName } from '@/design-system/kit/useIconPath';
import { View } from '@/design-system/kit/View';

import { validate, type FormErrors, type FormRules } from './formRules';

interface FormState {
  values: Record<string, string>;
  errors: FormErrors<Record<string, string>>;
  touched: ReadonlySet<string>;
  change(field: string, value: string): void;
  leave(field: string): void;
  submit(): void;
}

const FormContext = createContext<FormState | null>(null);

function useForm(): FormState {
  const form = use(FormContext);
  if (!form) throw new Error('A form field stands outside its form.');
  return form;
}

interface FormProps<Values> {
  initialValues: Values;
  rules: FormRules<Values>;
  onSubmit: (values: Values) => void;
  children: ReactNode;
}

/** Checks its fields when one is left and when it is sent, never while somebody types. */
export function Form<Values extends Record<string, string>>({
  initialValues,
  rules,
  onSubmit,
  children,
}: FormProps<Values>) {
  const [values, setValues] = useState(initialValues);
  const [errors, setErrors] = useState<FormErrors<Values>>({});
  const [touched, setTouched] = useState<ReadonlySet<string>>(new Set());

  const form: FormState = {
    values,
    errors,
    touched,
    change: (field, value) => setValues((known) => ({ ...known, [field]: value })),
    leave(field) {
      setTouched((known) => new Set(known).add(field));
      setErrors(validate(values, rules));
    },
    submit() {
      const found = validate(values, rules);
      setTouched(new Set(Object.keys(values)));
      setErrors(found);
      if (Object.keys(found).length === 0) onSubmit(values);
    },
  };
  return (
    <FormContext value={form}>
      <View gap="md">{children}</View>
    </FormContext>
  );
}

interface FormFieldProps extends Omit<TextInputProps, 'style' | 'value' | 'onChangeText'> {
  name: string;
  leftIcon: IconName;
  /** Hidden, with a button that shows it. */
  isPassword?: boolean;
}

function FormField({ name, leftIcon, isPassword, ...settings }: FormFieldProps) {
  const t = useTranslate();
  const form = useForm();
  const [isShown, setShown] = useState(false);
  const error = form.touched.has(name) && form.errors[name];
  return (
    <TextField
      {...settings}
      value={form.values[name]}
      error={error && t(error)}
      hasErrorRoom
      leading={<Icon name={leftIcon} color="grey30" />}
      trailing={
        isPassword && (
          <TouchableOpacity
            center
            aria-label={t(isShown ? 'controls.hidePassword' : 'controls.showPassword')}
            style={{ width: 44, height: 44 }}
            onPress={() => setShown(!isShown)}
          >
            <Icon name={isShown ? 'show' : 'hide'} />
          </TouchableOpacity>
        )
      }
      secureTextEntry={isPassword && !isShown}
      fieldStyle={{ minHeight: 50, borderRadius: 10 }}
      onChangeText={(value) => form.change(name, value)}
      onBlur={() => form.leave(name)}
      onSubmitEditing={form.submit}
    />
  );
}

export function EmailField({ autoFocus }: { autoFocus?: boolean }) {
  const t = useTranslate();
  return (
    <FormField
      name="email"
      leftIcon="mail"
      placeholder={t('registration.email')}
      keyboardType="email-address"
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="email"
      autoFocus={autoFocus}
    />
  );
}

interface PasswordFieldProps {
  name?: string;
  placeholder: string;
  /** Password managers then offer to make one. */
  isNew?: boolean;
}

export const PasswordField = ({ name = 'password', placeholder, isNew }: PasswordFieldProps) => (
  <FormField
    name={name}
    isPassword
    leftIcon="locked"
    placeholder={placeholder}
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete={isNew ? 'new-password' : 'current-password'}
  />
);

export function FormButton({ title, isBusy }: { title: string; isBusy?: boolean }) {
  return <Button size="large" label={title} busy={isBusy} onPress={useForm().submit} />;
}

/** A refusal in the user's words: the text of a key, or the text itself when it is none. */
export function FormErrorMessage({ error }: { error: string }) {
  const t = useTranslate();
  if (!error) return null;
  return (
    <Text type="text70R" color="$textDanger" center paddingV="md" role="alert">
      {t(error)}
    </Text>
  );
}
