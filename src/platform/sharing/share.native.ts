import { Platform, Share } from 'react-native';

import type { Shareable, ShareOutcome } from './share';

export async function share({ message, url, title }: Shareable): Promise<ShareOutcome> {
  // Android's sheet takes a text only, so the address has to stand in it.
  const text = Platform.OS === 'android' && url && !message.includes(url) ? `${message}\n${url}` : message;
  const outcome = await Share.share({ message: text, url, title });
  const shared = outcome.action === Share.sharedAction;
  return { shared, target: (shared && outcome.activityType) || undefined };
}
