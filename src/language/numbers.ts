import { i18n } from './i18n';
import type { LanguageCode } from './languages';

/** The languages with a decimal point; all others have a decimal comma. */
const withPoint: readonly LanguageCode[] = ['en', 'ja', 'ko'];
const writesPoint = () => withPoint.includes(i18n.getState().language);

/**
 * A number as the interface language writes it, rounded: 4.25 reads "4.3", in German "4,3". A text keeps its decimals.
 */
export function formatNumber(value: number | string): string {
  const text = typeof value === 'string' ? value : String(Math.round(value * 10) / 10);
  return writesPoint() ? text : text.replace('.', ',');
}

/** A price without its currency, whole or with both decimals: nobody writes "12.5 euros". */
export const formatPrice = (price: number): string =>
  formatNumber(Number.isInteger(price) ? price : price.toFixed(2));

/** A price with its currency: "12€", in German and Spanish "12 €"; letters stand apart everywhere: "12 zł". */
export const withCurrency = (amount: string, sign: string): string =>
  writesPoint() && !/\p{L}/u.test(sign) ? `${amount}${sign}` : `${amount}\u00a0${sign}`;

export const formatPercent = (value: number | string): string => `${formatNumber(value)}%`;
