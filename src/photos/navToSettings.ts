import { t } from '@/language/t';
import { showAlert } from '@/design-system/overlays/showAlert';
import { openAppSettings } from '@/platform/web-pages/openAddress';

/** Opens the system's page about the app, where permissions that were refused can be given. */
export async function navToSettings(): Promise<void> {
  const isOpen = await openAppSettings().catch(() => false);
  if (!isOpen) showAlert(t('controls.messages.error'), t('controls.messages.settingsNotOpened'));
}
