import { useTranslate } from '@/language/useTranslate';
import { useKitMode } from '@/design-system/colors/colorMode';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { BlurredPanel } from '@/design-system/overlays/BlurredPanel';

import { AnalyzeButton } from './AnalyzeButton';

/** Where a scan's photos and texts would stand: what they would look like, and the way to them. */
export function FaceScannerAnalyzeBox({ navToReanalyze }: { navToReanalyze: () => void }) {
  const t = useTranslate();
  const isDark = useKitMode() === 'dark';
  return (
    <Card hidden padding={0} marginH="pagePad" style={{ height: 300 }}>
      <Image
        picture="description_prev"
        contentFit="cover"
        // As bright as it is it would turn the dark card grey.
        style={{ width: '100%', height: '100%', opacity: isDark ? 0.35 : 1 }}
      />
      {/* Like the result behind frosted glass. */}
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
