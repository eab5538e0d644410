import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { passwordReset } from '@/account/session/emailAccount';

import type { AuthStackParams } from '@/routing/routes';
import { EmailField, Form, FormButton, FormErrorMessage } from './Form';
import { recoveryRules } from './formRules';
import { Wrapper } from './Wrapper';

export function ForgotPasswordScreen({
  navigation,
}: NativeStackScreenProps<AuthStackParams, 'ForgotPassword'>) {
  const t = useTranslate();
  const [error, setError] = useState('');
  const [isBusy, setBusy] = useState(false);

  const recover = async (email: string) => {
    setError('');
    setBusy(true);
    const outcome = await passwordReset(email);
    setBusy(false);
    if (outcome) setError(outcome.error);
    else navigation.goBack();
  };

  return (
    <Wrapper>
      <Form initialValues={{ email: '' }} rules={recoveryRules} onSubmit={({ email }) => void recover(email)}>
        <EmailField autoFocus />
        <FormErrorMessage error={error} />
        <FormButton title={t('registration.reset')} isBusy={isBusy} />
      </Form>
    </Wrapper>
  );
}
