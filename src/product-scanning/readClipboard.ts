import { clipboard } from '@/platform/clipboard/clipboard';

/** The copied text. A browser that keeps it to itself counts as an empty clipboard: the user can still paste by hand. */
export const readClipboard = (): Promise<string> => clipboard.read().catch(() => '');
