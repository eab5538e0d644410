import { Platform } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { Text } from '@/design-system/kit/Text';
import { isPlainPage } from '@/platform/device/isPlainPage';

import { faceScannerImages, type FaceRegion } from './faceRegions';
import { navToSettings } from './navToSettings';
import { words } from './words';

interface AccessTextBarcodeProps {
  hasPermission?: boolean;
  hasFailed?: boolean;
  /** The part of the face to photograph; undefined when the camera is for products. */
  region?: FaceRegion;
}

/** In place of a camera: why there is no live picture, or that its use is being asked for. */
export function AccessTextBarcode({ hasPermission, hasFailed, region }: AccessTextBarcodeProps) {
  const t = useTranslate();
  const picture = region ? faceScannerImages[region] : 'scan';
  if (hasFailed) return <StateScreen picture={picture} subtitle={t(words.cameraFailed)} />;
  if (isPlainPage()) return <StateScreen picture={picture} subtitle={t(words.cameraNeedsHttps)} />;
  if (hasPermission !== false) {
    return (
      <Text center color="$textNeutral" padding="xl" role="status">
        {t('scanScreen.cameraPermissionReq')}
      </Text>
    );
  }
  // No page can open the browser's settings.
  if (Platform.OS === 'web') return <StateScreen picture={picture} subtitle={t(words.cameraRefused)} />;
  return (
    <StateScreen
      picture={picture}
      subtitle={region ? t(words.noAccess) : t('barcodeScreen.noAccess')}
      buttonLabel={t('barcodeScreen.noAccessSettings')}
      onPress={() => void navToSettings()}
    />
  );
}
