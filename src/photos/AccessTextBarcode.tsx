import { Platform } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { StateScreen } from '@/design-system/kit/StateScreen';
import { Text } from '@/design-system/kit/Text';
import { isPlainPage } from '@/platform/device/isPlainPage';

import { navToSettings } from './navToSettings';
import { words } from './words';

/** In place of a camera while its use is being asked for, or after that was refused. */
export function AccessTextBarcode({ hasPermission }: { hasPermission?: boolean }) {
  const t = useTranslate();
  if (isPlainPage()) return <StateScreen picture="scan" subtitle={t(words.cameraNeedsHttps)} />;
  if (hasPermission !== false) {
    return (
      <Text center color="$textNeutral" padding="xl" role="status">
        {t('scanScreen.cameraPermissionReq')}
      </Text>
    );
  }
  // No page can open the browser's settings.
  if (Platform.OS === 'web') return <StateScreen picture="scan" subtitle={t(words.cameraRefused)} />;
  return (
    <StateScreen
      picture="scan"
      subtitle={t('barcodeScreen.noAccess')}
      buttonLabel={t('barcodeScreen.noAccessSettings')}
      onPress={() => void navToSettings()}
    />
  );
}
