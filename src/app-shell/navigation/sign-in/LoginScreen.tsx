import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { useTranslate } from '@/language/useTranslate';
import { loginWithEmail } from '@/account/session/emailAccount';
import { Button } from '@/design-system/kit/Button';

import type { AuthStackParams } from '@/routing/routes';
import { EmailField, Form, FormButton, FormErrorMessage, PasswordField } from './Form';
import { signInRules } from './formRules';
import { useSignInAttempt } from './useSignInAttempt';
import { Wrapper } from './Wrapper';

export function LoginScreen({ navigation }: NativeStackScreenProps<AuthStackParams, 'Login'>) {
  const t = useTranslate();
  const { error, isBusy, attempt } = useSignInAttempt(loginWithEmail);
  return (
    <Wrapper isBusy={isBusy}>
      <Form
        initialValues={{ email: '', password: '' }}
        rules={signInRules}
        onSubmit={(values) => void attempt(values)}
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
