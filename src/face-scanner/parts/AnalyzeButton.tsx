import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';

/** Opens the scanner; the same on every screen that offers it. */
export function AnalyzeButton({ onPress }: { onPress: () => void }) {
  const t = useTranslate();
  return (
    <Button
      selfCenter
      size="large"
      bg="$backgroundSuccessHeavy"
      icon="sparkle"
      iconRight
      label={t('faceScanner.analyzeBtn')}
      onPress={onPress}
    />
  );
}
