import { useTranslate } from '@/language/useTranslate';
import { useKitMode } from '@/design-system/colors/colorMode';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { BlurredPanel } from '@/design-system/overlays/BlurredPanel';

import { AnalyzeButton } from './AnalyzeButton';

/** For users without a scan: a blurred example of a result, and the button that opens the face scanner. */
export function FaceScannerAnalyzeBox({ navToReanalyze }: { navToReanalyze: () => void }) {
  const t = useTranslate();
  const isDark = useKitMode() === 'dark';
  return (
    <Card hidden padding={0} marginH="pagePad" style={{ height: 300 }}>
      <Image
        picture="description_prev"
        contentFit="cover"
        // Dimmed in dark mode, where the bright picture would turn the card grey.
        style={{ width: '100%', height: '100%', opacity: isDark ? 0.35 : 1 }}
      />
      <BlurredPanel style={{ position: 'absolute', inset: 0 }}>
        <View fill bg="$backgroundNeutral" style={{ opacity: 0.3 }} />
        <View flex center gap="lg" padding="xl">
          <View
            center
            br="br100"
            bg="$backgroundDefaultLight"
            shadow="sh10"
            style={{ width: 76, height: 76 }}
          >
            <Icon name="camera" size={42} color="$textPrimary" />
          </View>
          <Text type="text70M" lineHeight={22} center numberOfLines={3} style={{ maxWidth: 320 }}>
            {t('faceScanner.faceProfileBanner.body')}
          </Text>
          <AnalyzeButton onPress={navToReanalyze} />
        </View>
      </BlurredPanel>
    </Card>
  );
}
