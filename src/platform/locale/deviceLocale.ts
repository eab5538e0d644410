/*
 * Gathers the language, region and money format of the device's first locale, filling gaps in what
 * the system reports. Callers share one object until it expires; then the next call reads the
 * settings again.
 */
import { getLocales } from 'expo-localization';

import { currencyByRegion } from './currencyByRegion';

export interface DeviceLocale {
  languageTag: string;
  regionCode: string | null;
  currencyCode: string | null;
  currencySymbol: string | null;
  decimalSeparator: string;
}

function currencySymbolOf(languageTag: string, currency: string): string | null {
  try {
    const format = new Intl.NumberFormat(languageTag, { style: 'currency', currency });
    // Formatting 0 yields number and currency parts; only the currency part is kept.
    return format.formatToParts(0).find((part) => part.type === 'currency')?.value ?? null;
  } catch {
    // `Intl.NumberFormat` throws a RangeError for a malformed language tag or currency code.
    return null;
  }
}

let known: DeviceLocale | undefined;
let knownUntil = 0;

/**
 * The first language and region of the device's settings, cached for a second: reading them takes 0.2 ms, and every
 * price in a list needs them.
 */
export function deviceLocale(): DeviceLocale {
  // This clock doesn't jump when the device's time is changed, so the cache can't get stuck.
  const now = performance.now();
  if (!known || now > knownUntil) {
    known = readDeviceLocale();
    knownUntil = now + 1000;
  }
  return known;
}

function readDeviceLocale(): DeviceLocale {
  const locale = getLocales()[0];
  const languageTag = locale?.languageTag ?? 'en-US';
  const regionCode = locale?.regionCode ?? null;
  // Without a currency from the system, the region decides; if that is unknown too, the currency
  // and perhaps the symbol stay null.
  const currencyCode = locale?.currencyCode ?? currencyByRegion.get(regionCode ?? '') ?? null;
  return {
    languageTag,
    regionCode,
    currencyCode,
    currencySymbol: locale?.currencySymbol ?? (currencyCode && currencySymbolOf(languageTag, currencyCode)),
    decimalSeparator: locale?.decimalSeparator ?? '.',
  };
}
