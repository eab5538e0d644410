import { showAlert } from '@/design-system/overlays/showAlert';
import { t } from '@/language/t';

import { words } from './words';

/** Tells the user, whose text has to stay in its field: the server would never take it. */
export function isTooLong(message: string): boolean {
  if (message.length <= 20_000) return false;
  showAlert(t(words.tooLong));
  return true;
}
