import { showAlert } from '@/design-system/overlays/showAlert';
import { t } from '@/language/t';

import { words } from './words';

/** Whether a message is longer than the server takes. The user is told, and the text should stay in its field. */
export function isTooLong(message: string): boolean {
  if (message.length <= 20_000) return false;
  showAlert(t(words.tooLong));
  return true;
}
