import { ActivityIndicator, StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { useScreenMetrics } from '@/platform/device/screen';

import { useColor } from '../colors/colorMode';
import { Image } from '../kit/Image';
import { View } from '../kit/View';

/** The logo and a spinner, on a window with nothing to show yet. */
export function AppLoader() {
  const t = useTranslate();
  const { width_full, height, w } = useScreenMetrics();
  const color = useColor();
  return (
    <View flex role="progressbar" aria-label={t('loading')} style={{ width: width_full, height }}>
      <Image picture="splash_logo" style={{ width: w(60), height: w(60) }} />
      <ActivityIndicator aria-hidden size="large" color={color('lightBlue40')} style={styles.spinner} />
    </View>
  );
}

const styles = StyleSheet.create({
  spinner: { position: 'absolute', bottom: '15%', alignSelf: 'center' },
});
