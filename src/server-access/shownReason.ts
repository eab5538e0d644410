import { i18n } from '@/language/i18n';
import { t } from '@/language/t';
import { networkState } from '@/platform/network/network';

import { metLimit, serverReason } from './httpClient';
import { words } from './words';

/** Limits that only the user can do something about. A refusal of the server names the one that was met. */
const limits = {
  records: words.full,
  comparedProducts: words.tooManyCompared,
  conversation: words.fullConversation,
};

export type Limit = keyof typeof limits;

/** The limit that somebody has met, in whatever language. */
export function fullReason(error: unknown): string | undefined {
  const limit = metLimit(error);
  return limit && Object.hasOwn(limits, limit) ? t(limits[limit as Limit]) : undefined;
}

/** The server refuses in English: whoever reads another language is told in general that it didn't work. */
export const shownReason = (error: unknown): string | undefined =>
  fullReason(error) ?? (i18n.getState().language === 'en' ? serverReason(error) : undefined);

/** What the cloud, a browser or a phone says of its failure is English too. */
export const ownWords = (error: unknown): string =>
  i18n.getState().language === 'en' && error instanceof Error ? error.message : whyItFailed(error);

/** Why a service failed, for people: what it says itself is for the log. */
export function whyItFailed(error: unknown): string {
  console.warn(error);
  return t(networkState().isConnected === false ? 'deviceOfflineError' : 'genericError');
}
