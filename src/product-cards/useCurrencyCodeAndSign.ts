import { useStoredString } from '@/platform/storage/storedValues';
import { currencyCodeToSign } from '@/product-knowledge/shopping/currencyCodeToSign';
import { determinedCurrencyCode } from '@/product-knowledge/shopping/prices';

/** The currency in which prices are shown; it follows the user's choice at once. */
export function useCurrencyCodeAndSign() {
  useStoredString('app.currency');
  const code = determinedCurrencyCode();
  return { determinedCurrencyCode: code, currencySign: currencyCodeToSign(code) };
}
