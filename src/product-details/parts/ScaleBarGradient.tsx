import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { useColor } from '@/design-system/colors/colorMode';
import { CacheImage } from '@/design-system/components/CacheImage';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';

interface ScaleBarGradientProps {
  /** Marks the place on the scale. */
  img?: string | null;
  perc?: number;
}

/** Left edge of the marker on a scale of the given width. */
export const markerOffset = (perc: number, width: number) =>
  Math.min(Math.max((perc * width) / 100 - 12, 0), width - 24);

/** From red to green, with a picture where its percentage stands. */
export function ScaleBarGradient({ img, perc = 1 }: ScaleBarGradientProps) {
  const color = useColor();
  const { w, width } = useScreenMetrics();
  return (
    <View
      rounded
      selfCenter
      bg="$backgroundDefaultLight"
      padding="md"
      paddingV="xl"
      style={{ width: '100%', maxWidth: width }}
    >
      <View row centerV>
        <EndMark label="1%" />
        <LinearGradient
          colors={[
            color('$backgroundDangerHeavy'),
            color('$backgroundWarningHeavy'),
            color('$backgroundSuccessHeavy'),
          ]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={styles.bar}
        />
        <EndMark label="100%" />
        <View centerH style={[styles.marker, { left: markerOffset(perc, w(75)) }]}>
          <View hidden outline br="br100" bg="white">
            <CacheImage source={img} style={styles.picture} />
          </View>
          <Text type="text80BO" color="$textPrimary">{`${perc}%`}</Text>
        </View>
      </View>
    </View>
  );
}

const EndMark = ({ label }: { label: string }) => (
  <View centerH>
    <View hidden br="br100" bg="white">
      <CacheImage style={styles.end} />
    </View>
    <Text type="text90M" color="$textNeutral">
      {label}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  bar: { flex: 1, height: 22, borderRadius: 22 },
  marker: { position: 'absolute', marginLeft: -16 },
  picture: { width: 46, height: 46 },
  end: { width: 32, height: 32 },
});
