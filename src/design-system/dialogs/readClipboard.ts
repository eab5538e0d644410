import { clipboard } from '@/platform/clipboard/clipboard';
import { ownWords } from '@/server-access/shownReason';
import { showActionError } from '@/server-access/toasts/toasts';

/** The copied text; undefined, with a message, if the browser or the user doesn't allow reading it. */
export async function readClipboard(): Promise<string | undefined> {
  try {
    return await clipboard.read();
  } catch (error) {
    showActionError(ownWords(error));
    return undefined;
  }
}
