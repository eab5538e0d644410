import { PixelRatio } from 'react-native';

import { useScreenMetrics } from '@/platform/device/screen';
import { useScreenHeights } from '@/platform/device/useScreenHeights';

import { View } from '../kit/View';
import { BoxSkeleton, TextLineSkeleton } from './blocks';
import { ContentSkeleton } from './cards';

/** Skeleton of the scores by skin dimension: three boxes in a row, the last of which runs past the edge. */
export function DimensionLoader() {
  const { width } = useScreenMetrics();
  return (
    <View row gap="md" aria-hidden style={{ width: width - 24 }}>
      <BoxSkeleton width="38%" height={120} />
      <BoxSkeleton width="38%" height={120} />
      <BoxSkeleton width="38%" height={120} />
    </View>
  );
}

/** Skeleton of a whole result card. */
export function ResultLoad() {
  const { width_full, height, isLargeScreen } = useScreenMetrics();
  const { locHeightWithSafeArea } = useScreenHeights();
  const side = PixelRatio.getPixelSizeForLayoutSize(0.085 * locHeightWithSafeArea);
  const size = isLargeScreen
    ? { width: 0.75 * width_full - 24, height: 0.85 * height }
    : { width: width_full - 24, height: '100%' as const };
  return (
    <View hidden selfCenter aria-hidden br="br60" bg="$backgroundDefaultLight" paddingV="xl" style={size}>
      <View flex spread gap="md" marginH="pagePad" marginV="lg">
        <View gap="md">
          <TextLineSkeleton width="60%" lineHeight={30} />
          <TextLineSkeleton lines={2} />
        </View>
        <View centerH>
          <BoxSkeleton width={side} height={side} />
        </View>
        <ContentSkeleton lines={3} />
        <DimensionLoader />
      </View>
    </View>
  );
}
