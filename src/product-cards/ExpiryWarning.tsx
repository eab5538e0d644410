import { useTranslate } from '@/language/useTranslate';
import { View } from '@/design-system/kit/View';
import { useDaysToExpire } from '@/saved-products/useDaysToExpire';

import { ExpiryBadge } from './badges';

interface ExpiryWarningProps {
  product_id: number;
  is_scan: boolean;
}

/** The shelf's badge on a product in use, once it is time to think of another one. */
export function ExpiryWarning({ product_id, is_scan }: ExpiryWarningProps) {
  const t = useTranslate();
  const days = useDaysToExpire(product_id, is_scan);
  if (days === undefined) return null;
  const label = days < 0 ? t('expirationExpired') : t('expInfo', { days, count: days });
  return (
    <View row role="img" aria-label={label}>
      <ExpiryBadge daysToExpire={days} />
    </View>
  );
}
