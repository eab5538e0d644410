import { useTranslate } from '@/language/useTranslate';

import { Button } from './Button';

/** The cross at the end of a dialog's head. */
export function CloseButton({ onPress }: { onPress?: () => void }) {
  const t = useTranslate();
  return (
    <Button
      ghost
      icon="close"
      iconColor="$iconDefault"
      aria-label={t('close')}
      onPress={onPress}
      style={{ width: 44, paddingHorizontal: 0 }}
    />
  );
}
