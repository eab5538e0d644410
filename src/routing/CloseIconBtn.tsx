import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';

export function CloseIconBtn({ goBack, size = 20 }: { goBack: () => void; size?: number }) {
  const t = useTranslate();
  return (
    <Button
      ghost
      icon="close"
      iconSize={size}
      iconColor="$body"
      padding="xs"
      marginH="md"
      aria-label={t('close')}
      onPress={goBack}
    />
  );
}
