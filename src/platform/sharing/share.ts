import { clipboard } from '../clipboard/clipboard';
import { wholeText } from './wholeText';

export interface Shareable {
  message: string;
  url?: string;
  title?: string;
}

export interface ShareOutcome {
  /** False when the user closed the sheet. */
  shared: boolean;
  /**
   * The program that received the text, where the system tells. Browsers don't: it is "browser", or "clipboard" when
   * the text was copied for lack of a share sheet. Android doesn't even tell whether the sheet was closed.
   */
  target?: string;
}

/** Opens the system's share sheet; browsers without one copy the text and its address. */
export async function share(shareable: Shareable): Promise<ShareOutcome> {
  if (!navigator.share) {
    await clipboard.write(wholeText(shareable));
    return { shared: true, target: 'clipboard' };
  }
  const { message, url, title } = shareable;
  try {
    await navigator.share({ text: message, url, title });
    return { shared: true, target: 'browser' };
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return { shared: false };
    throw error;
  }
}
