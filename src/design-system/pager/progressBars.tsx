import { StyleSheet } from 'react-native';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { useScreenMetrics } from '@/platform/device/screen';

import { useInsets } from '../kit/useInsets';
import { View } from '../kit/View';
import { percentReached, type PagerBarProps } from './pagerRoute';

export function ProgressBarIndicator({ routes, index }: PagerBarProps) {
  const t = useTranslate();
  const { w } = useScreenMetrics();
  const percent = percentReached(index, routes.length);
  return (
    <View center paddingH="lg" marginB="md">
      <View
        hidden
        bg="$backgroundElevated"
        role="progressbar"
        aria-label={t('controls.page', { n: index + 1, total: routes.length })}
        aria-valuenow={percent}
        style={[styles.track, { width: w(55) }]}
      >
        <View bg="$backgroundPrimaryHeavy" style={[styles.fill, { width: `${percent}%` }]} />
      </View>
    </View>
  );
}

export function TabBarWithDotsAndButtons({ routes, index }: PagerBarProps) {
  const t = useTranslate();
  const { top } = useInsets();
  const percent = routes.length === 0 ? 0 : ((index + 1) / routes.length) * 100;
  return (
    <View center marginH="xl" marginB="xl" paddingH="2xl" style={{ marginTop: Math.max(0, top / 2 - 3) }}>
      <View
        hidden
        bg="$backgroundPrimaryMedium"
        role="progressbar"
        aria-label={t('controls.page', { n: index + 1, total: routes.length })}
        aria-valuenow={Math.round(percent)}
        style={styles.thinTrack}
      >
        <View bg="$backgroundPrimaryHeavy" style={[styles.thinFill, { width: `${percent}%` }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 8, borderRadius: 10 },
  fill: { height: '100%', borderRadius: 10 },
  thinTrack: { width: '90%', height: 6, borderRadius: 20 },
  thinFill: { height: '100%', borderRadius: 2 },
});
