import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { useTranslate } from '@/language/useTranslate';
import { useDaysToExpire } from '@/saved-products/useDaysToExpire';

import { useGetProductChat } from '../../selectors';

/** Warns that the opened product on the user's shelf has expired or soon will. */
export function ExpiryBox({ isScan }: { isScan: boolean }) {
  const t = useTranslate();
  const days = useDaysToExpire(useGetProductChat().id, isScan);
  if (days === undefined) return null;
  return days < 0 ? (
    <SemanticBox type="error" mx={0} message={t('expirationExpired')} />
  ) : (
    <SemanticBox type="warning" mx={0} message={t('expInfo', { days, count: days })} />
  );
}
