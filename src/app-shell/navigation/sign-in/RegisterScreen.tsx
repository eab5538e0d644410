import { useEffect, useState } from 'react';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { registerWithEmail } from '@/app-shell/session/emailAccount';
import { setScreen } from '@/server-access/reporting/clicks';

import { EmailField, Form, FormButton, FormErrorMessage, PasswordField } from './Form';
import { registrationRules, type RegistrationValues } from './formRules';
import { Wrapper } from './Wrapper';

export function RegisterScreen() {
  const t = useTranslate();
  const [error, setError] = useState('');
  const [isBusy, setBusy] = useState(false);

  useEffect(() => void setScreen('registerScreen'), []);

  const register = async ({ email, password }: RegistrationValues) => {
    setError('');
    setBusy(true);
    const outcome = await registerWithEmail(email, password);
    if (!outcome) return;
    setError(outcome.error);
    setBusy(false);
  };

  return (
    <Wrapper isBusy={isBusy}>
      <Form
        initialValues={{ email: '', password: '', confirmPassword: '' }}
        rules={registrationRules}
        onSubmit={(values) => void register(values)}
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
