import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { useTranslate } from '@/language/useTranslate';
import { StateScreen } from '@/design-system/kit/StateScreen';

import type { AuthStackParams } from '@/routing/routes';

/** Where the app opens when the content server didn't let the signed-in user in. */
export function OfflineScreen({ navigation }: NativeStackScreenProps<AuthStackParams, 'OfflineScreen'>) {
  const t = useTranslate();
  return (
    <StateScreen
      title={t('controls.messages.oops')}
      subtitle={t('offlineError')}
      buttonLabel={t('reconnect')}
      onPress={() => navigation.replace('Welcome')}
    />
  );
}
