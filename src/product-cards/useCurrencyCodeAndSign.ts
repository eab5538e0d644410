import { useStoredString } from '@/platform/storage/storedValues';
import { currencyCodeToSign } from '@/product-knowledge/currencyCodeToSign';
import { determinedCurrencyCode } from '@/product-knowledge/prices';

/** The currency in which prices are shown; it follows the user's choice at once. */
export function useCurrencyCodeAndSign() {
  useStoredString('app.currency');
  const code = determinedCurrencyCode();
  return { determinedCurrencyCode: code, currencySign: currencyCodeToSign(code) };
}
