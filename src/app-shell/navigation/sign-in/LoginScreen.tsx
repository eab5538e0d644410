import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { useTranslate } from '@/language/useTranslate';
import { loginWithEmail } from '@/account/session/emailAccount';
import { FormButton } from '@/design-system/form/FormButton';
import { Button } from '@/design-system/kit/Button';

import type { AuthStackParams } from '@/routing/routes';
import { EmailField, PasswordField, SignInError, SignInForm } from './SignInForm';
import { signInRules } from './signInRules';
import { useSignInAttempt } from './useSignInAttempt';
import { Wrapper } from './Wrapper';

export function LoginScreen({ navigation }: NativeStackScreenProps<AuthStackParams, 'Login'>) {
  const t = useTranslate();
  const { error, isBusy, attempt } = useSignInAttempt(loginWithEmail);
  return (
    <Wrapper isBusy={isBusy}>
      <SignInForm
        initialValues={{ email: '', password: '' }}
        rules={signInRules}
        onSubmit={(values) => void attempt(values)}
      >
        <EmailField />
        <PasswordField placeholder={t('registration.passwordPlaceholder')} />
        <FormButton label={t('registration.loginBtn')} />
        <SignInError error={error} />
      </SignInForm>
      <Button
        bg="$backgroundNeutral"
        color="$textPrimary"
        label={`${t('registration.forgot')} 🧠`}
        onPress={() => navigation.replace('ForgotPassword')}
      />
    </Wrapper>
  );
}
