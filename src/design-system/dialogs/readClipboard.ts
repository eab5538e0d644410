import { i18n } from '@/language/i18n';
import { clipboard } from '@/platform/clipboard/clipboard';
import { showActionError } from '@/server-access/toasts/toasts';

/** The copied text. A browser asks before it hands that over, and people may say no: then undefined, with a message. */
export async function readClipboard(): Promise<string | undefined> {
  try {
    return await clipboard.read();
  } catch (error) {
    // Browsers give their reasons in English.
    const isUnderstood = i18n.getState().language === 'en' && error instanceof Error;
    showActionError(isUnderstood ? error.message : undefined);
    return undefined;
  }
}
