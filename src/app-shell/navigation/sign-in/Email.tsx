import { useTranslate } from '@/language/useTranslate';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Sheet } from '@/design-system/overlays/Sheet';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

import { RegistrationBtn } from './RegistrationBtn';

interface EmailProps {
  onRegister: () => void;
  onSignIn: () => void;
}

/** Asks for new or existing users before a form is shown. */
export function Email({ onRegister, onSignIn }: EmailProps) {
  const t = useTranslate();
  const { isOpen, onOpen, onClose } = useDisclose();
  const closeAnd = (action: () => void) => () => {
    onClose();
    action();
  };
  return (
    <>
      <RegistrationBtn type="emailContinue" onPress={onOpen} />
      <Sheet isOpen={isOpen} onClose={onClose} label={t('registration.emailContinue')}>
        <View gap="2xl" paddingV="xl">
          <View centerH gap="md">
            <Text type="text80M">{t('registration.notRegistered')}</Text>
            <RegistrationBtn type="register" onPress={closeAnd(onRegister)} />
          </View>
          <View centerH gap="md">
            <Text type="text80M">{t('registration.registered')}</Text>
            <RegistrationBtn type="login" onPress={closeAnd(onSignIn)} />
          </View>
        </View>
      </Sheet>
    </>
  );
}
