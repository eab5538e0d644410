import { formatPrice, withCurrency } from '@/language/numbers';
import { useStoredString } from '@/platform/storage/storedValues';
import { currencyCodeToSign } from '@/product-knowledge/shopping/currencyCodeToSign';
import { determinedCurrencyCode, priceConverter } from '@/product-knowledge/shopping/prices';

/** A euro price in the user's currency, as it is written there; nothing for no price. */
export function priceText(priceEuro: number | null | undefined): string | undefined {
  const price = priceConverter(priceEuro);
  if (!price) return undefined;
  const amount = formatPrice(price);
  const sign = currencyCodeToSign(determinedCurrencyCode());
  return sign === '$' ? `${sign}${amount}` : withCurrency(amount, sign);
}

/** `priceText` for components: it is updated when the user chooses another currency. */
export function usePriceString(priceEuro: number | null | undefined): string | undefined {
  useStoredString('app.currency');
  return priceText(priceEuro);
}
