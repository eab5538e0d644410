import { clipboard } from '@/platform/clipboard/clipboard';
import { ownWords } from '@/server-access/shownReason';
import { showActionError } from '@/server-access/toasts/toasts';

/** The copied text. A browser asks before it hands that over, and people may say no: then undefined, with a message. */
export async function readClipboard(): Promise<string | undefined> {
  try {
    return await clipboard.read();
  } catch (error) {
    showActionError(ownWords(error));
    return undefined;
  }
}
