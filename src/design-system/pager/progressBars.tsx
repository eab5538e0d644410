import { HeaderHeightContext } from '@react-navigation/elements';
import { useContext } from 'react';
import { StyleSheet, type DimensionValue } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { useScreenMetrics } from '@/platform/device/screen';

import type { GroundToken } from '../colors/colorTable';
import { ProgressBar } from '../progress/ProgressBar';
import { Button } from '../kit/Button';
import { useInsets } from '../kit/useInsets';
import { View } from '../kit/View';
import type { PagerBarProps } from './pagerRoute';

interface ReachedProps extends PagerBarProps {
  width: DimensionValue;
  height: number;
  track: GroundToken;
}

/** How far the pager has come. The bar can't be pressed: the pages are changed by other means. */
function Reached({ routes, index, width, height, track }: ReachedProps) {
  const t = useTranslate();
  const percent = routes.length === 0 ? 0 : ((index + 1) * 100) / routes.length;
  return (
    <View
      role="progressbar"
      aria-label={t('controls.page', { n: index + 1, total: routes.length })}
      aria-valuenow={Math.round(percent)}
      style={{ width }}
    >
      <ProgressBar value={percent} height={height} color="$backgroundPrimaryHeavy" track={track} />
    </View>
  );
}

export function ProgressBarIndicator(bar: PagerBarProps) {
  const { w } = useScreenMetrics();
  return (
    <View center paddingH="lg" marginB="md">
      <Reached {...bar} width={w(55)} height={8} track="$backgroundNeutralMedium" />
    </View>
  );
}

export function TabBarWithDotsAndButtons(bar: PagerBarProps) {
  const t = useTranslate();
  const { top } = useInsets();
  // No back button below a navigator's header, which covers it and would take the press.
  const isCovered = Boolean(useContext(HeaderHeightContext));
  const before = isCovered ? undefined : bar.routes[bar.index - 1];
  return (
    <View
      center
      marginH="xl"
      marginB="xl"
      paddingH="2xl"
      style={{ marginTop: top ? Math.max(0, top / 2 - 3) : 28 }}
    >
      {/* A way back for those who can't swipe. */}
      {before && (
        <Button
          ghost
          icon="chev_left"
          aria-label={t('goBack')}
          onPress={() => bar.jumpTo(before.key)}
          style={styles.back}
        />
      )}
      <Reached {...bar} width="90%" height={6} track="$backgroundPrimaryMedium" />
    </View>
  );
}

const styles = StyleSheet.create({
  // Centred on the progress bar, which is 6 high.
  back: { position: 'absolute', left: -16, top: -19 },
});
