import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { passwordReset } from '@/account/session/emailAccount';
import { FormButton } from '@/design-system/form/FormButton';
import { Text } from '@/design-system/kit/Text';

import type { AuthStackParams } from '@/routing/routes';
import { EmailField, SignInError, SignInForm } from './SignInForm';
import { recoveryRules } from './signInRules';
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
      <Text color="$textPrimary">{t('registration.recover')}</Text>
      <SignInForm
        initialValues={{ email: '' }}
        rules={recoveryRules}
        onSubmit={({ email }) => void recover(email)}
      >
        <EmailField autoFocus />
        <SignInError error={error} />
        <FormButton label={t('registration.reset')} busy={isBusy} />
      </SignInForm>
    </Wrapper>
  );
}
