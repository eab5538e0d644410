import { deviceLocale } from '@/platform/locale/deviceLocale';
import { useStoredString } from '@/platform/storage/storedValues';
import { currencyCodeToSign } from '@/product-knowledge/currencyCodeToSign';

/** The currency in which prices are shown; it follows the user's choice at once. */
export function useCurrencyCodeAndSign() {
  const [chosen] = useStoredString('app.currency');
  const determinedCurrencyCode = chosen || deviceLocale().currencyCode || 'EUR';
  return { determinedCurrencyCode, currencySign: currencyCodeToSign(determinedCurrencyCode) };
}
