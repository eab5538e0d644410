import { t } from '@/language/t';
import { showAlert } from '@/design-system/overlays/showAlert';
import { openAppSettings } from '@/platform/web-pages/openAddress';
import { ownWords } from '@/server-access/shownReason';

/** Opens the system's page about the app, where permissions that were refused can be given. */
export async function navToSettings(): Promise<void> {
  try {
    if (!(await openAppSettings()))
      showAlert(t('controls.messages.error'), t('controls.messages.settingsNotOpened'));
  } catch (error) {
    showAlert(t('controls.messages.error'), ownWords(error));
  }
}
