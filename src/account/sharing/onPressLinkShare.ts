import { t } from '@/language/t';
import { showAlert } from '@/design-system/overlays/showAlert';
import { share } from '@/platform/sharing/share';
import { showSuccess } from '@/server-access/toasts/toasts';

/**
 * Opens the system's share sheet; where there is none, the message with its link is copied. Returns the app that the
 * user has chosen, if the system tells.
 */
export async function shareLink(message: string, url: string): Promise<string | undefined> {
  try {
    const { target } = await share({ message, url, title: 'Velora' });
    if (target === 'clipboard') showSuccess(t('controls.messages.linkCopied'));
    return target;
  } catch (error) {
    console.warn('Sharing failed:', error);
    showAlert(t('controls.messages.linkNotShared'), url);
    return undefined;
  }
}

export const onPressLinkShare = (title = '', link: string): Promise<unknown> =>
  shareLink(`Velora 📲 | ${title} 🦄 | ${link}`, link);
