import { useTranslate } from '@/language/useTranslate';
import { Button } from '@/design-system/kit/Button';

/** The button that opens the face scanner, the same on every screen. */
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
