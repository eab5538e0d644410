import { showAlert } from '@/design-system/kit/showAlert';
import { openAppSettings } from '@/platform/web-pages/openAddress';

/** Opens the system's page about the app, where permissions that were refused can be given. */
export async function navToSettings(): Promise<void> {
  try {
    if (!(await openAppSettings())) showAlert('Error', 'Cannot open settings.');
  } catch (error) {
    showAlert('Error', (error instanceof Error && error.message) || 'Error');
  }
}
