import { useEffect } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { registerWithEmail } from '@/account/session/emailAccount';
import { setScreen } from '@/server-access/reporting/clicks';

import { EmailField, Form, FormButton, FormErrorMessage, PasswordField } from './Form';
import { registrationRules } from './formRules';
import { useSignInAttempt } from './useSignInAttempt';
import { Wrapper } from './Wrapper';

export function RegisterScreen() {
  const t = useTranslate();
  const { error, isBusy, attempt } = useSignInAttempt(registerWithEmail);

  useEffect(() => void setScreen('registerScreen'), []);

  return (
    <Wrapper isBusy={isBusy}>
      <Form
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
        <FormButton title={t('registration.registerBtn')} />
        <FormErrorMessage error={error} />
      </Form>
    </Wrapper>
  );
}
