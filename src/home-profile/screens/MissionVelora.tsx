import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { useGetBackgroundColor } from '@/design-system/colors/useGetBackgroundColor';
import { GradientView } from '@/design-system/backgrounds/GradientView';
import { IconButton } from '@/design-system/kit/IconButton';
import { pageWidth } from '@/design-system/page/Page';
import { ScreenSeparator } from '@/design-system/page/ScreenSeparator';
import { TextBold } from '@/design-system/texts/TextBold';
import { Card } from '@/design-system/kit/Card';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { useInsets } from '@/design-system/kit/useInsets';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';
import { setScreen } from '@/server-access/reporting/clicks';

import type { ProfileRoutes } from '../routes';

type Props = NativeStackScreenProps<ProfileRoutes['ProfileStack'], 'MissionVelora'>;

/** Why there is Velora. On wide screens the picture runs from edge to edge, and the text stays in a column. */
export function MissionVelora({ navigation }: Props) {
  const t = useTranslate();
  const { w } = useScreenMetrics();
  const { top } = useInsets();
  useEffect(() => setScreen('missionScreen'), []);
  return (
    <View flex bg={useGetBackgroundColor()}>
      <ScrollView tabIndex={0} contentContainerStyle={{ paddingBottom: 22 }}>
        <GradientView gradient="lavenderSky" extraStyle={{ flex: undefined }}>
          <View center style={{ paddingTop: top + 24, paddingBottom: 62 }}>
            <Image
              picture="onboarding_1"
              contentFit="cover"
              contentPosition="top"
              style={{ width: w(60), height: w(60) }}
            />
          </View>
        </GradientView>
        <View gap="xl" paddingH="pagePad" style={styles.column}>
          <Card centerH padding="xl">
            <Text type="text50M" color="$textPrimary" center heading={1}>
              {t('supportUs.mission')} 🚀
            </Text>
            <ScreenSeparator space="lg" />
            <Text type="text70R" italic center color="$textNeutralHeavy">
              {t('supportUs.missionShort')}
            </Text>
          </Card>
          <TextBold thinBold marginH={12} lineHeight={24} text={t('supportUs.missionFull')} />
        </View>
      </ScrollView>
      <IconButton
        iconName="close"
        aria-label={t('close')}
        onPress={navigation.goBack}
        extraStyle={{ position: 'absolute', top, right: 5 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: pageWidth, alignSelf: 'center', marginTop: -50 },
});
