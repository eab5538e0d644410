import { useEffect } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { registerWithEmail } from '@/account/session/emailAccount';
import { FormButton } from '@/design-system/form/FormButton';
import { setScreen } from '@/server-access/reporting/clicks';

import { EmailField, PasswordField, SignInError, SignInForm } from './SignInForm';
import { registrationRules } from './signInRules';
import { useSignInAttempt } from './useSignInAttempt';
import { Wrapper } from './Wrapper';

export function RegisterScreen() {
  const t = useTranslate();
  const { error, isBusy, attempt } = useSignInAttempt(registerWithEmail);

  useEffect(() => void setScreen('registerScreen'), []);

  return (
    <Wrapper isBusy={isBusy}>
      <SignInForm
        initialValues={{ email: '', password: '', confirmPassword: '' }}
        rules={registrationRules}
        onSubmit={(values) => void attempt(values)}
      >
        <EmailField />
        <PasswordField placeholder={t('registration.passwordPlaceholder')} isNew />
        <PasswordField
          name="confirmPassword"
          placeholder={t('registration.passwordConfirmPlaceholder')}
          isNew
        />
        <FormButton label={t('registration.registerBtn')} />
        <SignInError error={error} />
      </SignInForm>
    </Wrapper>
  );
}
