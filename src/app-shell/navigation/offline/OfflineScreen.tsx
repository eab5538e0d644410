import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { useTranslate } from '@/app-shell/language/useTranslate';

import type { AuthStackParams } from '../routes';
import { OfflinePage } from './OfflinePage';

/** Where the app opens when the content server didn't let the signed-in user in. */
export function OfflineScreen({ navigation }: NativeStackScreenProps<AuthStackParams, 'OfflineScreen'>) {
  const t = useTranslate();
  return (
    <OfflinePage
      subtitle={t('offlineError')}
      buttonLabel={t('reconnect')}
      onPress={() => navigation.replace('Welcome')}
    />
  );
}
