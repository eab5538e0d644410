import { useTranslate } from '@/app-shell/language/useTranslate';
import { StateScreen } from '@/design-system/kit/StateScreen';

/** In place of results that didn't come. The search and its filters stay as they are. */
export function SearchFailure({ onRetry }: { onRetry: () => void }) {
  const t = useTranslate();
  return <StateScreen title={t('genericError')} buttonLabel={t('tryAgain')} onPress={onRetry} />;
}
