import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { formatPercent } from '@/language/numbers';
import { useColor } from '@/design-system/colors/colorMode';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';

interface ScaleBarGradientProps {
  /** The picture that marks the score on the scale. */
  img?: string | null;
  perc?: number;
}

/** A scale from red to green, with a picture at the given percentage. */
export function ScaleBarGradient({ img, perc = 1 }: ScaleBarGradientProps) {
  const color = useColor();
  const { width } = useScreenMetrics();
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
        <View flex centerV style={styles.scale}>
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
          <View centerH style={[styles.marker, { left: `${Math.min(Math.max(perc, 0), 100)}%` }]}>
            <View hidden outline br="br100" bg="white">
              <CacheImage source={img} style={styles.picture} />
            </View>
            <Text type="text80BO" color="$textPrimary">
              {formatPercent(perc)}
            </Text>
          </View>
        </View>
        <EndMark label="100%" />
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
  // Above the marks "1%" and "100%", because the picture of a very low or high score overlaps them.
  scale: { zIndex: 1 },
  bar: { height: 22, borderRadius: 22 },
  marker: { position: 'absolute', width: 64, marginLeft: -32 },
  picture: { width: 46, height: 46 },
  end: { width: 32, height: 32 },
});
