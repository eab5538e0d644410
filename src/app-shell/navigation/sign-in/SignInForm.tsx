import { useEffect, useEffectEvent, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Form, useForm, type FormProps } from '@/design-system/form/Form';
import { FormField } from '@/design-system/form/FormField';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { useEntered } from '@/platform/storage/useEntered';

export const SignInForm = <Values extends Record<string, string>>({
  children,
  ...form
}: FormProps<Values>) => (
  <Form {...form}>
    <View gap="md">{children}</View>
  </Form>
);

const fieldStyle = { minHeight: 50, borderRadius: 10 };

export function EmailField({ autoFocus }: { autoFocus?: boolean }) {
  const t = useTranslate();
  const form = useForm();
  const [typed, keep] = useEntered('email', '');
  const restore = useEffectEvent(() => typed && form.change('email', typed));
  useEffect(() => void restore(), []);
  return (
    <FormField
      name="email"
      onChangeText={keep}
      leading={<Icon name="mail" color="grey30" />}
      placeholder={t('registration.email')}
      keyboardType="email-address"
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="email"
      autoFocus={autoFocus}
      fieldStyle={fieldStyle}
    />
  );
}

interface PasswordFieldProps {
  name?: string;
  placeholder: string;
  /** For a new account: password managers then suggest a password. */
  isNew?: boolean;
}

/** A password field with a button that shows the password. */
export function PasswordField({ name = 'password', placeholder, isNew }: PasswordFieldProps) {
  const t = useTranslate();
  const [isShown, setShown] = useState(false);
  return (
    <FormField
      name={name}
      leading={<Icon name="locked" color="grey30" />}
      trailing={
        <TouchableOpacity
          center
          aria-label={t(isShown ? 'controls.hidePassword' : 'controls.showPassword')}
          style={{ width: 44, height: 44 }}
          onPress={() => setShown(!isShown)}
        >
          <Icon name={isShown ? 'show' : 'hide'} />
        </TouchableOpacity>
      }
      placeholder={placeholder}
      secureTextEntry={!isShown}
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete={isNew ? 'new-password' : 'current-password'}
      fieldStyle={fieldStyle}
    />
  );
}

/** The reason why signing in failed, given as a text key or as a text. */
export function SignInError({ error }: { error: string }) {
  const t = useTranslate();
  if (!error) return null;
  return (
    <Text type="text70R" color="$textDanger" center paddingV="md" role="alert">
      {t(error)}
    </Text>
  );
}
