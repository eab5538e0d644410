import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { loginWithEmail } from '@/app-shell/session/emailAccount';
import { Button } from '@/design-system/kit/Button';

import type { AuthStackParams } from '../routes';
import { EmailField, Form, FormButton, FormErrorMessage, PasswordField } from './Form';
import { signInRules, type SignInValues } from './formRules';
import { Wrapper } from './Wrapper';

export function LoginScreen({ navigation }: NativeStackScreenProps<AuthStackParams, 'Login'>) {
  const t = useTranslate();
  const [error, setError] = useState('');
  const [isBusy, setBusy] = useState(false);

  const signIn = async ({ email, password }: SignInValues) => {
    setError('');
    setBusy(true);
    const outcome = await loginWithEmail(email, password);
    // After a success the page stays covered until the app takes its place.
    if (!outcome) return;
    setError(outcome.error);
    setBusy(false);
  };

  return (
    <Wrapper isBusy={isBusy}>
      <Form
        initialValues={{ email: '', password: '' }}
        rules={signInRules}
        onSubmit={(values) => void signIn(values)}
      >
        <EmailField />
        <PasswordField placeholder={t('registration.passwordPlaceholder')} />
        <FormButton title={t('registration.loginBtn')} />
        <FormErrorMessage error={error} />
      </Form>
      <Button
        bg="$backgroundNeutral"
        color="$textPrimary"
        label={`${t('registration.forgot')} 🧠`}
        onPress={() => navigation.replace('ForgotPassword')}
      />
    </Wrapper>
  );
}
