import { t } from '@/language/t';
import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { showAlert } from '@/design-system/overlays/showAlert';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { openAppSettings } from '@/platform/web-pages/openAddress';

import { useGetNotificationStatus } from './notificationPermission';
import { registerForPushNotificationsAsync } from './pushRegistration';

async function openSettings() {
  // Browsers have no settings that a page could open, so the user is told what to do.
  if (!(await openAppSettings())) showAlert(t('simpleAlerts.enableNotifications'));
}

interface EnableNotificationsProps {
  /** Called before the settings of the phone open. */
  onClose?: () => void;
}

/** Only shown while notifications aren't allowed: asks for the permission, or says where to change it. */
export function EnableNotifications({ onClose }: EnableNotificationsProps) {
  const translate = useTranslate();
  const status = useGetNotificationStatus();
  const isRefused = status === 0;
  if (status > 0) return null;

  const enable = () => {
    if (isRefused) onClose?.();
    inBackground(isRefused ? openSettings() : registerForPushNotificationsAsync(), 'Notifications stay off');
  };
  const button = <Button selfCenter label={translate('enableNotifications')} onPress={enable} />;
  if (!isRefused) return button;
  return (
    <View gap="lg" padding="pagePad" br="br40" bg="$red">
      <Text center type="text80R" color="$textDanger" on="$red">
        {translate('globalModals.notificationsDisabled.body')}
      </Text>
      {button}
    </View>
  );
}
