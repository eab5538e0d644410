import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';

import { ScreenGround } from './ScreenGround';

/** Shown in place of a screen that failed, or whose code didn't arrive. */
export function ScreenFailure({ onRetry }: { onRetry: () => void }) {
  const t = useTranslate();
  return (
    <ScreenGround>
      <Text type="text70M" center role="alert">
        {t('genericError')}
      </Text>
      <Button label={t('tryAgain')} icon="refresh" onPress={onRetry} />
    </ScreenGround>
  );
}
