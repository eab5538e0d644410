import { deviceLocale } from '@/platform/locale/deviceLocale';
import { storage } from '@/platform/storage/storage';

import { exchangeRates } from './exchangeRates';

type Price = number | null | undefined;

/** The currency that the user picked, else the device's own, where prices can be converted to it. */
export function determinedCurrencyCode(): string {
  const wanted = storage.getString('app.currency') || deviceLocale().currencyCode || '';
  return wanted in exchangeRates ? wanted : 'EUR';
}

/** Rounds a price to cents as people would: 1.005 becomes 1.01, although the floating-point number is smaller. */
export function roundToCents(price: number): number {
  const [digits, exponent = '0'] = String(price).split('e');
  return Math.round(Number(`${digits}e${Number(exponent) + 2}`)) / 100;
}

const rateOf = (currency: string) => exchangeRates[currency]!;

/** A stored euro price in the display currency. */
export function priceConverter(priceInEuro: Price): Price {
  if (!priceInEuro) return priceInEuro;
  return roundToCents(priceInEuro * rateOf(determinedCurrencyCode()));
}

/** A price that the user typed, in euro. */
export function priceConverterToEuro(price: Price): Price {
  const currency = determinedCurrencyCode();
  if (!price || currency === 'EUR') return price;
  return roundToCents(price / rateOf(currency));
}
