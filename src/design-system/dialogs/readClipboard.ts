import { t } from '@/language/t';
import { clipboard } from '@/platform/clipboard/clipboard';
import { showActionError } from '@/server-access/toasts/toasts';

/** The copied text; undefined, with a message, if the browser or the user doesn't allow reading it. */
export async function readClipboard(): Promise<string | undefined> {
  try {
    return await clipboard.read();
  } catch {
    showActionError(t('controls.messages.clipboardNotRead'));
    return undefined;
  }
}
