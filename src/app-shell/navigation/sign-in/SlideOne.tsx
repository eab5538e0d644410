import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import type { PictureName } from '@/assets/pictures/pictures';
import { Button } from '@/design-system/kit/Button';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { useInsets } from '@/design-system/kit/useInsets';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';
import { setScreen } from '@/server-access/reporting/clicks';

export interface Slide {
  key: string;
  picture: PictureName;
  buttonText: string;
}

/** The ratio of height to width below which the text covers the picture, because there is no room beside it. */
const tallScreen = 2;

export function SlideOne({ slide, onContinue }: { slide: Slide; onContinue: () => void }) {
  const t = useTranslate();
  const { bottom } = useInsets();
  const { width_full, height, isLargeScreen } = useScreenMetrics();
  const isSmall = !isLargeScreen && height / width_full < tallScreen;
  const { heading, subheading } = t<{ heading: string; subheading: string }>(`registration.${slide.key}`, {
    returnObjects: true,
  });

  useEffect(() => void setScreen(slide.key), [slide.key]);

  return (
    <ScrollView style={isLargeScreen && styles.box} contentContainerStyle={styles.page}>
      <View flex hidden>
        <Image picture={slide.picture} contentFit="contain" contentPosition="top" style={styles.picture} />
      </View>
      <View gap="xl" padding="xl" style={{ paddingBottom: bottom + 32 }}>
        <View gap="md" padding="md" br="br60" bg={isSmall ? '$overlayImage' : undefined}>
          <Text type={isSmall ? 'text40BO' : 'text30BO'} color="$textPrimary" center heading={1}>
            {heading}
          </Text>
          <Text
            type={isSmall ? 'text70R' : 'text65R'}
            lineHeight={isSmall ? 20 : 24}
            color="$textNeutralHeavy"
            center
          >
            {subheading}
          </Text>
        </View>
        <Button size="large" bg="$backgroundSuccessHeavy" label={t(slide.buttonText)} onPress={onContinue} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  box: { width: '100%', maxWidth: 620, alignSelf: 'center' },
  // The illustration is in the upper half of the picture file: it is shown as large as fits above the text, up to the
  // edges.
  picture: { position: 'absolute', top: 0, left: '-9%', width: '118%', height: '190%' },
});
