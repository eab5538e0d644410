import { Platform, Share } from 'react-native';

import type { Shareable, ShareOutcome } from './share';
import { wholeText } from './wholeText';

export async function share(shareable: Shareable): Promise<ShareOutcome> {
  const message = Platform.OS === 'android' ? wholeText(shareable) : shareable.message;
  const outcome = await Share.share({ ...shareable, message });
  const shared = outcome.action === Share.sharedAction;
  return { shared, target: (shared && outcome.activityType) || undefined };
}
