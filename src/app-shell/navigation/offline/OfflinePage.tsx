import { Button } from '@/design-system/kit/Button';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';

interface OfflinePageProps {
  subtitle: string;
  buttonLabel: string;
  isBusy?: boolean;
  onPress: () => void;
}

export function OfflinePage({ subtitle, buttonLabel, isBusy, onPress }: OfflinePageProps) {
  return (
    <View flex center gap="lg" padding="pagePad" style={{ pointerEvents: 'box-none' }}>
      <Image picture="emptyState" style={{ width: 250, height: 250 }} />
      <Text type="text40BO" center role="heading" aria-level={1}>
        Oops
      </Text>
      <Text type="text70L" center color="$textNeutralHeavy" style={{ maxWidth: 480 }}>
        {subtitle}
      </Text>
      <Button label={buttonLabel} busy={isBusy} onPress={onPress} />
    </View>
  );
}
