import { Button } from '@/design-system/kit/Button';
import { Image } from '@/design-system/kit/Image';
import { useGetBackgroundColor } from '@/design-system/colors/useGetBackgroundColor';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { t } from '@/language/t';

/** Shown instead of the app after an error that no screen caught; its button restarts the app. */
export function ErrorView({ onRestart }: { onRestart: () => void }) {
  return (
    <View flex center padding="pagePad" bg={useGetBackgroundColor()} role="alert">
      <View center gap="lg" padding="xl" rounded bg="$backgroundDefaultLight" shadow="sh30">
        <Image picture="emptyState" style={{ width: 240, height: 240 }} />
        <Text type="text65M" center>
          {t('controls.messages.crashed')}
        </Text>
        <Button label={t('controls.messages.startAgain')} onPress={onRestart} />
      </View>
    </View>
  );
}
