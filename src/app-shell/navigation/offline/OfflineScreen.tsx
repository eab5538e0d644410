import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { useTranslate } from '@/language/useTranslate';
import { StateScreen } from '@/design-system/loading/StateScreen';

import type { AuthStackParams } from '@/routing/routes';

/** The first screen if the content server refused the signed-in user. */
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
