import { i18n } from '@/language/i18n';
import { t } from '@/language/t';
import { networkState } from '@/platform/network/network';

import { serverReason } from './httpClient';

/** The server refuses in English: whoever reads another language is told in general that it didn't work. */
export const shownReason = (error: unknown): string | undefined =>
  i18n.getState().language === 'en' ? serverReason(error) : undefined;

/** Why a service failed, for people: what it says itself is for the log. */
export function whyItFailed(error: unknown): string {
  console.warn(error);
  return t(networkState().isConnected === false ? 'deviceOfflineError' : 'genericError');
}
