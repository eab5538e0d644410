import { deviceLocale } from '@/platform/locale/deviceLocale';
import { storage } from '@/platform/storage/storage';

import { exchangeRates } from './exchangeRates';
import { determinedCurrencyCode, priceConverter, priceConverterToEuro, roundToCents } from './prices';

const choose = (currency: string) => storage.set('app.currency', currency);

it.each([
  [1.005, 1.01],
  [2.675, 2.68],
  [10, 10],
  [1e-7, 0],
])('rounds %d to cents as written', (price, expected) => {
  expect(roundToCents(price)).toBe(expected);
});

it('converts there and back with the currency of the moment', () => {
  choose('EUR');
  expect([priceConverter(30), priceConverterToEuro(10.123)]).toEqual([30, 10.123]);
  choose('PLN');
  const zloty = priceConverter(30);
  expect(zloty).toBe(30 * exchangeRates.PLN!);
  expect(priceConverterToEuro(zloty)).toBe(30);
});

it('keeps nothing and 0, and stays with euros where a currency has no rate', () => {
  choose('XAU');
  expect(determinedCurrencyCode()).toBe('EUR');
  expect([0, null, undefined, 12.5].map(priceConverter)).toEqual([0, null, undefined, 12.5]);
  expect([0, null, undefined, 12.5].map(priceConverterToEuro)).toEqual([0, null, undefined, 12.5]);
});

it('falls back from an empty choice to the currency of the device', () => {
  choose('');
  expect(determinedCurrencyCode()).toBe(deviceLocale().currencyCode ?? 'EUR');
});
