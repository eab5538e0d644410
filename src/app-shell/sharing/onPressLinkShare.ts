import { showAlert } from '@/design-system/kit/showAlert';
import { share } from '@/platform/sharing/share';

/** Opens the system's share sheet for a link; where there is none, the link is copied. */
export async function onPressLinkShare(title = '', link: string): Promise<void> {
  try {
    await share({ message: `Velora 📲 | ${title} 🦄 | ${link}`, url: link, title: 'Velora' });
  } catch (error) {
    showAlert(error instanceof Error ? error.message : String(error));
  }
}
