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

/** Tells the user which limit a refused request has met, in every language of the app. */
export function fullReason(error: unknown): string | undefined {
  const limit = metLimit(error);
  return limit && Object.hasOwn(limits, limit) ? t(limits[limit as Limit]) : undefined;
}

/** The server's reason for a refusal. It is English, so in other languages only the limits are named. */
export const shownReason = (error: unknown): string | undefined =>
  fullReason(error) ?? (i18n.getState().language === 'en' ? serverReason(error) : undefined);

/**
 * What the cloud, the browser or the phone says of a failure; only the cloud knows, for instance, what a password must
 * hold. Such messages are English, so other languages get the text of the feature, or else a general one.
 */
export const messageOf = (error: unknown, translated?: string): string =>
  i18n.getState().language === 'en' && error instanceof Error
    ? error.message
    : (translated ?? whyItFailed(error));

/** Why a service failed, in words for the user; the error's own message only goes to the log. */
export function whyItFailed(error: unknown): string {
  console.warn(error);
  return t(networkState().isConnected === false ? 'deviceOfflineError' : 'genericError');
}
